import { useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useIsMounted } from './useIsMounted';

/** Milliseconds in which calls for the same event arrive. */
const BURST = 50;
/** Milliseconds before each retry. */
const RETRY_PAUSES = [1000, 3000, 9000];

const pause = () => new Promise((resolve) => setTimeout(resolve, BURST));

/**
 * Joins calls that arrive together into one run, and runs one at a time. A call during a run leads to another run after
 * it, since the pending answer may be stale. A failed run is retried, as the next event may be hours away. The promise
 * never rejects, and doesn't wait for the retries.
 */
export const coalesceCalls = (work: () => Promise<unknown>) => {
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

/** Returns the same function on each rendering. */
export function useCoalescedCalls(work: () => Promise<unknown>) {
  const isMounted = useIsMounted();
  const runLatest = useEffectEvent(async () => {
    if (isMounted.current) await work();
  });
  const [run] = useState(() => coalesceCalls(() => runLatest()));
  return run;
}
