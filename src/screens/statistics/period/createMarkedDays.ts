import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { parseISO } from 'date-fns/parseISO';
import type { DefaultTheme } from 'styled-components/native';
import { dayText } from '../dates';

/** Days as "yyyy-MM-dd", both included. */
export type Period = { startDate: string; endDate: string };

export type DayMark = {
  startingDay: boolean;
  endingDay: boolean;
  /** The colour of the band between the first and the last day. */
  color?: string;
  textColor?: string;
};

/** Marks by day, in chronological order. */
export type MarkedDays = Record<string, DayMark>;

/** Marks all days of a period, whose ends may be in either order. */
export function createMarkedDays({
  startDate,
  endDate,
  theme: { colors },
}: Period & { theme: DefaultTheme }): MarkedDays {
  const [first, last] = [startDate, endDate].sort() as [string, string];
  const days = eachDayOfInterval({ start: parseISO(first), end: parseISO(last) }).map(dayText);

  return Object.fromEntries(
    days.map((day) => {
      const startingDay = day === first;
      const endingDay = day === last;
      const mark: DayMark = {
        startingDay,
        endingDay,
        color: first === last ? undefined : colors.blue3,
        textColor: startingDay || endingDay ? colors.labelColorWhite : colors.blue,
      };
      return [day, mark];
    }),
  );
}

/** The period from the first to the last marked day. */
export const periodOf = (days: MarkedDays): Period => {
  const keys = Object.keys(days);
  return { startDate: keys[0]!, endDate: keys.at(-1)! };
};
