import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { navigationRef } from '@/routes/navigationRef';

/** Milliseconds. After a longer wait the user no longer expects a reaction. */
const MAX_DELAY = 3000;

const currentScreen = () => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.key) || '';

/** Handles a press that comes before `isReady` as soon as it is ready, unless the user has left the screen. */
export function useDeferredPress(isReady: boolean, run: () => void) {
  const early = useRef({ at: 0, screen: '' });

  const runLate = useEffectEvent(run);
  useEffect(() => {
    const { at, screen } = early.current;
    early.current.at = 0;
    if (isReady && Date.now() - at < MAX_DELAY && screen === currentScreen()) runLate();
  }, [isReady]);

  return () => {
    if (isReady) run();
    else early.current = { at: Date.now(), screen: currentScreen() };
  };
}
