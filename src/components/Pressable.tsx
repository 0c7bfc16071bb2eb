import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { notePress } from '@/platform/pressHistory';
import { isPressShielded } from '@/platform/pressShield';
import { SystemPressable } from '@/platform/SystemPressable';

type Props = Omit<PressableProps, 'style' | 'accessibilityRole'> & {
  style?: StyleProp<ViewStyle>;
  /** 1 where nothing has to show the press. */
  pressedOpacity?: number;
  /** Scrolls often begin on it: it shows a press a moment later, or it would flicker each time. */
  isInList?: boolean;
  ref?: Ref<View>;
};

/** Milliseconds in which most scrolls have moved. */
const SCROLL_DELAY = 50;

/**
 * Whatever can be pressed: a button unless it has another `role`, softly faded while it is held. With
 * `accessible={false}` it is for fingers only, as something in it does the same.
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
  // without an action it is a plain view: a screen reader would call it a disabled button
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
