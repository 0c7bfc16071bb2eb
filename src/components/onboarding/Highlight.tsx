import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

type HighlightProps = {
  /** The layer's distance to the top of the screen. */
  top?: number;
  delay?: number;
  fadeOut?: number;
  testID?: string;
  children: ReactNode;
};

const standardFadeOut = 300;

/** The layer over the dimmed screen where a step shows a copy of its target. */
export const Highlight = ({
  top = 0,
  delay = 450,
  fadeOut = standardFadeOut,
  testID,
  children,
}: HighlightProps) => (
  <Animated.View
    testID={testID}
    entering={FadeIn.delay(delay)}
    exiting={FadeOut.duration(fadeOut)}
    style={[StyleSheet.absoluteFill, { top }]}
    pointerEvents="box-none"
  >
    {children}
  </Animated.View>
);
