/*
 * Shows a bar while `loading` is true, and then shrinks it to no height within 250 ms. The
 * animation and a timer of the same length start together; the timer unmounts the bar, and the
 * effect's cleanup reports the end of the movement.
 */
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';

const HEIGHT = 40;
const COLLAPSE_TIME = 250;

type Props = {
  loading: boolean;
  text: string;
  /** True while the bar collapses, which moves the content below. */
  onMove: (isMoving: boolean) => void;
};

/** A bar that is shown while something loads. Once it has collapsed it doesn't return. */
export function ConnectionLoader({ loading, text, onMove }: Props) {
  // Takes `loading` from the first render only, so a bar that starts without loading is never
  // shown.
  const [isShown, setIsShown] = useState(loading);
  const height = useSharedValue(HEIGHT);

  useEffect(() => {
    if (loading || !isShown) return;
    onMove(true);
    height.value = withTiming(0, { duration: COLLAPSE_TIME });
    const timer = setTimeout(() => setIsShown(false), COLLAPSE_TIME);
    return () => {
      clearTimeout(timer);
      // Hiding the bar changes `isShown`, which triggers this cleanup. The content therefore
      // counts as moving for DOUBLE_PRESS_MS longer than the collapse.
      setTimeout(() => onMove(false), DOUBLE_PRESS_MS);
    };
  }, [loading, isShown, onMove]);

  const size = useAnimatedStyle(() => ({ height: height.value }));

  return (
    isShown && (
      <Bar style={size} testID="chat-connecting">
        <Words>{text}</Words>
      </Bar>
    )
  );
}

const Bar = styled(Animated.View)`
  width: 100%;
  overflow: hidden;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const Words = styled(Body2)`
  color: ${({ theme }) => theme.colors.white};
`;
