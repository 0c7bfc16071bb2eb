import { useCallback, useInsertionEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Result;

/**
 * For what an effect does with values that it doesn't run for. React 19.2 has the same, but in a component that is
 * wrapped in `memo` it keeps the first values for ever.
 */
export function useEffectEvent<Args extends unknown[], Result>(run: Run<Args, Result>): Run<Args, Result> {
  const latest = useRef(run);

  // before all other effects, those of children too
  useInsertionEffect(() => {
    latest.current = run;
  });

  return useCallback((...args) => latest.current(...args), []);
}
