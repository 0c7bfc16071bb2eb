import type { ComponentProps } from 'react';
import { type ColorValue, Text } from 'react-native';
import font from '../../assets/fonts/font.json';
import type { IconName } from './iconName';

const characters = new Map(font.glyphs.map(({ css, code }) => [css, String.fromCharCode(code)]));

export type IconProps = Omit<ComponentProps<typeof Text>, 'children'> & {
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
      style={[{ fontFamily: font.name, fontSize: size, color }, style]}
    >
      {characters.get(name)}
    </Text>
  );
}
