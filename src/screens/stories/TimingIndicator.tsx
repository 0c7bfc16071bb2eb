/*
 * Draws a thin bar whose width follows a shared value on the UI thread, so it moves without
 * rendering again.
 */
import { memo } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import styled from 'styled-components/native';

type Props = {
  /**
   * Takes precedence over `full`.
   */
  isCurrent: boolean;
  /** The picture has already been shown. */
  full: boolean;
  progress: SharedValue<number>;
};

/** The progress bar of one picture. */
export const TimingIndicator = memo(function TimingIndicator({ isCurrent, full, progress }: Props) {
  const style = useAnimatedStyle(() => {
    // A current picture at 0.25 fills 25%; the others ignore `progress` and stay at 100% or 0%.
    const share = isCurrent ? progress.value : Number(full);
    return { width: `${share * 100}%` };
  }, [isCurrent, full]);

  return (
    <Track>
      <Fill testID="timing-indicator" style={style} />
    </Track>
  );
});

const Track = styled.View`
  flex: 1;
  height: 3px;
  border-radius: 3px;
  overflow: hidden;
  background-color: #7f7f7f;
`;

const Fill = styled(Animated.View)`
  height: 100%;
  background-color: ${({ theme }) => theme.colors.white};
`;
