import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const isInFront = () => AppState.currentState !== 'background';

/** False while the person uses another app; a system's own sheet over this one doesn't count. */
export function useIsAppInFront() {
  const [isSeen, setIsSeen] = useState(isInFront);

  useEffect(() => {
    const listener = AppState.addEventListener('change', () => setIsSeen(isInFront()));
    return () => listener.remove();
  }, []);

  return isSeen;
}
