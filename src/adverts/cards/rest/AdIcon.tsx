import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';

export function AdIcon({ icon, isFavorite = false }: { icon?: IconName; isFavorite?: boolean }) {
  const { colors } = useTheme();
  const color = isFavorite ? 'orange' : icon === 'trash' ? 'red' : 'labelColor3';

  return <Holder testID="ad-icon">{icon && <Icon name={icon} size={22} color={colors[color]} />}</Holder>;
}

const Holder = styled.View`
  align-items: center;
  width: 30px;
  height: 30px;
  padding-top: 8px;
`;
