/*
 * Draws an icon as a character of the font named "font", looked up by its name in iconCharacters.
 */
import type { ComponentProps } from 'react';
import { type ColorValue, Text } from 'react-native';
import { type IconName, iconCharacters } from './iconName';

type IconProps = Omit<ComponentProps<typeof Text>, 'children'> & {
  name: IconName;
  size?: number;
  color?: ColorValue;
};

export default function Icon({ name, size, color, style, ...props }: IconProps) {
  // hidden from screen readers, unless it can be pressed or has a label
  const isPicture = !props.onPress && !props.accessibilityLabel && !props['aria-label'];

  // The caller's props come after the defaults and can override them, aria-hidden included.
  // Likewise a style passed in wins over size and color.
  return (
    <Text
      allowFontScaling={false}
      selectable={false}
      aria-hidden={isPicture}
      {...props}
      style={[{ fontFamily: 'font', fontSize: size, color }, style]}
    >
      {iconCharacters[name]}
    </Text>
  );
}
