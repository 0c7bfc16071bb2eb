import { afterPresses, DOUBLE_PRESS_MS, SERIES_MS } from './pressTime';

/** Pixels between the two halves of a double press, at most. */
const REACH = 24;
/** Milliseconds after which a window doesn't close because of a press any more. */
const EFFECT = 1000;

let lastPress: PointerEvent | undefined;
document.addEventListener(
  'pointerdown',
  (event) => {
    lastPress = event;
  },
  true,
);

let lower = () => {};

/** Called when a window closes: covers the place of the last press, or its second half would reach what lies there. */
export function shieldLastPress() {
  if (!lastPress || performance.now() - lastPress.timeStamp > EFFECT) return;
  const shield = document.createElement('div');
  Object.assign(shield.style, {
    position: 'fixed',
    left: `${lastPress.clientX - REACH}px`,
    top: `${lastPress.clientY - REACH}px`,
    width: `${2 * REACH}px`,
    height: `${2 * REACH}px`,
    // another window may lie there, above all screens
    zIndex: 10_000,
  });

  lower();
  document.body.append(shield);
  let stopTimer = () => {};
  lower = () => {
    stopTimer();
    shield.remove();
  };
  const hold = (ms: number) => {
    stopTimer();
    stopTimer = afterPresses(ms, lower);
  };
  hold(DOUBLE_PRESS_MS);
  // a third press may follow
  shield.onpointerdown = () => hold(SERIES_MS);
}

/** Here the page's own element takes the press. */
export const isPressShielded = () => false;
