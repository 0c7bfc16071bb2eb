/** @jest-environment node */
import { StatsTypeEnum } from '../../src/config/statistics.ts';
import { day, now } from './clock.ts';
import { advertViews, intervals, viewsBetween } from './statistics.ts';
import { createStore } from './store.ts';
import { services } from './wallet.ts';

const { state } = createStore();
/**
 * Posted before every period tested here, because viewsBetween starts no earlier than the advert's
 * posting.
 */
const advert = { ...Object.values(state.adverts)[0]!, posted: Date.parse('2025-10-01') / 1000 };

const sum = (buckets: ReturnType<typeof intervals>) =>
  buckets.reduce((total, { from, to }) => total + viewsBetween(state, advert, from, to), 0);
/**
 * A bucket's date holds local time as if it were UTC, so toISOString prints the Chișinău clock
 * without shifting it.
 */
const clock = (date: number) => new Date(date * 1000).toISOString().slice(0, 16);

afterEach(() => jest.useRealTimers());

// The last number counts the hours begun so far by the local clock. 21:30 UTC on 30 June is 00:30
// on 1 July at UTC+3, which gives one bucket.
it.each([
  ['an evening that is the next day in Chișinău', '2026-06-30T21:30:00Z', '2026-07-01', 1],
  ['the last minute of a day', '2026-01-14T21:59:00Z', '2026-01-14', 24],
  ['the first minute of a day', '2026-01-14T22:00:00Z', '2026-01-15', 1],
  ['a spring day without one hour', '2026-03-29T18:00:00Z', '2026-03-29', 22],
  ['an autumn day with one hour twice', '2026-10-25T18:00:00Z', '2026-10-25', 21],
])('has the same sum by hours, by days and for today: %s', (_name, time, today, hours) => {
  // Set before any bucket is made, since intervals and viewsBetween both stop at the current time.
  jest.useFakeTimers({ now: new Date(time), doNotFake: ['performance'] });
  const byHours = intervals(today, today, 'HOUR');

  expect(byHours.map(({ date }) => clock(date))).toEqual(
    Array.from({ length: hours }, (_, hour) => `${today}T${String(hour).padStart(2, '0')}:00`),
  );
  expect(sum(byHours)).toBe(sum(intervals(today, today, 'DAY')));
  expect(sum(byHours)).toBe(advertViews(state, advert).today);
  expect(byHours[0]!.from).toBeGreaterThan(now() - day - 3600);
});

it('divides a period in which the clock changes into whole days', () => {
  const days = intervals('2025-10-24', '2025-10-28', 'DAY');

  expect(days.map(({ date }) => clock(date).slice(0, 10))).toEqual([
    '2025-10-24',
    '2025-10-25',
    '2025-10-26',
    '2025-10-27',
    '2025-10-28',
  ]);
  // Clocks go back on 26 October 2025, so that local day lasts 25 real hours.
  expect(days.map(({ from, to }) => (to - from) / 3600)).toEqual([24, 24, 25, 24, 24]);
  expect(sum(days)).toBe(
    days.reduce((total, { date }) => {
      // The local date is passed back to intervals as a day name, so each day is divided again by
      // its own hours.
      const name = clock(date).slice(0, 10);
      return total + sum(intervals(name, name, 'HOUR'));
    }, 0),
  );
});

it('charges only for services that the spending statistics can show', () => {
  const shown: string[] = Object.values(StatsTypeEnum);
  const unknown = Object.keys(services).filter((name) => !shown.includes(name));
  // The order counts too: it follows the keys of services. A new service that StatsTypeEnum lacks
  // fails here.
  expect(unknown).toEqual(['topUp', 'cadastre']);
});
