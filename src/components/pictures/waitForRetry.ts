import { untilConnected } from '@/platform/reachability';

/** Milliseconds before each retry. */
export const RETRY_DELAYS = [1000, 4000, 16_000];

/**
 * For a picture, or its size, that failed to load after so many earlier retries. Resolves to true when it is time for
 * the next one, or to false if there were enough.
 */
export async function waitForRetry(earlierTries: number) {
  const pause = RETRY_DELAYS[earlierTries];
  if (pause === undefined) return false;
  await new Promise((resolve) => setTimeout(resolve, pause));
  await untilConnected();
  return true;
}
