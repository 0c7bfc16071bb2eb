import { onConnected } from './reachability';

const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 10 * 60 * 1000;

/**
 * For work in the background that has to succeed. Retries after growing pauses, and as soon as the phone is online again.
 * Returns a function that stops the retries.
 */
export function retryUntilDone(work: () => Promise<unknown>) {
  let pause = FIRST_PAUSE;
  let isRunning = false;
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopListening: (() => void) | undefined;

  const stop = () => {
    isOver = true;
    clearTimeout(timer);
    stopListening?.();
  };

  const attempt = async () => {
    if (isRunning || isOver) return;
    isRunning = true;
    clearTimeout(timer);
    try {
      await work();
      stop();
    } catch {
      if (isOver) return;
      timer = setTimeout(attempt, pause);
      pause = Math.min(2 * pause, LONGEST_PAUSE);
      stopListening ??= onConnected(attempt);
    } finally {
      isRunning = false;
    }
  };

  attempt();
  return stop;
}
