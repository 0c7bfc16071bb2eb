import { whenIdle } from './idle';

/** Milliseconds. The first answers can be slow, and other work shouldn't wait longer. */
const LONGEST_WAIT = 3000;

let finish: () => void;

/** Resolves when the first screen shows its content. Work for anything that isn't visible yet waits for it. */
export const firstScreenShown = new Promise<void>((resolve) => {
  finish = resolve;
});

/** Call it when the content is laid out. Painting it, and touches right after it, come first. */
export const markFirstScreenShown = () => {
  requestAnimationFrame(() => whenIdle(finish));
};

export const limitFirstScreenWait = () => {
  setTimeout(finish, LONGEST_WAIT);
};
