import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { SUPPORTED_ORIENTATIONS } from '@/config/device';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';
import { Pressable } from '../Pressable';
import { Column } from '../screen/Column';

type Props = {
  open: boolean;
  /** Called for a press beside the card, the system's back button, and when another screen opens. */
  onClose: () => void;
  /** The back button doesn't close it, but a touch beside the card does at once. */
  isOffer?: boolean;
  /** The dimmed area's. */
  testID: string;
  children: ReactNode;
};

/** The frame of `ConfirmSimpleModal`: a card at the lower edge of the dimmed screen. The caller closes it. */
export function CardWindow({ open, onClose, isOffer = false, testID, children }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { shield } = useDoublePressGuard(open);
  const leave = isOffer ? undefined : onClose;
  // on another screen the question would make no sense
  useCloseModalOnScreenBlur(() => {
    if (open) onClose();
  });

  return (
    <Modal
      visible={open}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={leave}
    >
      <Screen {...shield} onAccessibilityEscape={leave}>
        <Card style={{ paddingBottom: 24 + bottom }}>
          <Column>{children}</Column>
        </Card>
        {/* after the card, so that the card gets the focus first */}
        <Overlay
          testID={testID}
          aria-label={t('close')}
          pressedOpacity={1}
          onPressIn={isOffer ? onClose : undefined}
          // screen readers fire no `onPressIn`
          onPress={onClose}
        />
      </Screen>
    </Modal>
  );
}

const Screen = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

const Overlay = styled(Pressable)`
  position: absolute;
  inset: 0;
  outline-offset: -4px;
  background-color: ${({ theme }) => theme.colors.overlay};
`;

const Card = styled.View`
  z-index: 1;
  padding: 24px 12px 0;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;
