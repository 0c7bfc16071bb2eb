/*
 * Checks how `folded` joins, queues and repeats calls, on fake timers that each test moves on by
 * hand.
 */
import { folded } from './useFolded';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('calls that come together run once, and later ones run anew after the one under way', async () => {
  const ends: (() => void)[] = [];
  const work = jest.fn(() => new Promise<void>((resolve) => ends.push(resolve)));
  const run = folded(work);

  run();
  run();
  await jest.advanceTimersByTimeAsync(100);
  expect(work).toHaveBeenCalledTimes(1);

  // The first run is still pending until `ends[0]` is called, so both calls share the one promise
  // that waits for it.
  const second = run();
  expect(run()).toBe(second);
  await jest.advanceTimersByTimeAsync(100);
  expect(work).toHaveBeenCalledTimes(1);
  ends[0]!();
  // The 50 ms pause is already over: only promise callbacks are left to run.
  await jest.advanceTimersByTimeAsync(0);
  expect(work).toHaveBeenCalledTimes(2);
  ends[1]!();
  await expect(second).resolves.toBeUndefined();
});

test('a failed run is no reason to stop, and is repeated by itself for a while', async () => {
  const work = jest.fn().mockRejectedValue(new Error('no network'));
  const run = folded(work);
  for (const calls of [1, 2]) {
    run();
    await jest.advanceTimersByTimeAsync(100);
    expect(work).toHaveBeenCalledTimes(calls);
  }
  await jest.advanceTimersByTimeAsync(60_000);
  // The second call cancelled the first one's retry and began with all three pauses: 2 + 3 = 5
  // runs.
  expect(work).toHaveBeenCalledTimes(5);

  work.mockResolvedValue(undefined);
  run();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(work).toHaveBeenCalledTimes(6);
});
