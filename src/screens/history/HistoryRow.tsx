import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';

type Props = { title: string; icon?: IconName; onPress: () => void; testID?: string };

/** A previous search or an event. */
export function HistoryRow({ title, icon, onPress, testID }: Props) {
  const { colors } = useTheme();

  return (
    <Card isInList onPress={onPress} testID={testID}>
      {icon && <Icon name={icon} size={24} color={colors.blue} />}
      <Title numberOfLines={2}>{title}</Title>
      <Icon name="arow_right_2p" size={14} color={colors.labelColor2} />
    </Card>
  );
}

const Card = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  height: 40px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

// two lines: on narrow phones one would cut the end of an event, such as "has expired"
const Title = styled(Body2)`
  flex: 1;
  min-width: 0;
  line-height: 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
