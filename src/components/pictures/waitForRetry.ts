import { untilConnected } from '@/platform/reachability';

/** Milliseconds before each further try. */
export const PAUSES = [1000, 4000, 16_000];

/**
 * For a picture, or its size, that got lost on the way after so many earlier tries: settles when it may be asked for
 * again, with false if it has been asked for often enough.
 */
export async function waitForRetry(earlierTries: number) {
  const pause = PAUSES[earlierTries];
  if (pause === undefined) return false;
  await new Promise((resolve) => setTimeout(resolve, pause));
  await untilConnected();
  return true;
}
