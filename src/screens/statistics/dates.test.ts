import { dayInChisinau, statisticsDays, unixSecondsToDate, utcClock } from './dates';

afterEach(() => jest.useRealTimers());

it('counts whole days back from the day that it is now', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 23, 59) });
  expect(statisticsDays()).toEqual({
    todayDate: '2026-03-31',
    yesterdayDate: '2026-03-30',
    sevenDaysAgoDate: '2026-03-24',
    monthAgoDate: '2026-03-01',
  });

  jest.setSystemTime(new Date(2026, 3, 1, 0, 30));
  expect(statisticsDays().todayDate).toBe('2026-04-01');
});

it.each([
  [90, '00:01'],
  ['1774746000', '01:00'],
  ['', '00:00'],
  ['soon', '00:00'],
  [null, '00:00'],
])('reads the hour that the server means by %j on a clock in Greenwich', (value, hour) => {
  expect(utcClock(unixSecondsToDate(value))).toBe(hour);
});

it.each([
  ['midnight in Greenwich', '2026-03-30T00:00Z'],
  ['midnight in summer', '2026-03-29T21:00Z'],
  ['midnight in winter', '2026-03-29T22:00Z'],
])('names the day that Chișinău begins at %s, wherever the phone is', (_, moment) => {
  expect(dayInChisinau(new Date(moment))).toBe('2026-03-30');
});
