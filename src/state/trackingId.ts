import { makeVar } from '@apollo/client';
import { USER_TRACKING_ID_KEY } from '@/config/constants';
import { storage } from '@/platform/storage';

/** By this id somebody who isn't signed in gets recommendations; nothing until the storage has answered. */
export const userTrackingId = makeVar<string | undefined>(undefined);

export async function readUserTrackingId() {
  const id = (await storage.getItem(USER_TRACKING_ID_KEY)) ?? '';
  userTrackingId(id);
  return id;
}

export async function keepUserTrackingId(id: string) {
  userTrackingId(id);
  await storage.setItem(USER_TRACKING_ID_KEY, id);
}
