import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { navigationRef } from '@/routes/navigationRef';

/** Milliseconds for which a person waits for what they have pressed. */
const PATIENCE = 3000;

const currentScreen = () => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.key) || '';

/** A press that comes too early counts as soon as all is ready, unless the person has gone on meanwhile. */
export function useDeferredPress(isReady: boolean, run: () => void) {
  const early = useRef({ at: 0, screen: '' });

  const runLate = useEffectEvent(run);
  useEffect(() => {
    const { at, screen } = early.current;
    early.current.at = 0;
    if (isReady && Date.now() - at < PATIENCE && screen === currentScreen()) runLate();
  }, [isReady]);

  return () => {
    if (isReady) run();
    else early.current = { at: Date.now(), screen: currentScreen() };
  };
}
