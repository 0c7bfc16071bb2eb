import { WEEK_DAYS, type WeekDaysEnum } from '@/config/adverts';
import type { DaySchedule, WeekSchedule } from '@/state/autoRepublication';
import { MANUAL } from '../schedule';

/** A change of one day. */
type DayChange = (day: DaySchedule) => DaySchedule;

export const switchDay: DayChange = (day) => ({ ...day, enabled: !day.enabled });

/** The list returns MANUAL if it is closed without a new choice: then the times stay as they are. */
export const chooseInterval =
  (interval: number, times: string[]): DayChange =>
  (day) =>
    interval === MANUAL ? day : { interval, times, enabled: true };

/** Ignores times at which the package already republishes the advert. */
export const addTime =
  (time: string, packageTimes: string[]): DayChange =>
  (day) =>
    day.times.includes(time) || packageTimes.includes(time)
      ? day
      : { ...day, times: [...day.times, time], interval: MANUAL };

export const removeTime =
  (time: string): DayChange =>
  (day) => ({ ...day, times: day.times.filter((other) => other !== time), interval: MANUAL });

export const everyDayLike = (day: DaySchedule) =>
  Object.fromEntries(WEEK_DAYS.map((name) => [name, day])) as WeekSchedule;

export const changeDay = (week: WeekSchedule, name: WeekDaysEnum, change: DayChange): WeekSchedule => ({
  ...week,
  [name]: change(week[name]),
});
