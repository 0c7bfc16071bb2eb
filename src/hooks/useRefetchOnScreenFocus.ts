import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Runs a stable callback each time the user comes back to the screen, not when it first opens. */
export function useRefetchOnScreenFocus(callback: () => void) {
  const isMounted = useRef(false);

  // effects run in order: this one has to read the flag before the next one sets it
  useFocusEffect(
    useCallback(() => {
      if (isMounted.current) callback();
    }, [callback]),
  );

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
}
