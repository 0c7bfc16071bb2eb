import { useEffect } from 'react';
import { useTrackingId } from '@/account/useTrackingId';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Gives the phone an id once, by which visitors get recommendations, too. */
export function UserTrackingId() {
  const isConnected = useIsConnected();
  const ensureTrackingId = useEffectEvent(useTrackingId());

  useEffect(() => {
    // after a failure it tries again at the next start, or when the network returns
    if (isConnected) ensureTrackingId().catch(() => {});
  }, [isConnected]);

  return null;
}
