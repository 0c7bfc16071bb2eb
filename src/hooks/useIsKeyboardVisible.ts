import { useEffect, useState } from 'react';
import { onKeyboardToggle } from '@/platform/keyboard';

/** `early`: changes when the keyboard begins to move, on phones that report it. */
export function useIsKeyboardVisible({ early = false } = {}) {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onKeyboardToggle(setIsVisible, early), [early]);
  return isVisible;
}
