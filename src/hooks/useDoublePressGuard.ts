import { useCallback, useEffect, useRef, useState } from 'react';
import { afterPresses, SERIES_MS } from '@/platform/pressTime';

/**
 * For the content of a window that a press opens, or of a screen that it leads back to: the second half of a double
 * press mustn't hit what has just come under the finger, like the button that confirms a deletion. Each press that is
 * swallowed begins the time anew, or four quick ones would go through two screens that nobody has seen.
 *
 * While it is up, `shield` belongs to the view that the presses shall meet in place of the content. Where people go on
 * quickly and can come back, `ms` may be less. What others can move under the finger names its `place`: each other one
 * puts the guard up again.
 */
export function useDoublePressGuard(isOpen: boolean, ms = SERIES_MS, place?: string) {
  const [isUp, setIsUp] = useState(true);
  const stopTimer = useRef(() => {});

  const putUp = useCallback((time: number) => {
    stopTimer.current();
    setIsUp(true);
    stopTimer.current = afterPresses(time, () => setIsUp(false));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a place only has to be another one
  useEffect(() => {
    if (!isOpen) return;
    putUp(ms);
    return () => {
      stopTimer.current();
      setIsUp(true);
    };
  }, [isOpen, ms, place, putUp]);

  const swallow = () => {
    putUp(SERIES_MS);
    return true;
  };
  return {
    isUp,
    shield: isUp ? ({ pointerEvents: 'box-only', onStartShouldSetResponder: swallow } as const) : undefined,
  };
}
