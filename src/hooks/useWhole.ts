import { useEffect, useRef, useState } from 'react';

const PATIENCE = 300;

/** Keeps the last whole value while only a part of the next one is there, unless the rest takes long. */
export function useWhole<Value>(next: Value, isPartial: boolean): Value {
  const shown = useRef(next);
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (!isPartial) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isPartial]);

  if (!isPartial || isOverdue) shown.current = next;
  return shown.current;
}
