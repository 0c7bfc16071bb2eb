import { useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useIsMounted } from './useIsMounted';

/** Milliseconds in which all that tells of one event comes in. */
const BURST = 50;
/** Milliseconds before each further try. */
const RETRY_PAUSES = [1000, 3000, 9000];

const pause = () => new Promise((resolve) => setTimeout(resolve, BURST));

/**
 * Makes one run of many calls that come together, and runs one at a time. What is called while a run is under way runs
 * once more after it: the answer on its way may not know yet what the call is about. What has failed is tried again, since
 * the next event may be hours away. Never rejects, and doesn't wait for the further tries.
 */
export const folded = (work: () => Promise<unknown>) => {
  let current: Promise<unknown> = Promise.resolve();
  let next: Promise<unknown> | undefined;
  let retry: ReturnType<typeof setTimeout>;

  const run = (pauses: readonly number[]) => {
    clearTimeout(retry);
    next ??= Promise.all([current, pause()]).then(() => {
      next = undefined;
      current = work().catch(() => {
        const [wait, ...further] = pauses;
        if (wait && !next) retry = setTimeout(() => run(further), wait);
      });
      return current;
    });
    return next;
  };
  return () => run(RETRY_PAUSES);
};

/** The same function each time, for as long as the component is there. */
export function useFolded(work: () => Promise<unknown>) {
  const isMounted = useIsMounted();
  const runLatest = useEffectEvent(async () => {
    if (isMounted.current) await work();
  });
  const [run] = useState(() => folded(() => runLatest()));
  return run;
}
