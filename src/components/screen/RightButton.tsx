import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';

type Props = {
  action: () => void;
  icon: IconName;
  testID?: string;
  /** What the glyph means, for a screen reader. */
  'aria-label': string;
};

/** The glyph at the right end of a `Header`: its `rightComponent`. */
export function RightButton({ action, icon, ...button }: Props) {
  const { colors } = useTheme();

  return (
    <RightArea onPress={action} {...button}>
      <Icon name={icon} size={22} color={colors.active} />
    </RightArea>
  );
}

/** Lies over the end of the header's title row. */
export const RightArea = styled(Pressable)`
  position: absolute;
  right: 18px;
  z-index: 10;
  align-items: flex-end;
  justify-content: center;
  min-width: 15%;
  height: 50px;
`;
