import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Pressable } from '@/components/Pressable';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { SUPPORTED_ORIENTATIONS } from '@/config/device';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';

type Props = { isVisible: boolean; onClose: () => void; onRemove: () => void };

/** The paid animation goes on without enough photos, to no effect. */
export function AnimationWarningModal({ isVisible, onClose, onRemove }: Props) {
  const { t } = useTranslation();
  const pointerEvents = useDoublePressGuard(isVisible);

  return (
    <Modal
      transparent
      visible={isVisible}
      animationType="fade"
      statusBarTranslucent
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={onClose}
    >
      <Frame pointerEvents={pointerEvents}>
        <Backdrop
          pressedOpacity={1}
          aria-label={t('close')}
          onPress={onClose}
          testID="animation-warning-modal-overlay"
        />
        <Card>
          <Title weight="bold">{t('warning')}</Title>
          <Explanation>{t('animation_warning')}</Explanation>
          <Buttons>
            <SimpleButton type="tertiary" text={t('close')} onPress={onClose} />
            <SimpleButton type="primary" text={t('remove')} onPress={onRemove} />
          </Buttons>
        </Card>
      </Frame>
    </Modal>
  );
}

const Frame = styled.View`
  flex: 1;
`;

const Backdrop = styled(Pressable)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.overlay};
`;

const Card = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding: 24px 16px 32px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Explanation = styled(Body2)`
  margin: 8px 0 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Buttons = styled.View`
  flex-direction: row;
  height: 40px;
`;
