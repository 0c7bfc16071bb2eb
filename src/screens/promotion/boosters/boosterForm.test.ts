/*
 * Checks the rules behind the booster form with plain data, without rendering a screen. Server
 * entries in bani go through formOf and limitsOf to become a form in lei, and the later cases feed
 * such a form to the budget, change and click price functions. The entry helper builds the
 * answers, so a case names just what differs from the shared bounds.
 */
import type { BoosterEntry } from '@/paidServices/boosters';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import {
  type BoosterForm,
  countOfClickPrice,
  formOf,
  hasChanges,
  isBudgetEnough,
  legendOf,
  limitsOf,
  readBudget,
  stepClickPrice,
} from './boosterForm';

/**
 * These amounts are in hundredths, as the server sends them, while the expected forms are in lei:
 * 60 becomes 0.6 and 2000 becomes 20.
 */
const bounds = { minClickPrice: 60, maxClickPrice: 700, minDailyLimit: 1000 };
const running = { clickPrice: 120, dailyLimit: 2000, period: 14, republish: false };
const entry = (booster: object | null, changed = {}) => ({ ...bounds, ...changed, booster }) as BoosterEntry;

// toMatchObject compares only the members that a row lists. Without an answer the highest price is
// 0, so the clamped click price is 0 as well.
test.each<[string, BoosterEntry | undefined, object]>([
  ['the running settings', entry(running), { dailyLimit: 20, clickPrice: 1.2, period: 14 }],
  ['the bounds for a first booster', entry(null), { dailyLimit: 10, clickPrice: 0.6, period: 7 }],
  ['a price that is too high by now', entry(running, { maxClickPrice: 100 }), { clickPrice: 1 }],
  ['a price that is too low by now', entry(running, { minClickPrice: 150 }), { clickPrice: 1.5 }],
  ['no price without an answer', undefined, { dailyLimit: 10, clickPrice: 0 }],
])('the form begins with %s', (_, answer, form) => {
  expect(formOf(answer)).toMatchObject(form);
});

test.each([
  [12, 12, false],
  [9999, 9999, false],
  [10000, 9999, true],
  [undefined, 0, true],
])('a typed budget of %s becomes %s', (typed, dailyLimit, isWrong) => {
  expect(readBudget(typed)).toEqual({ dailyLimit, isWrong });
});

// The last check has a budget of 10, which meets the minimum, but a click costs 10.2, so not even
// one could be paid.
it('accepts a budget within the limits that pays for at least one click', () => {
  const form = formOf(entry(running));
  const limits = limitsOf(entry(running));
  const isEnough = (dailyLimit: number) => isBudgetEnough({ ...form, dailyLimit }, limits);
  expect([9, 10, 9999, 10000].map(isEnough)).toEqual([false, true, true, false]);
  expect(isBudgetEnough({ ...form, dailyLimit: 10, clickPrice: 10.2 }, limits)).toBe(false);
});

const boosted = { booster: { enable: true } } as PaidAdvert;
const unboosted = { booster: null } as PaidAdvert;
const form = formOf(entry(running));

// The comparison is strict: a form with republish false differs from an entry where republish is
// undefined, so that row expects a change.
test.each<[string, boolean, Partial<BoosterForm>, BoosterEntry[], PaidAdvert[]]>([
  ['as it runs', false, {}, [entry(running)], [boosted]],
  ['another period', true, { period: 999 }, [entry(running)], [boosted]],
  ['a value that the server leaves out', true, {}, [entry({ ...running, republish: undefined })], [boosted]],
  [
    'a second advert that runs otherwise',
    true,
    {},
    [entry(running), entry({ ...running, period: 7 })],
    [boosted, boosted],
  ],
  ['a second advert without a booster', true, {}, [entry(running)], [boosted, unboosted]],
])('tells whether there is something to save: %s', (_, expected, edited, entries, ads) => {
  expect(hasChanges({ ...form, ...edited }, entries, ads)).toBe(expected);
});

// Plain floating point gives 0.8 - 0.2 = 0.6000000000000001, and 3.8 % 1 is slightly below 0.8, so
// both functions have to round.
it('changes the click price without rounding errors, and picks the word for its bani', () => {
  expect([stepClickPrice(0.6, 1), stepClickPrice(0.8, -1), stepClickPrice(6.9, 1)]).toEqual([0.8, 0.6, 7.1]);
  expect([0.6, 3.8, 7].map(countOfClickPrice)).toEqual([6, 8, 7]);
  expect(legendOf({ minClickPrice: 0.1, maxClickPrice: 1.1, minDailyLimit: 10 })).toEqual([0.1, 0.6, 1.1]);
});
