/*
 * Shows a text in a dialog with a single button, whose label and action depend on that text.
 * `onClose` serves both the button and the dialog itself.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { Body1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

type Props = { isVisible: boolean; text: string; onClose: () => void };

/** Shows why something could not be sent. A user without a confirmed phone number is led to the phone settings. */
export function ChatErrorModal({ isVisible, text, onClose }: Props) {
  const { t } = useTranslation();
  // Compares translated texts, so the caller must pass exactly what `t` returns for this key in
  // the current language. Any other text gets the plain OK button.
  const needsPhone = text === t('verified_phone_number');

  // Closes the dialog before navigating, so that it isn't left open over the settings.
  const confirm = () => {
    onClose();
    if (needsPhone) openRoute(ScreenNamesEnum.CONTACTS, { screen: ScreenNamesEnum.PHONE_NUMBERS });
  };

  return (
    <CustomModal modalVisibility={isVisible} setModalVisibility={onClose}>
      <Content>
        <Scroll>
          <Words>{text}</Words>
        </Scroll>
        <Button text={t(needsPhone ? 'confirm_number' : 'ok')} onPress={confirm} />
      </Content>
    </CustomModal>
  );
}

const Content = styled.View`
  gap: 16px;
  padding: 24px 16px 0;
`;

/**
 * A longer text scrolls within this height, which keeps the button below it in view.
 */
const Scroll = styled.ScrollView`
  max-height: 200px;
`;

const Words = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
