import { useCallback, useEffect, useRef, useState } from 'react';
import { afterPresses, SERIES_MS } from '@/platform/pressTime';

/**
 * Ignores the second half of a double press on a window or screen that has just opened: it might hit the button that
 * confirms a deletion. Each ignored press restarts the time, or four quick ones would pass through two screens.
 *
 * Give `shield` to the view around the content. `ms` may be shorter where a wrong press is easily undone. A new `place`
 * starts the guard again, for content that can move under the finger.
 */
export function useDoublePressGuard(isOpen: boolean, ms = SERIES_MS, place?: string) {
  const [isUp, setIsUp] = useState(true);
  const stopTimer = useRef(() => {});

  const start = useCallback((time: number) => {
    stopTimer.current();
    setIsUp(true);
    stopTimer.current = afterPresses(time, () => setIsUp(false));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new place starts the guard again
  useEffect(() => {
    if (!isOpen) return;
    start(ms);
    return () => {
      stopTimer.current();
      setIsUp(true);
    };
  }, [isOpen, ms, place, start]);

  const swallow = () => {
    start(SERIES_MS);
    return true;
  };
  return {
    isUp,
    shield: isUp ? ({ pointerEvents: 'box-only', onStartShouldSetResponder: swallow } as const) : undefined,
  };
}
