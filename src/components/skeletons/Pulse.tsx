/*
 * Puts placeholder shapes into one animated view, so that they fade together; after 30 rounds of
 * 1800 ms, or 54 seconds, they stay at full opacity.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

/** Fades to 0.4 and back, 30 times. */
const fading = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
  animationDuration: 1800,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 30,
} as const;

export function Pulse({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <Animated.View style={[fading, style]}>{children}</Animated.View>;
}
