import { type RefObject, useEffect, useReducer, useState } from 'react';

/** Milliseconds. */
const PAUSE = 50;
/** What isn't there by then may never come. */
const PATIENCE = 1000;

/** A target that the screen draws later, or again after another screen, tells nobody that it is there: this checks. */
export function useTargetMounted(target?: RefObject<unknown>) {
  const [, checkAgain] = useReducer((checks: number) => checks + 1, 0);
  const [missing, setMissing] = useState<typeof target>();
  const isMounted = !target || !!target.current;

  useEffect(() => {
    if (isMounted) return;
    const looking = setInterval(checkAgain, PAUSE);
    const waiting = setTimeout(() => setMissing(target), PATIENCE);
    return () => {
      clearInterval(looking);
      clearTimeout(waiting);
    };
  }, [isMounted, target]);

  return { isMounted, isMissing: !isMounted && missing === target };
}
