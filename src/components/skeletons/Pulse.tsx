import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

/** 30 rounds of fading to 0.4 and back; the placeholder then stands still. */
export const animationSkeleton = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
  animationDuration: 1800,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 30,
} as const;

export function Pulse({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <Animated.View style={[animationSkeleton, style]}>{children}</Animated.View>;
}

export const Bar = styled.View<{ $width: `${number}%`; $height?: number; $top?: number }>`
  width: ${({ $width }) => $width};
  height: ${({ $height = 12 }) => $height}px;
  margin-top: ${({ $top = 0 }) => $top}px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;
