import { type RefObject, useEffect, useReducer, useState } from 'react';

/** Milliseconds. */
const PAUSE = 50;
/** What isn't there by then may never come. */
const PATIENCE = 1000;

/** A target that the screen draws later, or again after another screen, tells nobody that it is there: this looks. */
export function useIsThere(target?: RefObject<unknown>) {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const [missing, setMissing] = useState<typeof target>();
  const isThere = !target || !!target.current;

  useEffect(() => {
    if (isThere) return;
    const looking = setInterval(lookAgain, PAUSE);
    const waiting = setTimeout(() => setMissing(target), PATIENCE);
    return () => {
      clearInterval(looking);
      clearTimeout(waiting);
    };
  }, [isThere, target]);

  return { isThere, isMissing: !isThere && missing === target };
}
