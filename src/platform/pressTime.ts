/** The second press of a double press rarely comes later, and a press on something new rarely sooner. */
export const DOUBLE_PRESS_MS = 350;
/** Between two of several quick presses there may be more time than within a double press. */
export const SERIES_MS = 500;
const STEP_MS = 50;

/**
 * Runs `done` after the app was able to receive presses for so many milliseconds. While it renders it receives none, so
 * of a long render at most `STEP_MS` count. Returns a function that cancels it.
 */
export function afterPresses(ms: number, done: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (left: number) => {
    const next = () => (left > STEP_MS ? wait(left - STEP_MS) : done());
    timer = setTimeout(next, Math.min(left, STEP_MS));
  };
  wait(ms);
  return () => clearTimeout(timer);
}
