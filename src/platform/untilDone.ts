import { onNetwork } from './reachability';

const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 10 * 60 * 1000;

/**
 * For what nobody waits for, but has to happen: repeats work that fails, after growing pauses and as soon as there is
 * a network again. Returns what gives it up.
 */
export function untilDone(work: () => Promise<unknown>) {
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
      stopListening ??= onNetwork(attempt);
    } finally {
      isRunning = false;
    }
  };

  attempt();
  return stop;
}
