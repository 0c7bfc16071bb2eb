import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

type Props = PressableProps & { ref?: Ref<View>; 'aria-pressed'?: boolean };

/** Phones' screen readers hear of a button that is on as of a selected one. */
export const SystemPressable = ({ 'aria-pressed': isOn, ...props }: Props) => (
  <Pressable aria-selected={isOn} {...props} />
);
