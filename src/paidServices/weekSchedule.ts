import { WEEK_DAYS } from '@/config/adverts';
import type { WeekScheduleFragmentFragment } from '@/graphql/generated';
import type { WeekSchedule } from '@/state/autoRepublication';

type AnsweredSchedule = Partial<WeekScheduleFragmentFragment>;

/** Adds missing days, switched off. */
export const wholeWeek = (schedule: AnsweredSchedule | WeekSchedule): WeekSchedule =>
  Object.fromEntries(
    WEEK_DAYS.map((day) => {
      const { enabled, times } = schedule[day] ?? {};
      return [day, { enabled: !!enabled, times: (times ?? []).flatMap((time) => time || []) }];
    }),
  ) as WeekSchedule;

/** Whether both republish at the same times. Times on days that are off don't count. */
export const isSameWeek = (one: WeekSchedule, other: WeekSchedule) =>
  WEEK_DAYS.every((day) => {
    const timesOf = ({ enabled, times }: WeekSchedule[typeof day]) =>
      enabled ? [...times].sort().join() : '';
    return timesOf(one[day]) === timesOf(other[day]);
  });
