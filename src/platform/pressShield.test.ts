/*
 * Checks with fake timers, which also drive `Date.now()`, where the phones' shield applies and
 * when it ends.
 */
import type { GestureResponderEvent } from 'react-native';
import { notePress } from './pressHistory';
import type * as Phone from './pressShield';
import { DOUBLE_PRESS_MS, SERIES_MS } from './pressTime';

/**
 * The `.ts` ending picks the phones' file over the browser's.
 */
const { isPressShielded, shieldLastPress } = jest.requireActual<typeof Phone>('./pressShield.ts');

const pressAt = (pageX: number, pageY: number) =>
  ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;

test('phones ignore further presses at the place of the press that has closed a window', () => {
  jest.useFakeTimers();
  notePress(pressAt(100, 700));
  expect(isPressShielded(pressAt(100, 700))).toBe(false);

  shieldLastPress();
  jest.advanceTimersByTime(DOUBLE_PRESS_MS - 50);
  // 200 pixels aside is beyond `REACH`, but the next press is only 10 away on both axes.
  expect(isPressShielded(pressAt(300, 700))).toBe(false);
  expect(isPressShielded(pressAt(110, 690))).toBe(true);
  jest.advanceTimersByTime(SERIES_MS - 50);
  // The shielded press before restarted the time with `SERIES_MS`, of which 50 milliseconds are
  // left.
  expect(isPressShielded(pressAt(100, 700))).toBe(true);
  jest.advanceTimersByTime(SERIES_MS);
  expect(isPressShielded(pressAt(100, 700))).toBe(false);

  // a window that closes by itself
  jest.advanceTimersByTime(10_000);
  // The last press is now older than `recentPress` accepts, so no shield starts.
  shieldLastPress();
  expect(isPressShielded(pressAt(100, 700))).toBe(false);
});
