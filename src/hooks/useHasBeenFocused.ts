import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';

/** Whether the screen was ever in front: the tabs are mounted soon after the start, before anybody looks at them. */
export function useHasBeenFocused() {
  const isFocused = useIsFocused();
  const hasBeenFocused = useRef(false);
  hasBeenFocused.current ||= isFocused;
  return hasBeenFocused.current;
}
