import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds between a failure and its timed retry. */
const RETRY_DELAY = 8000;
/** Milliseconds between two timed retries, so that a broken server isn't flooded with requests. */
const RETRY_INTERVAL = 60_000;

/**
 * Retries a failed request when the network returns, when the user returns to the screen, and once after some seconds:
 * with a weak signal a phone may count as online while its requests fail.
 */
export function useRetry(hasFailed: boolean, retry?: () => unknown) {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const wasConnected = useRef(isConnected);
  const lastTimedRetry = useRef(Number.NEGATIVE_INFINITY);
  const retryFailed = useEffectEvent(() => {
    if (hasFailed) retry?.();
  });

  useEffect(() => {
    if (isConnected && !wasConnected.current) retryFailed();
    wasConnected.current = isConnected;
  }, [isConnected]);

  useEffect(() => navigation.addListener('focus', retryFailed), [navigation]);

  useEffect(() => {
    if (!hasFailed || !isConnected || Date.now() - lastTimedRetry.current < RETRY_INTERVAL) return;
    const timer = setTimeout(() => {
      if (!navigation.isFocused()) return;
      lastTimedRetry.current = Date.now();
      retryFailed();
    }, RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [hasFailed, isConnected, navigation]);
}
