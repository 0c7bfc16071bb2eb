/*
 * Counts towards a fixed end time instead of subtracting one per tick, so late or skipped ticks
 * don't distort the result.
 */
import { useEffect, useState } from 'react';

/** The whole seconds that are left. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    // Rounds up: 200 ms before the end still show as 1. An end in the past gives 0.
    const tick = () => setLeft(Math.max(0, Math.ceil((end - Date.now()) / 1000)));
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [end]);

  return {
    left,
    restart: () => setEnd(Date.now() + seconds * 1000),
    stop: () => setEnd(Date.now()),
  };
}
