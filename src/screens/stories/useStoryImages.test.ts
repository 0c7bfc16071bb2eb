/*
 * Checks the reaction that pauses and resumes a story's timer, rebuilt from its worklet source
 * with only the captured values in reach. useAnimatedReaction is mocked to record its arguments,
 * so the test picks the reaction out and calls it by hand.
 */
import { renderHook } from '@testing-library/react';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { StopProgressValues } from './storyTypes';
import { useStoryImages } from './useStoryImages';

jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  useAnimatedReaction: jest.fn(),
  withTiming: jest.fn(() => 0.75),
}));

type Worklet = { __initData: { code: string }; __closure: object };

/** Phones compile a worklet from its source text, which sees only its closure. Browsers call the function itself. */
const asOnPhones = (value: unknown): unknown => {
  // Values without worklet data, such as shared values, pass through unchanged, so the rebuilt
  // worklets still write to the hook's own progress.
  const { __initData, __closure } = (value ?? {}) as Partial<Worklet>;
  if (!__initData || !__closure) return value;
  const closure = Object.entries(__closure).map(([name, held]) => [name, asOnPhones(held)]);
  return new Function(`return ${__initData.code}`)().bind({ __closure: Object.fromEntries(closure) });
};

it("starts a story's timer on a phone, and resumes it with the time left", () => {
  renderHook(() =>
    useStoryImages({
      images: ['a.jpg'],
      index: 0,
      stopProgressIndicator: useSharedValue<StopProgressValues>(StopProgressValues.FALSE),
      currentStoryIndex: useSharedValue(0),
      goToPrevAd: () => {},
      goToNextAd: () => {},
    }),
  );
  // The hook registers its pause reaction last, hence lastCall; argument 1 is the reaction,
  // argument 0 the value it watches.
  const onPauseChange = asOnPhones(jest.mocked(useAnimatedReaction).mock.lastCall?.[1]) as (
    now: object,
    before: object | null,
  ) => void;
  const running = { isStopped: false, isCurrent: true };

  onPauseChange(running, null);
  onPauseChange(running, { ...running, isStopped: true });
  // The mocked withTiming returns 0.75, which becomes the progress, so the resumed run lasts 5000
  // * (1 - 0.75) = 1250.
  expect(jest.mocked(withTiming).mock.calls).toMatchObject([
    [1, { duration: 5000 }],
    [1, { duration: 1250 }],
  ]);
});
