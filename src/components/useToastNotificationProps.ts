/*
 * Gives a toast the animated style that slides and fades it in, holds it for `duration`
 * milliseconds and takes it away again. The caller starts this by setting `showToast` to true; the
 * hook sets it back to false once the toast has slid out.
 */
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

type Props = { showToast: SharedValue<boolean>; bottomOffset?: number; duration: number };

const HIDDEN_OFFSET = 100;
const RESTING_OFFSET = -20;
const FADE = { duration: 250 };
const SPRING = { mass: 1, damping: 21, stiffness: 250 };

export default function useToastNotificationProps({ showToast, bottomOffset, duration }: Props) {
  const offset = useSharedValue(HIDDEN_OFFSET);
  const opacity = useSharedValue(0);
  // 0 also gives the default of -20. Negative values lie higher on the screen.
  const restingOffset = bottomOffset || RESTING_OFFSET;

  useAnimatedReaction(
    () => showToast.value,
    (isShown, wasShown) => {
      // Only the change from false to true starts the animation.
      if (!isShown || wasShown) return;
      opacity.value = withTiming(1, FADE);
      offset.value = withSpring(restingOffset, SPRING, () => {
        opacity.value = withDelay(duration, withTiming(0, FADE));
        offset.value = withDelay(
          duration,
          withTiming(HIDDEN_OFFSET, undefined, () => {
            showToast.value = false;
          }),
        );
      });
    },
  );

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));

  return { animatedStyle };
}
