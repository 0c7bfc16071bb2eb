import type { GestureResponderEvent } from 'react-native';
import { isNear, type Press, placeOf, recentPress } from './pressHistory';
import { afterPresses, DOUBLE_PRESS_MS, SERIES_MS } from './pressTime';

let shielded: Press | undefined;
let stopTimer = () => {};

const hold = (ms: number) => {
  stopTimer();
  stopTimer = afterPresses(ms, () => {
    shielded = undefined;
  });
};

/** Call it when a window closes: the second press of a double press would hit the content behind it. */
export function shieldLastPress() {
  shielded = recentPress();
  if (shielded) hold(DOUBLE_PRESS_MS);
}

/** Whether a press has to be ignored. Then the shield stays for another one, since the user may press three times. */
export function isPressShielded(event: GestureResponderEvent) {
  if (!shielded || !isNear(shielded, placeOf(event))) return false;
  hold(SERIES_MS);
  return true;
}
