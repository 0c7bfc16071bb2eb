import { type RefObject, useEffect, useReducer } from 'react';

const PAUSE = 50;

/** A target that the screen draws later, or again after another screen, tells nobody that it is there: this looks. */
export function useIsThere(target?: RefObject<unknown>) {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const isThere = !target || !!target.current;

  useEffect(() => {
    if (isThere) return;
    const timer = setInterval(lookAgain, PAUSE);
    return () => clearInterval(timer);
  }, [isThere]);

  return isThere;
}
