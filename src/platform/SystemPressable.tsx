import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

type Props = PressableProps & { ref?: Ref<View>; 'aria-pressed'?: boolean | 'mixed' };

/** Phones know no `aria-pressed`: it becomes `aria-selected`, or `aria-checked` for "mixed". */
export const SystemPressable = ({ 'aria-pressed': isOn, ...props }: Props) => (
  <Pressable {...(isOn === 'mixed' ? { 'aria-checked': isOn } : { 'aria-selected': isOn })} {...props} />
);
