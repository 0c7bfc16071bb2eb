import { LayoutAnimation } from 'react-native';

/** Animates the next change of the layout: views move, and added or removed ones fade. */
export const animationEasyInOut = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
