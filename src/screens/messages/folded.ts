/** Milliseconds in which the frames about one event come in. */
const BURST = 50;

const pause = () => new Promise((resolve) => setTimeout(resolve, BURST));

/**
 * Makes one run of many calls that come together, and runs one at a time. What is called while a run is under way runs
 * once more after it: the answer on its way may not know yet what the call is about. Never rejects.
 */
export const folded = (work: () => Promise<unknown>) => {
  let current: Promise<unknown> = Promise.resolve();
  let next: Promise<unknown> | undefined;

  return () => {
    next ??= Promise.all([current, pause()]).then(() => {
      next = undefined;
      current = work().catch(() => {});
      return current;
    });
    return next;
  };
};
