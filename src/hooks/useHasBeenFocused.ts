import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';

/** Whether the user has ever opened the screen: tabs are mounted before that. */
export function useHasBeenFocused() {
  const isFocused = useIsFocused();
  const hasBeenFocused = useRef(false);
  hasBeenFocused.current ||= isFocused;
  return hasBeenFocused.current;
}
