/*
 * Drives `coalesceCalls` without React, on fake timers, to check how calls are joined, queued and
 * retried.
 */
import { coalesceCalls } from './useCoalescedCalls';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('simultaneous calls run once, and calls during a run lead to another run', async () => {
  const ends: (() => void)[] = [];
  const work = jest.fn(() => new Promise<void>((resolve) => ends.push(resolve)));
  const run = coalesceCalls(work);

  run();
  run();
  await jest.advanceTimersByTimeAsync(100);
  expect(work).toHaveBeenCalledTimes(1);

  const second = run();
  expect(run()).toBe(second);
  // The 50 ms burst is over by now, but the second run still waits for the first, which lasts
  // until `ends[0]` is called.
  await jest.advanceTimersByTimeAsync(100);
  expect(work).toHaveBeenCalledTimes(1);
  ends[0]!();
  await jest.advanceTimersByTimeAsync(0);
  expect(work).toHaveBeenCalledTimes(2);
  ends[1]!();
  await expect(second).resolves.toBeUndefined();
});

test('a failed run is retried a few times, and later calls still run', async () => {
  const work = jest.fn().mockRejectedValue(new Error('no network'));
  const run = coalesceCalls(work);
  for (const calls of [1, 2]) {
    run();
    await jest.advanceTimersByTimeAsync(100);
    expect(work).toHaveBeenCalledTimes(calls);
  }
  // The second `run` cancelled the first one's retry and began with all three pauses, so 2 + 3 = 5
  // calls, all within about 13 seconds.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(work).toHaveBeenCalledTimes(5);

  work.mockResolvedValue(undefined);
  run();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(work).toHaveBeenCalledTimes(6);
});
