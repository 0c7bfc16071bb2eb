import { currentUserId, userStorage } from '@/platform/account/userScope';

type Awaited = { place: string; typed?: unknown; since: number };

/** Milliseconds. After a longer absence the typed values may be outdated. */
const MAX_ABSENCE = 3_600_000;

const stored = userStorage('awaitedPhoto');

/**
 * Call it before the camera or the library opens: Android may end the app meanwhile, and delivers the photo after the
 * next start. `place` says where the photo belongs, `typed` holds the values that would be lost with the screen.
 */
export const awaitPhoto = (place: string, typed?: unknown) =>
  stored.write({ place, typed, since: Date.now() } satisfies Awaited).catch(() => {});

export const stopAwaitingPhoto = (person = currentUserId()) => stored.remove(person).catch(() => {});

/** What `awaitPhoto` has stored, if the app was ended while a photo was awaited. */
export async function lastAwaited(): Promise<Awaited | undefined> {
  const awaited = (await stored.read()) as Awaited | null;
  return awaited && Date.now() - awaited.since < MAX_ABSENCE ? awaited : undefined;
}

/** The same, if the photo was awaited in this place. */
export async function awaitedIn(place: string) {
  const awaited = await lastAwaited();
  return awaited?.place === place ? awaited : undefined;
}
