/*
 * Checks the dates of the statistics against a fixed clock and fixed server times.
 */
import { dayInChisinau, statisticsDays, unixSecondsToDate, utcClock } from './dates';

afterEach(() => jest.useRealTimers());

it('counts days back from the current date', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 23, 59) });
  expect(statisticsDays()).toEqual({
    todayDate: '2026-03-31',
    yesterdayDate: '2026-03-30',
    sevenDaysAgoDate: '2026-03-24',
    monthAgoDate: '2026-03-01',
  });

  // Half an hour past local midnight must already count as the new day.
  jest.setSystemTime(new Date(2026, 3, 1, 0, 30));
  expect(statisticsDays().todayDate).toBe('2026-04-01');
});

// 90 seconds show as 00:01, cut and not rounded; values that aren't numbers fall back to 0
// seconds.
it.each([
  [90, '00:01'],
  ['1774746000', '01:00'],
  ['', '00:00'],
  ['soon', '00:00'],
  [null, '00:00'],
])('shows the server time %j as the hour %s', (value, hour) => {
  expect(utcClock(unixSecondsToDate(value))).toBe(hour);
});

// Three hours are added: 21:00Z and 22:00Z become 00:00 and 01:00 on the 30th, and midnight in UTC
// becomes 03:00.
it.each([
  ['midnight in UTC', '2026-03-30T00:00Z'],
  ['midnight in summer', '2026-03-29T21:00Z'],
  ['midnight in winter', '2026-03-29T22:00Z'],
])('finds the day in Chișinău that starts at %s, in any time zone of the phone', (_, moment) => {
  expect(dayInChisinau(new Date(moment))).toBe('2026-03-30');
});
