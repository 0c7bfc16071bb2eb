import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { MainButton } from '@/components/buttons/MainButtons';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import ErrorPage from '@/components/states/ErrorPage';
import { Body2, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { formatMoney } from '@/config/utils/formatMoney';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { describedBy } from '@/platform/fieldError';
import { PaymentEmailConfirmation } from './PaymentEmailConfirmation';
import { MIN_AMOUNT } from './topUpAmount';
import { useCardReplenishment } from './useCardReplenishment';

const PRESETS = ['10', '20', '50', '100'];

/** Asks for the amount of a top-up, and for the email address for its receipt. */
export function CardReplenishment() {
  const { wallet, ...topUp } = useCardReplenishment();

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="replenish_account" />
      {wallet.error ? (
        <ErrorPage error={wallet.error} refetch={wallet.refetch} />
      ) : (
        <ScreenPressGuard>
          <CardReplenishmentView cash={formatMoney(wallet.cash ?? 0)} {...topUp} />
        </ScreenPressGuard>
      )}
    </SafeAreaViewContainer>
  );
}

type Props = Omit<ReturnType<typeof useCardReplenishment>, 'wallet'> & { cash: string };

function CardReplenishmentView({
  cash,
  sum,
  amount,
  isEnough,
  onChangeText,
  modalVisible,
  setModalVisible,
  transactionEmail,
  setTransactionEmail,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isSmall } = useDimensionScreen();
  const minimum = `${t('min_replenish_amount')} ${MIN_AMOUNT} MDL`;
  const error = isEnough ? undefined : minimum;
  const errorId = useId();

  return (
    <Page>
      <Content>
        <Title weight="medium">{`${t('current_account_amount')}  ${cash} MDL`}</Title>
        <Subtitle>{minimum}</Subtitle>
        <Field>
          <AmountInput
            aria-label={t('choose_variant_or_sum')}
            keyboardType="decimal-pad"
            returnKeyType="done"
            value={sum}
            onChangeText={onChangeText}
            hasError={!isEnough}
            {...describedBy(errorId, error)}
          />
          <Cross
            aria-label={`${t('remove')}: ${sum}`}
            hitSlop={10}
            onPress={() => onChangeText(`${MIN_AMOUNT}`)}
          >
            <Icon name="close" size={14} color={colors.labelColor1} />
          </Cross>
        </Field>
        <Failure id={errorId} role="alert">
          {error}
        </Failure>
        <Amounts>
          {PRESETS.map((preset) => (
            <AmountButton key={preset} onPress={() => onChangeText(preset)}>
              <AmountText $isSmall={isSmall} testID={`amount-text-${preset}`}>
                {preset}
                <Currency $isSmall={isSmall}>{t('lei')}</Currency>
              </AmountText>
            </AmountButton>
          ))}
        </Amounts>
        <Suggestion>{t('choose_variant_or_sum')}</Suggestion>
      </Content>
      <MainButton
        testID="button-replinish"
        text={t('replenish_account_1', { number: amount })}
        isActive={isEnough}
        onPress={() => setModalVisible(true)}
      />
      <PaymentEmailConfirmation
        email={transactionEmail}
        setEmail={setTransactionEmail}
        modalVisible={modalVisible}
        setModalVisible={setModalVisible}
        onConfirm={onSubmit}
      />
    </Page>
  );
}

const Page = styled(PageBackgroundScrollView).attrs({
  showsVerticalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: {
    ...columnStyle,
    flexGrow: 1,
    minHeight: 350,
    justifyContent: 'space-between',
    paddingTop: 24,
    paddingHorizontal: 18,
    paddingBottom: 8,
  },
})``;

const Content = styled.View``;

const Title = styled(Subtitle1)`
  margin-bottom: 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Subtitle = styled(Subtitle2)`
  margin-bottom: 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Field = styled.View`
  justify-content: center;
`;

const AmountInput = styled(StyledTextInput)`
  flex-grow: 0;
  height: 56px;
  padding-right: 44px;
`;

const Cross = styled(Pressable)`
  position: absolute;
  right: 15px;
`;

const Failure = styled(Body2)`
  height: 20px;
  color: ${({ theme }) => theme.colors.red};
`;

const Amounts = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin-top: 14px;
`;

const AmountButton = styled(Pressable)`
  width: 23.23%;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const AmountText = styled(Body2)<{ $isSmall: boolean }>`
  font-size: ${({ $isSmall }) => ($isSmall ? 12 : 14)}px;
  text-transform: lowercase;
  color: ${({ theme }) => theme.colors.blue};
`;

const Currency = styled(Body2)<{ $isSmall: boolean }>`
  font-size: ${({ $isSmall }) => ($isSmall ? 10 : 14)}px;
`;

const Suggestion = styled(Subtitle2)`
  margin: 24px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
