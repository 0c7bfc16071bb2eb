import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { SUPPORTED_ORIENTATIONS } from '@/config/device';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';
import { Body1, Subtitle1, type TextWeight } from '../text/Typography';

type Props = {
  open: boolean;
  /** A press beside the card, or the system's back button. */
  onClose: () => void;
  title?: ReactNode;
  description?: ReactNode;
  /** Stand side by side. */
  renderButtons: () => ReactNode;
  textAlign?: TextStyle['textAlign'];
  weight?: TextWeight;
};

/** Asks for a second word before an action; the caller brings the buttons and closes it. */
export default function ConfirmSimpleModal({
  open,
  onClose,
  title,
  description,
  renderButtons,
  textAlign = 'left',
  weight = 'bold',
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const pointerEvents = useDoublePressGuard(open);

  return (
    <Modal
      visible={open}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={onClose}
    >
      <Screen pointerEvents={pointerEvents} onAccessibilityEscape={onClose}>
        <Overlay testID="modal-overlay" role="button" aria-label={t('close')} onPress={onClose} />
        <Card style={{ paddingBottom: 24 + bottom }}>
          {title ? (
            <Title testID="modal-title" weight={weight} style={{ textAlign }}>
              {title}
            </Title>
          ) : null}
          {description ? (
            <Description testID="modal-description" style={{ textAlign }}>
              {description}
            </Description>
          ) : null}
          <ButtonRow>{renderButtons()}</ButtonRow>
        </Card>
      </Screen>
    </Modal>
  );
}

const Screen = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

const Overlay = styled.Pressable`
  position: absolute;
  inset: 0;
  outline-style: solid;
  outline-width: 0;
  background-color: ${({ theme }) => theme.colors.overlay};
`;

const Card = styled.View`
  padding: 24px 12px 0;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Title = styled(Subtitle1)`
  margin: 0 4px 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  margin: 0 4px 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const ButtonRow = styled.View`
  flex-direction: row;
  height: 40px;
`;
