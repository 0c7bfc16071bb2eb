import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { notePress } from '@/platform/pressHistory';
import { isPressShielded } from '@/platform/pressShield';
import { SystemPressable } from '@/platform/SystemPressable';

type Props = Omit<PressableProps, 'style' | 'accessibilityRole'> & {
  style?: StyleProp<ViewStyle>;
  /** 1 for no feedback. */
  pressedOpacity?: number;
  /** For rows, on which scrolls begin: they look pressed a moment later, so that they don't flicker. */
  isInList?: boolean;
  ref?: Ref<View>;
};

/** Milliseconds until a touch is most likely not a scroll. */
const SCROLL_DELAY = 50;

/**
 * For everything that can be pressed. Its role is "button" by default, and it fades while it is pressed. With
 * `accessible={false}` the keyboard and screen readers skip it: take that if a control inside does the same.
 */
export function Pressable({
  role = 'button',
  pressedOpacity = 0.7,
  isInList = false,
  disabled,
  accessible = true,
  onPress,
  style,
  ...props
}: Props) {
  const isPressable = !!(onPress ?? props.onLongPress);
  // without an action it is a plain view: otherwise screen readers call it a disabled button
  const isControl = isPressable && accessible;

  return (
    <SystemPressable
      accessible={isControl}
      tabIndex={isControl ? undefined : -1}
      role={isControl ? role : undefined}
      disabled={disabled || !isPressable}
      unstable_pressDelay={isInList ? SCROLL_DELAY : 0}
      {...props}
      onPress={
        onPress &&
        ((event) => {
          if (isPressShielded(event)) return;
          notePress(event);
          onPress(event);
        })
      }
      style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    />
  );
}
