/*
 * Draws the small chip that marks an advert as promoted. It holds only an icon, so the translated
 * label and the image role tell a screen reader what it means.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';

export function BoosterLabel() {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Chip role="img" aria-label={t('promoted')}>
      <Icon name="booster" size={12} color={colors.white} />
    </Chip>
  );
}

const Chip = styled.View`
  align-items: center;
  justify-content: center;
  width: 20px;
  height: 16px;
  margin-right: 4px;
  padding: 2px 4px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;
