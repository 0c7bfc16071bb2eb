import { currentUserId, userStorage } from '@/platform/account/userScope';

type Awaited = { place: string; typed?: unknown; since: number };

/** Later the person has gone on elsewhere, and what was typed may be outdated. */
const LONGEST_ABSENCE = 3_600_000;

const stored = userStorage('awaitedPhoto');

/**
 * Notes where a photo is about to be taken or chosen: Android may end the app behind the camera, and hands the photo over
 * after the next start. `typed` is what else that place would lose.
 */
export const awaitPhoto = (place: string, typed?: unknown) =>
  stored.write({ place, typed, since: Date.now() } satisfies Awaited).catch(() => {});

export const stopAwaitingPhoto = (person = currentUserId()) => stored.remove(person).catch(() => {});

/** The note, if the app was ended while this place awaited a photo. */
export async function awaitedIn(place: string): Promise<Awaited | undefined> {
  const awaited = (await stored.read()) as Awaited | null;
  const isRecent = !!awaited && Date.now() - awaited.since < LONGEST_ABSENCE;
  return isRecent && awaited.place === place ? awaited : undefined;
}
