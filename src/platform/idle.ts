/** Runs work when no touch or animation needs the JavaScript thread, but within a second. */
export const whenIdle = (work: () => void) => {
  requestIdleCallback(work, { timeout: 1000 });
};
