import { type RefObject, useEffect, useReducer } from 'react';

const PAUSE = 50;
/** In pauses. What isn't there by then may never come. */
const PATIENCE = 20;

/** A target that the screen draws later, or again after another screen, tells nobody that it is there: this looks. */
export function useIsThere(target?: RefObject<unknown>) {
  const [looks, lookAgain] = useReducer((before: number) => before + 1, 0);
  const isThere = !target || !!target.current;

  useEffect(() => {
    if (isThere) return;
    const timer = setInterval(lookAgain, PAUSE);
    return () => clearInterval(timer);
  }, [isThere]);

  return { isThere, isMissing: !isThere && looks > PATIENCE };
}
