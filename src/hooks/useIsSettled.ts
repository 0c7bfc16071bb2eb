import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Milliseconds between the two taps of a double press. */
const DOUBLE_PRESS = 300;

/** The screen has been in front for a moment: a tap before that was meant for what lay there. */
export function useIsSettled() {
  const [isSettled, setIsSettled] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setIsSettled(true), DOUBLE_PRESS);
      return () => {
        clearTimeout(timer);
        setIsSettled(false);
      };
    }, []),
  );

  return isSettled;
}
