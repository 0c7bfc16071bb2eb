import { WEEK_DAYS, type WeekDaysEnum } from '@/config/adverts';
import { sessionVar } from './scopedVars';

export type DaySchedule = {
  enabled: boolean;
  /** "HH:mm" */
  times: string[];
  /** Present once an interval was chosen. */
  interval?: number;
};

export type WeekSchedule = Record<WeekDaysEnum, DaySchedule>;

export const defaultBusinessSettings = Object.fromEntries(
  WEEK_DAYS.map((day) => [day, { enabled: true, times: ['08:00', '11:00', '14:00', '17:00', '20:00'] }]),
) as WeekSchedule;

/** The weekly schedule being edited. */
export const setBusinessAutorepubSettings = sessionVar(defaultBusinessSettings);

/** Nothing writes it yet. */
export const setSimpleAutorepubSettings = sessionVar<{ weekDays: string[]; times: string[] }>({
  weekDays: [],
  times: ['08:00'],
});
