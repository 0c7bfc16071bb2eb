import { useEffect } from 'react';
import { useTrackingId } from '@/account/useTrackingId';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Gives the phone an id once, by which recommendations work for somebody who isn't signed in. */
export function UserTrackingId() {
  const isConnected = useIsConnected();
  const ensureTrackingId = useEffectEvent(useTrackingId());

  useEffect(() => {
    // the next start, or the return of the network, asks again
    if (isConnected) ensureTrackingId().catch(() => {});
  }, [isConnected]);

  return null;
}
