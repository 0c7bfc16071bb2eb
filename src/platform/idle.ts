/** Runs work that may wait until no touch or animation needs the script thread. */
export const whenIdle = (work: () => void) => {
  requestIdleCallback(work, { timeout: 1000 });
};
