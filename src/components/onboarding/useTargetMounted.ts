import { type RefObject, useEffect, useReducer, useState } from 'react';

/** Milliseconds between two checks. */
const CHECK_INTERVAL = 50;
/** Milliseconds after which the target counts as missing. */
const MAX_WAIT = 1000;

/** Polls until a step's target is mounted: a ref doesn't report it. */
export function useTargetMounted(target?: RefObject<unknown>) {
  const [, checkAgain] = useReducer((checks: number) => checks + 1, 0);
  const [missing, setMissing] = useState<typeof target>();
  const isMounted = !target || !!target.current;

  useEffect(() => {
    if (isMounted) return;
    const interval = setInterval(checkAgain, CHECK_INTERVAL);
    const timer = setTimeout(() => setMissing(target), MAX_WAIT);
    return () => {
      clearInterval(interval);
      clearTimeout(timer);
    };
  }, [isMounted, target]);

  return { isMounted, isMissing: !isMounted && missing === target };
}
