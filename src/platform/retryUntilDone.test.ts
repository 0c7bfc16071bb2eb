/*
 * Counts the calls of the work on fake timers, with a network listener that the test calls itself.
 */
import { onConnected } from './reachability';
import { retryUntilDone } from './retryUntilDone';

jest.mock('./reachability', () => ({ onConnected: jest.fn(() => () => {}) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);

it('retries failed work after growing pauses, and at once when the phone is online again', async () => {
  const work = jest.fn<Promise<unknown>, []>().mockRejectedValue(new Error());
  retryUntilDone(work);
  await minutes(1);
  // The pauses double from 5 seconds, so the calls come at 0, 5, 15 and 35 seconds, and the next
  // only at 75.
  expect(work).toHaveBeenCalledTimes(4);
  await minutes(60);
  expect(work.mock.calls.length).toBeLessThan(20);

  work.mockClear();
  work.mockResolvedValue({});
  // The code starts to listen after the first failure, so the listener is already registered here.
  const [[tellOfNetwork]] = jest.mocked(onConnected).mock.calls as [[() => void]];
  tellOfNetwork();
  await minutes(60);
  expect(work).toHaveBeenCalledTimes(1);
});

it('stops when it is told to, also while the work runs', async () => {
  const work = jest.fn(() => new Promise((_, reject) => setTimeout(reject, 1000)));
  // Stopped during the first call, which fails a second later: that failure must not start another
  // timer.
  retryUntilDone(work)();
  await minutes(60);
  expect(work).toHaveBeenCalledTimes(1);
});
