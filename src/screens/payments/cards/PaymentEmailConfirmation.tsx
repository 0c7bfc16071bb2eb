import { useFeatureValue } from '@growthbook/growthbook-react';
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import Button from '@/components/buttons/Button';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Body2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { describedBy } from '@/platform/fieldError';
import { isReceiptEmail } from './topUpAmount';

type Props = {
  email: string;
  setEmail: (email: string) => void;
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  onConfirm: () => void;
};

export function PaymentEmailConfirmation({
  email,
  setEmail,
  modalVisible,
  setModalVisible,
  onConfirm,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isPaynetOn = useFeatureValue<boolean>(GrowthbookFeatureName.paynet, false);
  const isValid = isReceiptEmail(email);
  const errorId = useId();
  const error = isValid ? undefined : t('invalid_email_error');
  const advice = isPaynetOn ? '' : t('test_transaction_email_info');

  const confirm = () => {
    setModalVisible(false);
    onConfirm();
  };

  return (
    <CustomModal
      name={t('test_transaction')}
      modalVisibility={modalVisible}
      setModalVisibility={setModalVisible}
    >
      <Sheet>
        {!isPaynetOn && (
          <>
            <Text>{t('test_transaction')}</Text>
            <Description>{t('test_transaction_description')}</Description>
          </>
        )}
        <EmailInput
          value={email}
          onChangeText={setEmail}
          placeholder={t('type_email')}
          inputMode="email"
          autoCapitalize="none"
          autoCorrect={false}
          hasError={!isValid}
          {...describedBy(errorId, error)}
        />
        <Message id={errorId} role={error ? 'alert' : undefined} $isValid={isValid}>
          {error ?? advice}
        </Message>
        <Button text={t('agree')} isActive={isValid} onPress={confirm} />
        <Refusal
          text={t('disagree')}
          textColor={colors.labelColor1}
          backgroundColor={colors.background3}
          onPress={() => setModalVisible(false)}
        />
      </Sheet>
    </CustomModal>
  );
}

const Sheet = styled.ScrollView.attrs({ keyboardShouldPersistTaps: 'handled' })`
  flex-grow: 0;
  padding: 16px 24px;
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Text)`
  margin: 16px 0 40px;
`;

const EmailInput = styled(StyledTextInput)`
  margin-bottom: 15px;
  padding: 10px 12px;
  background-color: ${({ theme }) => theme.colors.background4};
  letter-spacing: 0.05px;
`;

const Message = styled(Body2)<{ $isValid: boolean }>`
  min-height: 20px;
  margin: 0 0 40px 12px;
  color: ${({ theme, $isValid }) => ($isValid ? theme.colors.labelColor2 : theme.colors.red)};
`;

const Refusal = styled(Button)`
  margin-top: 16px;
`;
