import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';

type Props = {
  icon: IconName;
  /** The label for screen readers. */
  name: string;
  /** The distance from the map's upper edge. */
  top: number;
  /** The switch is on. */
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

/** The width of the button column at the map's right edge. */
export const BUTTONS_WIDTH = 64;

/** Not from the theme, since the map's colours don't follow it either. */
export const mapControlColor = 'white';

const Circle = styled(Pressable)`
  position: absolute;
  /* above the layer that catches the drawing gesture */
  z-index: 1;
  right: 17px;
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 20px;
`;
