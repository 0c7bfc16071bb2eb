import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';

type Props = {
  action: () => void;
  icon: IconName;
  testID?: string;
  /** The icon's meaning, for screen readers. */
  'aria-label': string;
};

/** An icon button for the `rightComponent` of a `Header`. */
export function RightButton({ action, icon, ...button }: Props) {
  const { colors } = useTheme();

  return (
    <RightArea onPress={action} {...button}>
      <Icon name={icon} size={22} color={colors.active} />
    </RightArea>
  );
}

/** The pressable area at the right end of the header's title row. */
export const RightArea = styled(Pressable)`
  position: absolute;
  right: 18px;
  z-index: 10;
  align-items: flex-end;
  justify-content: center;
  min-width: 15%;
  height: 50px;
`;
