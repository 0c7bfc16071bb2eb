import { USER_TRACKING_ID_KEY } from '@/config/storageKeys';
import { phoneStorage } from '@/platform/storage';
import { phoneVar } from './scopedVars';

/** By this id somebody who isn't signed in gets recommendations. Undefined while it is awaited, empty without one. */
export const userTrackingId = phoneVar<string | undefined>(undefined);

/** Why the phone couldn't get one. */
export const trackingIdError = phoneVar<{ message: string } | undefined>(undefined);

export async function readUserTrackingId() {
  const id = (await phoneStorage.getItem(USER_TRACKING_ID_KEY)) ?? '';
  if (id) userTrackingId(id);
  return id;
}

export async function keepUserTrackingId(id: string) {
  userTrackingId(id);
  await phoneStorage.setItem(USER_TRACKING_ID_KEY, id);
}
