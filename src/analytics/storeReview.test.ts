/*
 * Tests when the store prompt is requested, judging by its stored record: each case fixes the
 * clock, seeds the record, runs the prompt and compares what is stored afterwards.
 */
import { phoneStorage } from '@/platform/storage';
import { storeReview } from '@/platform/storeReview';
import { STORE_REVIEW_KEY, showReviewPopup } from './storeReview';

const DAY = 24 * 60 * 60 * 1000;
/**
 * Months count from 0, so this is 1 June.
 */
const now = Date.UTC(2026, 5, 1);
const unasked = { count: 0, lastReviewDate: 0 };

// A null outcome means that the record stays as it was. Without a review service the zero record
// is still written, because reading creates it before availability is checked.
it.each([
  ['on a new phone', true, null, { count: 1, lastReviewDate: now }],
  ['never without a review service', false, null, unasked],
  ['not exactly 30 days later', true, { count: 1, lastReviewDate: now - 30 * DAY }, null],
  [
    'a moment after 30 days',
    true,
    { count: 1, lastReviewDate: now - 30 * DAY - 1 },
    { count: 2, lastReviewDate: now },
  ],
  ['not a fourth time', true, { count: 3, lastReviewDate: 0 }, null],
])('asks for a review: %s', async (_, isAvailable, before, after) => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(isAvailable);
  await phoneStorage.removeItem(STORE_REVIEW_KEY);
  if (before) await phoneStorage.setItem(STORE_REVIEW_KEY, JSON.stringify(before));

  await showReviewPopup();

  expect(JSON.parse((await phoneStorage.getItem(STORE_REVIEW_KEY)) ?? '')).toEqual(after ?? before);
});

it('does not count a failed request', async () => {
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(storeReview, 'request').mockRejectedValue(new Error('no store'));
  await phoneStorage.removeItem(STORE_REVIEW_KEY);
  // The count is written only after the request succeeds, so the failure leaves the zeros, and the
  // error doesn't reach the caller.
  await showReviewPopup();
  expect(await phoneStorage.getItem(STORE_REVIEW_KEY)).toBe(JSON.stringify(unasked));
});
