import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';

/** The calendar date on this phone, as "yyyy-MM-dd". */
export const dayText = (date: Date) => format(date, 'yyyy-MM-dd');

/** Asked for whenever a screen opens: phones keep an app running for days. */
export function statisticsDays() {
  const now = new Date();
  return {
    todayDate: dayText(now),
    yesterdayDate: dayText(subDays(now, 1)),
    sevenDaysAgoDate: dayText(subDays(now, 7)),
    monthAgoDate: dayText(subDays(now, 30)),
  };
}

/** The server's seconds since 1970, a number or a text of one; what is neither is 1970. */
export const unixSecondsToDate = (value: unknown) => new Date((Number(value) || 0) * 1000);

/** "09:00". The server sends the hours of a day as if its own clock were UTC's. */
export const utcClock = (date: Date) => date.toISOString().slice(11, 16);

const HOUR = 60 * 60 * 1000;

/**
 * The day that begins in Chișinău at about this moment, as "yyyy-MM-dd". Its clock is up to three hours ahead of
 * Greenwich's; one in America still shows the day before.
 */
export const dayInChisinau = (date: Date) => new Date(date.getTime() + 3 * HOUR).toISOString().slice(0, 10);
