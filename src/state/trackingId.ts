import { USER_TRACKING_ID_KEY } from '@/config/storageKeys';
import { phoneStorage } from '@/platform/storage';
import { phoneVar } from './scopedVars';

/** The id by which a visitor gets recommendations. Undefined while it is loading, empty if there is none. */
export const userTrackingId = phoneVar<string | undefined>(undefined);

/** Why the request for the id has failed. */
export const trackingIdError = phoneVar<{ message: string } | undefined>(undefined);

export async function readUserTrackingId() {
  const id = (await phoneStorage.getItem(USER_TRACKING_ID_KEY)) ?? '';
  if (id) userTrackingId(id);
  return id;
}

export async function storeUserTrackingId(id: string) {
  userTrackingId(id);
  await phoneStorage.setItem(USER_TRACKING_ID_KEY, id);
}
