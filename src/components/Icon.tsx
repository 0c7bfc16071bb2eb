import type { ComponentProps } from 'react';
import { type ColorValue, Text } from 'react-native';
import { type IconName, iconCharacters } from './iconName';

type IconProps = Omit<ComponentProps<typeof Text>, 'children'> & {
  name: IconName;
  size?: number;
  color?: ColorValue;
};

export default function Icon({ name, size, color, style, ...props }: IconProps) {
  // a screen reader has nothing to say about a glyph, unless it is a control or was given words
  const isPicture = !props.onPress && !props.accessibilityLabel && !props['aria-label'];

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
