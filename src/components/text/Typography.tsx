/*
 * Makes the app's text components from one factory: `textStyle` takes a size and returns a
 * component that adds the font for `weight` and picks its base by `role`. The caller's props
 * follow the defaults and its `style` comes last, so both can override what is set here.
 */
import type { ComponentProps, Ref } from 'react';
import { Text, type TextStyle } from 'react-native';
import { pressableByKeyboard } from '@/platform/keyboard';
import { textByRole } from './textByRole';

/**
 * Each value is the end of a font family's name: `extra-bold` gives `Onest-extra-bold`. A new
 * weight therefore needs a font loaded under such a name.
 */
export type TextWeight = 'regular' | 'medium' | 'bold' | 'extra-bold' | 'black';

/**
 * An empty `weight` counts as `regular`, like a missing one.
 */
export type TypographyProps = ComponentProps<typeof Text> & { weight?: TextWeight | ''; ref?: Ref<Text> };

// Each weight is its own font family. Don't set `fontWeight` too: browsers would make the text even bolder.
const textStyle =
  (scale: TextStyle) =>
  ({ weight, style, ...props }: TypographyProps) => {
    // `heading`, `alert` and `status` have components of their own; a missing or different role
    // falls back to `Text`.
    const Content = textByRole[props.role ?? ''] ?? Text;

    return (
      <Content
        allowFontScaling={false}
        {...(props.onPress && pressableByKeyboard)}
        {...props}
        style={[scale, { fontFamily: `Onest-${weight || 'regular'}` }, style]}
      />
    );
  };

/**
 * Called at module level on purpose: a call during rendering would make a new component type each
 * time, and React would mount the text anew.
 */
export const Headline1 = textStyle({ fontSize: 96, lineHeight: 122, letterSpacing: 0 });
export const Headline2 = textStyle({ fontSize: 60, lineHeight: 72, letterSpacing: 0 });
export const Headline3 = textStyle({ fontSize: 48, lineHeight: 60, letterSpacing: 0 });
export const Headline4 = textStyle({ fontSize: 34, lineHeight: 44, letterSpacing: 0.04 });
export const Headline5 = textStyle({ fontSize: 24, lineHeight: 32, letterSpacing: 0 });
export const Headline6 = textStyle({ fontSize: 20, lineHeight: 24, letterSpacing: 0.024 });

export const Subtitle1 = textStyle({ fontSize: 16, lineHeight: 24, letterSpacing: 0.024 });
export const Subtitle2 = textStyle({ fontSize: 14, lineHeight: 24, letterSpacing: 0.016 });
export const Subtitle3 = textStyle({ fontSize: 14, lineHeight: 18, letterSpacing: 0.016 });

export const Body1 = textStyle({ fontSize: 16, lineHeight: 28, letterSpacing: 0.0704 });
export const Body2 = textStyle({ fontSize: 14, lineHeight: 20, letterSpacing: 0.04 });

export const Caption1 = textStyle({ fontSize: 10, lineHeight: 16, letterSpacing: 0.064 });
export const Caption2 = textStyle({ fontSize: 12, lineHeight: 13, letterSpacing: 0 });
export const Caption3 = textStyle({ fontSize: 12, lineHeight: 16, letterSpacing: 0 });

export const Button1 = textStyle({ fontSize: 16, lineHeight: 28 });
export const Button2 = textStyle({ fontSize: 14, lineHeight: 20 });
export const Button3 = textStyle({ fontSize: 12, lineHeight: 16 });
