import { afterPresses, DOUBLE_PRESS_MS, SERIES_MS } from './pressTime';

/** Pixels between two presses of a double press, at most. */
const REACH = 24;
/** Milliseconds. A window that closes later wasn't closed by the press. */
const MAX_EFFECT_DELAY = 1000;

let lastPress: PointerEvent | undefined;
document.addEventListener(
  'pointerdown',
  (event) => {
    lastPress = event;
  },
  true,
);

let removeShield = () => {};

/**
 * Call it when a window closes: covers the place of the last press, so that a double press can't hit the content there.
 */
export function shieldLastPress() {
  if (!lastPress || performance.now() - lastPress.timeStamp > MAX_EFFECT_DELAY) return;
  const shield = document.createElement('div');
  Object.assign(shield.style, {
    position: 'fixed',
    left: `${lastPress.clientX - REACH}px`,
    top: `${lastPress.clientY - REACH}px`,
    width: `${2 * REACH}px`,
    height: `${2 * REACH}px`,
    // above other open windows too
    zIndex: 10_000,
  });

  removeShield();
  document.body.append(shield);
  let stopTimer = () => {};
  removeShield = () => {
    stopTimer();
    shield.remove();
  };
  const hold = (ms: number) => {
    stopTimer();
    stopTimer = afterPresses(ms, removeShield);
  };
  hold(DOUBLE_PRESS_MS);
  // a third press may follow
  shield.onpointerdown = () => hold(SERIES_MS);
}

/** In browsers the shield is an element, which receives the press itself. */
export const isPressShielded = () => false;
