import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_IOS } from '@/config/device';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { StopProgressValues } from './storyTypes';

type Props = {
  stopProgressIndicator: SharedValue<StopProgressValues>;
  /** Between two pages nothing can be pulled. */
  isAtRest: () => boolean;
  close: () => void;
};

const LEAVING = { duration: IS_IOS ? 150 : 100, easing: Easing.bezier(0, 0, 0.5, 0.5) };

/** How much steeper than sideways a finger has to go down. */
const LEAD = 24;

/** Pulls the viewer down, and closes it wherever below its place it is let go. */
export function usePullDown({ stopProgressIndicator, isAtRest, close }: Props) {
  const { height } = useDimensionScreen();
  const yAxisValue = useSharedValue(0);

  // only downwards, so that the list gets every sideways drag
  const panGesture = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-LEAD, LEAD])
    .onUpdate(({ translationX, translationY }) => {
      const isPulled = yAxisValue.value !== 0;
      const startsPull = translationY > 0 && translationY > translationX + LEAD && isAtRest();
      if (!isPulled && !startsPull) return;
      yAxisValue.value = translationY;
      stopProgressIndicator.value = StopProgressValues.TRUE;
    })
    .onEnd((_, isFinished) => {
      stopProgressIndicator.value = StopProgressValues.FALSE;
      if (isFinished && yAxisValue.value > 0) {
        yAxisValue.value = withTiming(height, LEAVING, () => scheduleOnRN(close));
      } else {
        yAxisValue.value = 0;
      }
    });

  const positionScreenStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: yAxisValue.value },
      { scale: interpolate(yAxisValue.value, [-height, 0, height], [0.7, 1, 0.7]) },
    ],
  }));

  return { panGesture, positionScreenStyle };
}
