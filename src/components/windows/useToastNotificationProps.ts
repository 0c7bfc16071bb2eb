/*
 * Drives a toast's slide and fade from the shared `showToast` flag and mirrors that flag into
 * React state as `isRead`. Turning the flag on springs the toast into place and holds it for
 * `duration`, after which the flag is cleared and the toast fades out. A new message during that
 * time starts the sequence again.
 */
import { useEffect, useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Props = { showToast: SharedValue<boolean>; message: string; bottomOffset?: number; duration: number };

const HIDDEN_OFFSET = 100;
const RESTING_OFFSET = -20;
const FADE = { duration: 250 };
const SPRING = { mass: 1, damping: 21, stiffness: 250 };

export default function useToastNotificationProps({ showToast, message, bottomOffset, duration }: Props) {
  const offset = useSharedValue(HIDDEN_OFFSET);
  const opacity = useSharedValue(0);
  // An offset of 0 counts as not given, so the toast then rests at -20.
  const restingOffset = bottomOffset || RESTING_OFFSET;
  const [isRead, setIsRead] = useState(false);

  const show = () => {
    'worklet';
    const hide = (isOver?: boolean) => {
      'worklet';
      // the next message has interrupted the animation
      if (!isOver) return;
      // set before the toast fades, so that the next message can show it again
      showToast.value = false;
      opacity.value = withTiming(0, FADE);
      offset.value = withTiming(HIDDEN_OFFSET);
    };
    // This zero-length move to the same place is there to run `hide`. The delay begins once the
    // spring has settled, so `duration` excludes the slide in.
    const stay = withDelay(duration, withTiming(restingOffset, { duration: 0 }, hide));
    opacity.value = withTiming(1, FADE);
    offset.value = withSequence(withSpring(restingOffset, SPRING), stay);
  };

  useAnimatedReaction(
    () => showToast.value,
    (isShown, wasShown) => {
      if (isShown && !wasShown) show();
      // Reactions run on the UI thread, so the React setter has to be scheduled.
      if (isShown !== wasShown) scheduleOnRN(setIsRead, isShown);
    },
  );

  const beginAgain = useEffectEvent(() => {
    if (showToast.value) show();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message is shown for the full duration
  useEffect(() => beginAgain(), [message]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));

  return { animatedStyle, isRead };
}
