import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds until the repeat that needs no event. */
const PAUSE = 8000;
/** A component repeats by itself at most once in that time, or a broken server would get requests for ever. */
const REPEAT_INTERVAL = 60_000;

/**
 * Asks again for what has failed: when the network returns, when the person comes back to the screen, and once after some
 * seconds, since in a train a phone may believe that it is connected.
 */
export function useAskAgain(hasFailed: boolean, ask?: () => unknown) {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const wasConnected = useRef(isConnected);
  const repeatedAt = useRef(Number.NEGATIVE_INFINITY);
  const askAgain = useEffectEvent(() => {
    if (hasFailed) ask?.();
  });

  useEffect(() => {
    if (isConnected && !wasConnected.current) askAgain();
    wasConnected.current = isConnected;
  }, [isConnected]);

  useEffect(() => navigation.addListener('focus', askAgain), [navigation]);

  useEffect(() => {
    if (!hasFailed || !isConnected || Date.now() - repeatedAt.current < REPEAT_INTERVAL) return;
    const timer = setTimeout(() => {
      if (!navigation.isFocused()) return;
      repeatedAt.current = Date.now();
      askAgain();
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [hasFailed, isConnected, navigation]);
}
