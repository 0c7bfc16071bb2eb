import { useEffect } from 'react';
import { HostsName, USER_TRACKING_ID_KEY } from '@/config/constants';
import { api } from '@/graphql/api';
import { useIsConnected } from '@/platform/reachability';
import { storage } from '@/platform/storage';

/** Gives the phone an id once, by which recommendations work for somebody who isn't signed in. */
export function UserTrackingId() {
  const isConnected = useIsConnected();
  const { execute } = api.user_tracking.GetUserTrackingIdLazy({ context: { host: HostsName.master } });

  useEffect(() => {
    const ask = async () => {
      if (await storage.getItem(USER_TRACKING_ID_KEY)) return;
      const { data } = await execute();
      const id = data?.getUserTrackingID?.userTrackingId;
      if (id) await storage.setItem(USER_TRACKING_ID_KEY, id);
    };
    // the next start, or the return of the network, asks again
    ask().catch(() => {});
  }, [isConnected]);

  return null;
}
