import { useCallback, useInsertionEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Result;

/**
 * Returns a function that never changes and always uses the latest props and state. For effects that shouldn't run
 * again when these change, and for late callbacks. React 19.2 has its own, but in a component that is wrapped in `memo`
 * it keeps the first values.
 */
export function useEffectEvent<Args extends unknown[], Result>(run: Run<Args, Result>): Run<Args, Result> {
  const latest = useRef(run);

  // runs before all other effects, also those of children
  useInsertionEffect(() => {
    latest.current = run;
  });

  return useCallback((...args) => latest.current(...args), []);
}
