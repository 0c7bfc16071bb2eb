import { act, fireEvent, render } from '@testing-library/react';
import { PAUSES, RemoteImage } from './RemoteImage';

it('asks again for a picture that got lost, and begins anew with the next one', () => {
  jest.useFakeTimers();
  const { container, rerender } = render(<RemoteImage source="https://media.example/1.jpg" />);
  const image = () => container.querySelector('img')!;
  const lose = () => fireEvent.error(image());
  const isAskedAgainAfter = (milliseconds: number) => {
    const before = image();
    act(() => jest.advanceTimersByTime(milliseconds));
    return image() !== before;
  };

  for (const pause of PAUSES) {
    lose();
    expect(isAskedAgainAfter(pause - 1)).toBe(false);
    expect(isAskedAgainAfter(1)).toBe(true);
    // one that has come stays
    expect(isAskedAgainAfter(60_000)).toBe(false);
  }
  lose();
  expect(isAskedAgainAfter(60_000)).toBe(false);

  rerender(<RemoteImage source="https://media.example/2.jpg" />);
  lose();
  expect(isAskedAgainAfter(PAUSES[0]!)).toBe(true);
});
