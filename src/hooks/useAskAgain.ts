import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds after a failure until it is retried without an event. */
const PAUSE = 8000;
/** Milliseconds between two such retries: a broken server mustn't get requests for ever. */
const REPEAT_INTERVAL = 60_000;

/**
 * Retries a failed request when the network returns, when the user returns to the screen, and once after some seconds: in
 * a train a phone may take itself to be online while requests fail.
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
