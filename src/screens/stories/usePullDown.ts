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
  /** False while a page is being turned: then the viewer can't be pulled. */
  isAtRest: () => boolean;
  close: () => void;
};

const CLOSING = { duration: IS_IOS ? 150 : 100, easing: Easing.bezier(0, 0, 0.5, 0.5) };

/** How many pixels further down than sideways a drag has to go. */
const MIN_LEAD = 24;

/** Pulls the viewer down with the finger. Releasing it below its starting point closes it. */
export function usePullDown({ stopProgressIndicator, isAtRest, close }: Props) {
  const { height } = useDimensionScreen();
  const yAxisValue = useSharedValue(0);

  // fails on horizontal drags, which scroll the list
  const panGesture = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-MIN_LEAD, MIN_LEAD])
    .onUpdate(({ translationX, translationY }) => {
      const isPulled = yAxisValue.value !== 0;
      const startsPull = translationY > 0 && translationY > translationX + MIN_LEAD && isAtRest();
      if (!isPulled && !startsPull) return;
      yAxisValue.value = translationY;
      stopProgressIndicator.value = StopProgressValues.TRUE;
    })
    .onEnd((_, isFinished) => {
      stopProgressIndicator.value = StopProgressValues.FALSE;
      if (isFinished && yAxisValue.value > 0) {
        yAxisValue.value = withTiming(height, CLOSING, () => scheduleOnRN(close));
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
