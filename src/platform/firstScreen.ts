import { whenIdle } from './idle';

/** Milliseconds after which what waits goes on all the same: the first answers can be slow. */
const LONGEST_WAIT = 3000;

let finish: () => void;

/** Settles when the first screen stands with its contents: whatever nobody sees at first waits for it. */
export const firstScreenShown = new Promise<void>((resolve) => {
  finish = resolve;
});

/** Called when the contents are laid out; the frame that shows them goes first, and the touches that follow it. */
export const markFirstScreenShown = () => {
  requestAnimationFrame(() => whenIdle(finish));
};

export const limitFirstScreenWait = () => {
  setTimeout(finish, LONGEST_WAIT);
};
