import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';

/** The calendar date on this phone, as "yyyy-MM-dd". Read it with `parseISO`: `new Date` would take it for UTC. */
export const dayText = (date: Date) => format(date, 'yyyy-MM-dd');

/** Call it whenever a screen opens, since the app may stay open for days. */
export function statisticsDays() {
  const now = new Date();
  return {
    todayDate: dayText(now),
    yesterdayDate: dayText(subDays(now, 1)),
    sevenDaysAgoDate: dayText(subDays(now, 7)),
    monthAgoDate: dayText(subDays(now, 30)),
  };
}

/** The server sends Unix seconds, as a number or a string. Anything else becomes the start of 1970. */
export const unixSecondsToDate = (value: unknown) => new Date((Number(value) || 0) * 1000);

/** "09:00". The server sends the local hours of a day as if they were UTC. */
export const utcClock = (date: Date) => date.toISOString().slice(11, 16);

const HOUR = 60 * 60 * 1000;

/**
 * The day whose start in Chișinău the server sent, as "yyyy-MM-dd". Chișinău is two or three hours ahead of UTC. The
 * phone's own time zone could give the day before.
 */
export const dayInChisinau = (date: Date) => new Date(date.getTime() + 3 * HOUR).toISOString().slice(0, 10);
