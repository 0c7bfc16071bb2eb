import { useEffect } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useTrackingId } from '@/screens/account/useTrackingId';

/** Gives the phone an id once, by which recommendations work for somebody who isn't signed in. */
export function UserTrackingId() {
  const isConnected = useIsConnected();
  const ensureTrackingId = useTrackingId();

  useEffect(() => {
    // the next start, or the return of the network, asks again
    ensureTrackingId().catch(() => {});
  }, [isConnected]);

  return null;
}
