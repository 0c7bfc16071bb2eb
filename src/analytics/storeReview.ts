import { phoneStorage } from '@/platform/storage';
import { storeReview } from '@/platform/storeReview';

export const STORE_REVIEW_KEY = 'userReviewInfo';

const PAUSE = 30 * 24 * 60 * 60 * 1000;
const MAX_REQUESTS = 3;

type ReviewInfo = { count: number; lastReviewDate: number };

async function readInfo(): Promise<ReviewInfo> {
  const stored = await phoneStorage.getItem(STORE_REVIEW_KEY);
  if (stored) return JSON.parse(stored);
  const info = { count: 0, lastReviewDate: 0 };
  await phoneStorage.setItem(STORE_REVIEW_KEY, JSON.stringify(info));
  return info;
}

/** Asks for a review in the store after a success, at most three times and not within 30 days. */
export async function showReviewPopup(): Promise<void> {
  try {
    const isAvailable = await storeReview.isAvailable();
    const { count, lastReviewDate } = await readInfo();
    const now = Date.now();
    if (!isAvailable || now - lastReviewDate <= PAUSE || count >= MAX_REQUESTS) return;

    await storeReview.request();
    await phoneStorage.setItem(STORE_REVIEW_KEY, JSON.stringify({ count: count + 1, lastReviewDate: now }));
  } catch {
    // ignored: the caller's flow doesn't depend on the prompt
  }
}
