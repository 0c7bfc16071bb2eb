import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

type Props = PressableProps & { ref?: Ref<View>; 'aria-pressed'?: boolean | 'mixed' };

/** Phones' screen readers hear of a button that is on as of a selected one, and of one that is partly on as of a box. */
export const SystemPressable = ({ 'aria-pressed': isOn, ...props }: Props) => (
  <Pressable {...(isOn === 'mixed' ? { 'aria-checked': isOn } : { 'aria-selected': isOn })} {...props} />
);
