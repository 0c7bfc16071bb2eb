import { useEffect, useRef, useState } from 'react';

const MAX_DELAY_MS = 300;

/** Keeps the last complete value while the next one is partly loaded, but not longer than `MAX_DELAY_MS`. */
export function useLastComplete<Value>(next: Value, isPartial: boolean): Value {
  const shown = useRef(next);
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (!isPartial) return;
    const timer = setTimeout(() => setIsOverdue(true), MAX_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isPartial]);

  if (!isPartial || isOverdue) shown.current = next;
  return shown.current;
}
