import { useEffect, useState } from 'react';
import { onKeyboardToggle } from '@/platform/keyboard';

/** `early`: already as the keyboard sets out, where the phone tells. */
export function useIsKeyboardVisible({ early = false } = {}) {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onKeyboardToggle(setIsVisible, early), [early]);
  return isVisible;
}
