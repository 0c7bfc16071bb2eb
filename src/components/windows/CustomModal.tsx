import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { IS_IOS, KEYBOARD_BEHAVIOR, SUPPORTED_ORIENTATIONS } from '@/config/device';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';
import { Pressable } from '../Pressable';
import { COLUMN_WIDTH } from '../screen/Column';
import { UniqTestIdEnum } from '../testIds';
import { Body2 } from '../text/Typography';

type Props = {
  /** The window's name for browsers' screen readers. By default its first text. */
  name?: string;
  modalVisibility: boolean;
  setModalVisibility?: (isVisible: boolean) => void;
  withCloseButton?: boolean;
  /** A button among the children closes the window, so keyboard and screen reader users need no second one. */
  hasOwnCloseButton?: boolean;
  withActivateButton?: boolean;
  activateButtonAction?: () => void;
  /** Called on every closing, and also when another screen opens while the modal is hidden. */
  onCloseAction?: () => void;
  testID?: string;
  children?: ReactNode;
};

const FOOT = 25;

/**
 * Take it for a card at the lower edge of the screen: a short form, a few options. It closes when another screen opens.
 * For sheets that can be dragged: `ModalSheet`, `CustomBottomSheet`. For a confirmation: `ConfirmModal`.
 */
export default function CustomModal({
  name,
  modalVisibility,
  setModalVisibility,
  withCloseButton = false,
  hasOwnCloseButton = false,
  withActivateButton = false,
  activateButtonAction,
  onCloseAction,
  testID,
  children,
}: Props) {
  const { t } = useTranslation();
  const { width, isLandscape, isSmall } = useDimensionScreen();
  const { bottom } = useSafeAreaInsets();
  const { shield } = useDoublePressGuard(modalVisibility);

  const canClose = !!(setModalVisibility ?? onCloseAction);
  const close = () => {
    setModalVisibility?.(false);
    onCloseAction?.();
  };
  useCloseModalOnScreenBlur(close);

  return (
    <Modal
      testID={testID}
      aria-label={name}
      visible={modalVisibility}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={close}
    >
      <Frame {...shield} onAccessibilityEscape={close}>
        <Card
          $isSmall={isSmall}
          style={{
            paddingHorizontal: Math.max(isLandscape ? 32 : 0, (width - COLUMN_WIDTH) / 2),
            // keeps Android's navigation buttons free
            paddingBottom: Math.max(FOOT, bottom),
          }}
        >
          <TopRow>
            {withCloseButton && (
              <TopButton onPress={close} testID={UniqTestIdEnum.MODAL.CLOSE_BUTTON}>
                <TopButtonText>{t('close')}</TopButtonText>
              </TopButton>
            )}
            {withActivateButton && (
              <TopButton onPress={activateButtonAction} testID={UniqTestIdEnum.MODAL.ACTIVATE_BUTTON}>
                <TopButtonText>{t('activate')}</TopButtonText>
              </TopButton>
            )}
          </TopRow>
          {children}
        </Card>
        {/* after the card, so that the card gets the focus first */}
        <Backdrop
          pressedOpacity={1}
          accessible={canClose && !withCloseButton && !hasOwnCloseButton}
          aria-label={t('close')}
          onPress={close}
        />
      </Frame>
    </Modal>
  );
}

const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
  justify-content: flex-end;
`;

const Backdrop = styled(Pressable)`
  position: absolute;
  inset: 0;
  outline-offset: -4px;
  background-color: ${({ theme }) => (IS_IOS ? theme.colors.modalOverlay : theme.colors.modalOverlayAndroid)};
`;

const Card = styled.View<{ $isSmall: boolean }>`
  z-index: 1;
  width: 100%;
  min-height: 140px;
  max-height: ${({ $isSmall }) => ($isSmall ? 97 : 90)}%;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const TopRow = styled.View`
  flex-direction: row;
`;

const TopButton = styled(Pressable)`
  flex: 1;
  height: 50px;
  justify-content: center;
  padding: 0 16px;
`;

const TopButtonText = styled(Body2)`
  text-align: right;
  color: ${({ theme }) => theme.colors.blue};
`;
