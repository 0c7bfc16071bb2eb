import type { GestureResponderEvent } from 'react-native';
import { isNear, type Press, placeOf, recentPress } from './pressHistory';
import { afterPresses, DOUBLE_PRESS_MS, SERIES_MS } from './pressTime';

let place: Press | undefined;
let stopTimer = () => {};

const hold = (ms: number) => {
  stopTimer();
  stopTimer = afterPresses(ms, () => {
    place = undefined;
  });
};

/** Called when a window closes: the second half of the last press would reach what lies there. */
export function shieldLastPress() {
  place = recentPress();
  if (place) hold(DOUBLE_PRESS_MS);
}

/** Whether a press has to be dropped. A third one may follow, so the shield stays up for it. */
export function isPressShielded(event: GestureResponderEvent) {
  if (!place || !isNear(place, placeOf(event))) return false;
  hold(SERIES_MS);
  return true;
}
