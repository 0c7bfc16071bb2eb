import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';

const HEIGHT = 40;
const TIME_TO_LEAVE = 250;

type Props = {
  loading: boolean;
  text: string;
  /** Is told while the bar leaves: what stands below moves up under a finger. */
  onMove: (isMoving: boolean) => void;
};

/** A bar that stands while something loads, and never comes back. */
export function ConnectionLoader({ loading, text, onMove }: Props) {
  const [isThere, setIsThere] = useState(loading);
  const height = useSharedValue(HEIGHT);

  useEffect(() => {
    if (loading || !isThere) return;
    onMove(true);
    height.value = withTiming(0, { duration: TIME_TO_LEAVE });
    const timer = setTimeout(() => setIsThere(false), TIME_TO_LEAVE);
    return () => {
      clearTimeout(timer);
      setTimeout(() => onMove(false), DOUBLE_PRESS_MS);
    };
  }, [loading, isThere, onMove]);

  const size = useAnimatedStyle(() => ({ height: height.value }));

  return (
    isThere && (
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
