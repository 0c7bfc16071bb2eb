/*
 * Checks with fake timers when a failed picture is asked for again. A new img element is the sign
 * of a new attempt, so the helper compares the elements before and after the time has passed.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { RemoteImage } from './RemoteImage';
import { RETRY_DELAYS } from './waitForRetry';

it('retries a picture that failed to load, and starts again with the next one', async () => {
  jest.useFakeTimers();
  const { container, rerender } = render(<RemoteImage source="https://media.example/1.jpg" />);
  const image = () => container.querySelector('img')!;
  const lose = () => fireEvent.error(image());
  const isAskedAgainAfter = async (milliseconds: number) => {
    const before = image();
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return image() !== before;
  };

  // Each failure uses the next delay, and one millisecond less must change nothing.
  for (const pause of RETRY_DELAYS) {
    lose();
    expect(await isAskedAgainAfter(pause - 1)).toBe(false);
    expect(await isAskedAgainAfter(1)).toBe(true);
    // a loaded picture stays
    expect(await isAskedAgainAfter(60_000)).toBe(false);
  }
  // With the delays used up, no further attempt follows.
  lose();
  expect(await isAskedAgainAfter(60_000)).toBe(false);

  rerender(<RemoteImage source="https://media.example/2.jpg" />);
  lose();
  expect(await isAskedAgainAfter(RETRY_DELAYS[0]!)).toBe(true);
});
