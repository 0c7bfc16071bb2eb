/** Few second presses of one finger come later, and few people aim at something new sooner. */
export const DOUBLE_PRESS_MS = 350;
/** Between two of several quick presses there may be more time than between the halves of a double one. */
export const SERIES_MS = 500;
const STEP_MS = 50;

/**
 * Runs `done` when the app could have heard presses for so many milliseconds, and returns what stops that. While the app
 * draws it hears none: however long a drawing takes, at most `STEP_MS` of it counts.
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
