import { HostsName } from '@/config/constants';
import { api } from '@/graphql/api';
import { keepUserTrackingId, readUserTrackingId } from '@/state/trackingId';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const { execute } = api.user_tracking.GetUserTrackingIdLazy({ context: { host: HostsName.master } });

  return async () => {
    if (await readUserTrackingId()) return;
    const { data } = await execute();
    const id = data?.getUserTrackingID?.userTrackingId;
    if (id) await keepUserTrackingId(id);
  };
}
