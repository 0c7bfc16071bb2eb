import { makeVar } from '@apollo/client';
import { USER_TRACKING_ID_KEY } from '@/config/storageKeys';
import { storage } from '@/platform/storage';

/** By this id somebody who isn't signed in gets recommendations. Undefined while it is awaited, empty without one. */
export const userTrackingId = makeVar<string | undefined>(undefined);

/** Why the phone couldn't get one. */
export const trackingIdError = makeVar<{ message: string } | undefined>(undefined);

export async function readUserTrackingId() {
  const id = (await storage.getItem(USER_TRACKING_ID_KEY)) ?? '';
  if (id) userTrackingId(id);
  return id;
}

export async function keepUserTrackingId(id: string) {
  userTrackingId(id);
  await storage.setItem(USER_TRACKING_ID_KEY, id);
}
