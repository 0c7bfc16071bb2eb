import type { Animated } from 'react-native';

/** Phones report the new page at the end of a drag. */
export const useVisiblePage = (_position: Animated.AnimatedInterpolation<number>, index: number) => index;
