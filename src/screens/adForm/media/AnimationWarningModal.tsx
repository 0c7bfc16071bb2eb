/*
 * Shows a warning with two buttons and keeps no state of its own: the caller sets the visibility,
 * both the window and its close button call onClose, and the other button calls only onRemove, so
 * the caller must also hide the window when it removes the photo.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { CardWindow } from '@/components/windows/CardWindow';

type Props = { isVisible: boolean; onClose: () => void; onRemove: () => void };

/** Warns before removing a photo that the paid animation needs: it would go on without any effect. */
export function AnimationWarningModal({ isVisible, onClose, onRemove }: Props) {
  const { t } = useTranslation();

  return (
    <CardWindow open={isVisible} onClose={onClose} testID="animation-warning-modal-overlay">
      <Title weight="bold">{t('warning')}</Title>
      <Explanation>{t('animation_warning')}</Explanation>
      <Buttons>
        <SimpleButton type="tertiary" text={t('close')} onPress={onClose} />
        <SimpleButton type="primary" text={t('remove')} onPress={onRemove} />
      </Buttons>
    </CardWindow>
  );
}

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Explanation = styled(Body2)`
  margin: 8px 0 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The fixed height gives the row its size whatever the length of the translated button texts.
 */
const Buttons = styled.View`
  flex-direction: row;
  height: 40px;
`;
