import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Asks again for what has failed when the network returns, and when the person comes back to the screen. */
export function useAskAgain(hasFailed: boolean, ask?: () => unknown) {
  const navigation = useNavigation();
  const isConnected = useIsConnected();
  const wasConnected = useRef(isConnected);
  const askAgain = useEffectEvent(() => {
    if (hasFailed) ask?.();
  });

  useEffect(() => {
    if (isConnected && !wasConnected.current) askAgain();
    wasConnected.current = isConnected;
  }, [isConnected]);

  useEffect(() => navigation.addListener('focus', askAgain), [navigation]);
}
