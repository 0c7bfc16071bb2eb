/*
 * Checks the changes of a day one by one on the same starting day, then how a changed day is put
 * into a week or copied to all of it.
 */
import { WeekDaysEnum } from '@/config/adverts';
import type { DaySchedule } from '@/state/autoRepublication';
import { defaultBusinessSettings } from '@/state/autoRepublication';
import { countPublications } from '../schedule';
import { addTime, changeDay, chooseInterval, everyDayLike, removeTime, switchDay } from './weekEditing';

/**
 * Has no `interval`, so the cases show which changes write one: editing times sets it to 0, while
 * ignored changes and the switch leave it out.
 */
const byHand: DaySchedule = { enabled: true, times: ['20:00', '08:00'] };

test.each<[string, (day: DaySchedule) => DaySchedule, DaySchedule]>([
  ['a new time', addTime('09:15', []), { enabled: true, times: ['20:00', '08:00', '09:15'], interval: 0 }],
  ['a time that it has', addTime('08:00', []), byHand],
  ["a time of the package's", addTime('10:00', ['10:00']), byHand],
  ['a time taken away', removeTime('20:00'), { enabled: true, times: ['08:00'], interval: 0 }],
  ['an interval', chooseInterval(360, ['08:00']), { enabled: true, times: ['08:00'], interval: 360 }],
  ['no interval chosen', chooseInterval(0, []), byHand],
  ['the switch', switchDay, { enabled: false, times: ['20:00', '08:00'] }],
])('a day takes %s', (_, change, day) => {
  expect(change(byHand)).toEqual(day);
});

it('changes one day, or copies it to all days', () => {
  const week = changeDay(defaultBusinessSettings, WeekDaysEnum.MONDAY, () => byHand);
  // The default week has 35 publications, 5 of them on Monday; two instead of those five give 32.
  expect(countPublications(week)).toBe(32);
  // Two times on seven days.
  expect(countPublications(everyDayLike(week.monday))).toBe(14);
});
