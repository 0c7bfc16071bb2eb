import { useEffect, useState } from 'react';

/** No second press of one finger comes later, and nobody aims at something new sooner. */
const DOUBLE_PRESS_MS = 350;

/**
 * For the content of a window that a press opens, or of a screen that it leads back to: the second half of a double
 * press mustn't hit what has just come under the finger, like the button that confirms a deletion.
 */
export function useDoublePressGuard(isOpen: boolean) {
  const [isGuarded, setIsGuarded] = useState(true);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsGuarded(false), DOUBLE_PRESS_MS);
    return () => {
      clearTimeout(timer);
      setIsGuarded(true);
    };
  }, [isOpen]);

  return isGuarded ? 'none' : 'auto';
}
