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
  /** A press beside the card, the system's back button, or another screen that comes to the front. */
  onClose: () => void;
  /** Waits for an answer: the back button doesn't close it, but a mere touch beside the card does. */
  isOffer?: boolean;
  /** Of the dimmed area. */
  testID: string;
  children: ReactNode;
};

/** A card at the lower edge of the dimmed screen; the caller closes it. */
export function CardWindow({ open, onClose, isOffer = false, testID, children }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { shield } = useDoublePressGuard(open);
  const leave = isOffer ? undefined : onClose;
  // it would ask about something else than what is to be seen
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
        {/* after the card, which the focus enters first */}
        <Overlay
          testID={testID}
          aria-label={t('close')}
          pressedOpacity={1}
          onPressIn={isOffer ? onClose : undefined}
          // a screen reader presses without touching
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
