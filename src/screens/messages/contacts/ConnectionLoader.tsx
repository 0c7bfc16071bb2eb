import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';

const HEIGHT = 40;
const TIME_TO_LEAVE = 250;

/** A bar that stands while something loads, and never comes back. */
export function ConnectionLoader({ loading, text }: { loading: boolean; text: string }) {
  const [isThere, setIsThere] = useState(loading);
  // without it the rows below would move just when somebody is about to press one
  const [keepsPlace, setKeepsPlace] = useState(loading);
  const isFocused = useIsFocused();
  const height = useSharedValue(HEIGHT);

  useEffect(() => {
    if (loading || !isThere) return;
    height.value = withTiming(0, { duration: TIME_TO_LEAVE });
    const timer = setTimeout(() => setIsThere(false), TIME_TO_LEAVE);
    return () => clearTimeout(timer);
  }, [loading, isThere]);

  useEffect(() => {
    if (!isThere && !isFocused) setKeepsPlace(false);
  }, [isThere, isFocused]);

  const size = useAnimatedStyle(() => ({ height: height.value }));

  return (
    keepsPlace && (
      <Place>
        {isThere && (
          <Bar style={size} testID="chat-connecting">
            <Words>{text}</Words>
          </Bar>
        )}
      </Place>
    )
  );
}

const Place = styled.View`
  height: ${HEIGHT}px;
`;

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
