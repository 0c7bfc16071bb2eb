import { HostsName, USER_TRACKING_ID_KEY } from '@/config/constants';
import { api } from '@/graphql/api';
import { storage } from '@/platform/storage';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const { execute } = api.user_tracking.GetUserTrackingIdLazy({ context: { host: HostsName.master } });

  return async () => {
    if (await storage.getItem(USER_TRACKING_ID_KEY)) return;
    const { data } = await execute();
    const id = data?.getUserTrackingID?.userTrackingId;
    if (id) await storage.setItem(USER_TRACKING_ID_KEY, id);
  };
}
