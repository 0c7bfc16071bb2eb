/*
 * Checks the price of a week, the counting and comparing of weeks, and the intervals on offer. The
 * adverts and prices are cut down to the fields these functions read.
 */
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { isSameWeek, wholeWeek } from '@/paidServices/weekSchedule';
import { defaultBusinessSettings, type WeekSchedule } from '@/state/autoRepublication';
import { costOf, countPublications, getIntervalOptions } from './schedule';

const advert = (id: string, more = {}) => ({ id, state: Ad_State.AdStatePublic, ...more }) as PaidAdvert;
const packed = { package: { state: Ad_ProductState.AdProductStateActive } };
/**
 * Advert 3 has a price but isn't available. Advert 4 is missing here on purpose: it passes as
 * available, but its price falls back to 0.
 */
const adsPrices = {
  1: { price: 1.1, available: true },
  2: { price: 2.2, available: true },
  3: { price: 5, available: false },
};

// The sums must be exact: in plain floating point 1.1 * 3 gives 3.3000000000000003, which
// `toBe(3.3)` would refuse. An advert with a package is charged when alone, 2 * 1.1, but left out
// beside another, where only the 2.2 of advert 2 remains.
test.each<[string, PaidAdvert[], number, number]>([
  ['whole cents', [advert('1')], 3, 3.3],
  ['several adverts', [advert('1'), advert('2')], 1, 3.3],
  ['one with a package, alone', [advert('1', packed)], 2, 2.2],
  ['one with a package, among others', [advert('1', packed), advert('2')], 1, 2.2],
  ['one that may not be republished', [advert('1', { state: Ad_State.AdStateDraft })], 1, 0],
  ['one whose category lacks it, one without a price', [advert('3'), advert('4')], 1, 0],
])('a week of %s costs what is counted', (_, ads, publications, cost) => {
  expect(costOf(ads, publications, adsPrices)).toBe(cost);
});

it('counts only the times of days that are on', () => {
  expect(countPublications(defaultBusinessSettings)).toBe(35);
  // Only Monday's two real times count: the empty one is dropped, Tuesday is off, and Sunday and
  // the days left out add nothing.
  const answered = {
    __typename: 'WeekSchedule' as const,
    monday: { enabled: true, times: ['20:00', '', '08:00'] },
    tuesday: { enabled: false, times: ['10:00'] },
    sunday: null,
  };
  const week = wholeWeek(answered);
  expect(countPublications(week)).toBe(2);

  // The order of times, an interval of 0 and the times of a day that is off make no difference;
  // switching Tuesday on does.
  const edited: WeekSchedule = { ...week, monday: { enabled: true, times: ['08:00', '20:00'], interval: 0 } };
  expect(isSameWeek(edited, { ...week, tuesday: { enabled: false, times: [] } })).toBe(true);
  expect(isSameWeek(edited, { ...week, tuesday: { enabled: true, times: ['10:00'] } })).toBe(false);
});

it('offers intervals with fixed times', () => {
  // The translator just returns its key, as the texts aren't checked. Times run from 08:00: a step
  // of six hours gives 08:00, 14:00 and 20:00, since the next would pass 22:00.
  const options = getIntervalOptions(((key: string) => key) as never);
  expect(options.map(({ value, times }) => [value, times.length, times.at(-1)])).toEqual([
    [0, 0, undefined],
    [360, 3, '20:00'],
    [180, 5, '20:00'],
    [120, 8, '22:00'],
    [60, 15, '22:00'],
    [30, 30, '22:30'],
  ]);
});
