import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { SystemPressable } from '@/platform/SystemPressable';

type Props = Omit<PressableProps, 'style' | 'accessibilityRole'> & {
  style?: StyleProp<ViewStyle>;
  /** 1 where nothing has to show the press. */
  pressedOpacity?: number;
  ref?: Ref<View>;
};

/** Whatever can be pressed: a button unless it has another `role`, softly faded while it is held. */
export function Pressable({ role = 'button', pressedOpacity = 0.7, disabled, style, ...props }: Props) {
  // without an action it is a plain view: a screen reader would call it a disabled button
  const isControl = !!(props.onPress ?? props.onLongPress);

  return (
    <SystemPressable
      accessible={isControl}
      role={isControl ? role : undefined}
      disabled={disabled || !isControl}
      {...props}
      style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    />
  );
}
