import { userStorage } from '@/platform/account/userScope';

type PendingPhoto = { place: string; typed?: unknown; since: number };

/** Milliseconds. After a longer absence the typed values may be outdated. */
const MAX_ABSENCE = 3_600_000;

const storage = userStorage('awaitedPhoto');

/**
 * Call it before the camera or the library opens: Android may end the app meanwhile, and delivers the photo after the
 * next start. `place` says where the photo belongs, `typed` holds the values that would be lost with the screen.
 */
export const storePendingPhoto = (place: string, typed?: unknown) =>
  storage.write({ place, typed, since: Date.now() } satisfies PendingPhoto).catch(() => {});

export const clearPendingPhoto = () => storage.remove().catch(() => {});

/** The photo that was pending when the app was ended. With a `place`, only if it belongs there. */
export async function readPendingPhoto(place?: string): Promise<PendingPhoto | undefined> {
  const pending = (await storage.read()) as PendingPhoto | null;
  const isRecent = !!pending && Date.now() - pending.since < MAX_ABSENCE;
  return isRecent && (place === undefined || pending.place === place) ? pending : undefined;
}
