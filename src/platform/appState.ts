import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const isInFront = () => AppState.currentState !== 'background';

/** False while the user is in another app. System sheets over this one don't count. */
export function useIsAppInFront() {
  const [isSeen, setIsSeen] = useState(isInFront);

  useEffect(() => {
    const listener = AppState.addEventListener('change', () => setIsSeen(isInFront()));
    return () => listener.remove();
  }, []);

  return isSeen;
}
