import { useEffect, useState } from 'react';
import { onKeyboardToggle } from '@/platform/keyboard';

export function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onKeyboardToggle(setIsVisible), []);
  return isVisible;
}
