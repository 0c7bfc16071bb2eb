import type { Animated } from 'react-native';

/** Phones tell at once to which page a drag has led. */
export const useVisiblePage = (_position: Animated.AnimatedInterpolation<number>, index: number) => index;
