/*
 * Keeps one JSON record per storage key about a tour's outcome, and reduces it to pending or done
 * on reading.
 */
import { phoneStorage } from '@/platform/storage';

export const OnboardingPrefix = 'onboarding_';

type Outcome = 'pending' | 'viewed' | 'skipped';

const record = (outcome: Outcome) => {
  const now = new Date().toISOString();
  return {
    isViewed: outcome === 'viewed',
    isSkiped: outcome === 'skipped',
    isViewedDate: outcome === 'viewed' ? now : '',
    isSkipedDate: outcome === 'skipped' ? now : '',
  };
};

export const writeOutcome = (storageKey: string, outcome: Outcome) =>
  phoneStorage.setItem(storageKey, JSON.stringify(record(outcome)));

/** `undefined` before the tour was first shown. Unknown records count as "done". */
export async function readOutcome(storageKey: string): Promise<'pending' | 'done' | undefined> {
  const stored = await phoneStorage.getItem(storageKey);
  if (!stored) return undefined;
  // A stored null becomes an empty object, whose missing flags give 'done'. Text that isn't JSON
  // throws and rejects the promise.
  const { isViewed, isSkiped } = JSON.parse(stored) ?? {};
  return isViewed === false && isSkiped === false ? 'pending' : 'done';
}
