/*
 * Checks on real timers how long `isUp` stays true after a rendering, and that a new place raises
 * it again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';
import { useDoublePressGuard } from './useDoublePressGuard';

const wait = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

it('also ignores presses that are delivered after a slow rendering', async () => {
  const { result } = renderHook(() => useDoublePressGuard(true, DOUBLE_PRESS_MS));
  const begun = Date.now();
  // Blocks the thread for the whole guard time, so a timer started while rendering is already due
  // when the loop ends. `isUp` must outlast that.
  while (Date.now() - begun < DOUBLE_PRESS_MS);
  await wait(1);
  expect(result.current.isUp).toBe(true);
  await wait(2 * DOUBLE_PRESS_MS);
  expect(result.current.isUp).toBe(false);
});

it('starts again for a new place', async () => {
  const { result, rerender } = renderHook((place: string) => useDoublePressGuard(true, 10, place), {
    initialProps: 'an offer',
  });
  await wait(50);
  expect(result.current.isUp).toBe(false);
  rerender('a newer one');
  expect(result.current.isUp).toBe(true);
});
