import { useCallback, useEffect, useRef, useState } from 'react';

/** No second press of one finger comes later, and nobody aims at something new sooner. */
const DOUBLE_PRESS_MS = 350;

/**
 * For the content of a window that a press opens, or of a screen that it leads back to: the second half of a double
 * press mustn't hit what has just come under the finger, like the button that confirms a deletion. Each press that is
 * swallowed begins the time anew, or four quick ones would go through two screens that nobody has seen.
 *
 * While it is up, `shield` belongs to the view that the presses shall meet in place of the content.
 */
export function useDoublePressGuard(isOpen: boolean) {
  const [isUp, setIsUp] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const putUp = useCallback(() => {
    clearTimeout(timer.current);
    setIsUp(true);
    timer.current = setTimeout(() => setIsUp(false), DOUBLE_PRESS_MS);
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    putUp();
    return () => {
      clearTimeout(timer.current);
      setIsUp(true);
    };
  }, [isOpen, putUp]);

  const swallow = () => {
    putUp();
    return true;
  };
  return {
    isUp,
    shield: isUp ? ({ pointerEvents: 'box-only', onStartShouldSetResponder: swallow } as const) : undefined,
  };
}
