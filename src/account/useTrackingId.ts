import { api } from '@/graphql/api';
import { keepUserTrackingId, readUserTrackingId, trackingIdError, userTrackingId } from '@/state/trackingId';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const { execute } = api.user_tracking.GetUserTrackingIdLazy();

  return async () => {
    try {
      if (await readUserTrackingId()) return;
      const { data, error } = await execute();
      trackingIdError(error);
      const id = data?.getUserTrackingID?.userTrackingId;
      if (id) await keepUserTrackingId(id);
    } finally {
      // nobody needs to wait any longer
      if (userTrackingId() === undefined) userTrackingId('');
    }
  };
}
