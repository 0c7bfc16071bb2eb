import { useCallback, useInsertionEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Result;

/**
 * The same function each time, with the latest values: for effects, which don't run anew for them, and for whoever
 * calls late. React 19.2 has its own, but in a component that is wrapped in `memo` it keeps the first values for ever.
 */
export function useEffectEvent<Args extends unknown[], Result>(run: Run<Args, Result>): Run<Args, Result> {
  const latest = useRef(run);

  // before all other effects, those of children too
  useInsertionEffect(() => {
    latest.current = run;
  });

  return useCallback((...args) => latest.current(...args), []);
}
