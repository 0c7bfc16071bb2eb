import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';

type Props = {
  icon: IconName;
  /** For a screen reader. */
  name: string;
  /** From the map's upper edge. */
  top: number;
  /** What it switches is on. */
  isOn: boolean;
  onPress: () => void;
};

/** A round switch at the map's right edge. */
export function MapButton({ icon, name, top, isOn, onPress }: Props) {
  const { colors, mapControlBoxShadow: boxShadow } = useTheme();

  return (
    <Circle
      aria-label={name}
      aria-pressed={isOn}
      onPress={onPress}
      style={{ top, boxShadow, backgroundColor: isOn ? colors.active : mapControlColor }}
    >
      <Icon name={icon} size={18} color={isOn ? 'white' : colors.mapIconColor} />
    </Circle>
  );
}

/** The column at the map's right edge that the buttons stand in. */
export const BUTTONS_WIDTH = 64;

/** The map's own colours don't follow the theme, nor do the buttons on it. */
export const mapControlColor = 'white';

const Circle = styled(Pressable)`
  position: absolute;
  /* over the layer that a finger draws on */
  z-index: 1;
  right: 17px;
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 20px;
`;
