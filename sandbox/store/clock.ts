import type { Seconds } from './types.ts';

export const hour = 3600;
export const day = 24 * hour;

/** Whole seconds since 1970. */
export const now = () => Math.floor(Date.now() / 1000);

const offsetFormat = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Chisinau',
  timeZoneName: 'longOffset',
});
/** By the hour since 1970: asking the calendar is slow, and statistics ask for thousands of hours. */
const offsets = new Map<number, Seconds>();

const chisinauOffset = (moment: Seconds) => {
  const since1970 = Math.floor(moment / hour);
  const known = offsets.get(since1970);
  if (known !== undefined) return known;
  const [, hours] = offsetFormat.format(moment * 1000).match(/GMT\+(\d+)/)!;
  const offset = Number(hours) * hour;
  offsets.set(since1970, offset);
  return offset;
};

/** What Chișinău's clocks show, as the seconds at which a clock in Greenwich shows it. */
export const clockTime = (moment: Seconds) => moment + chisinauOffset(moment);

/** When they show it: the first time if they are put back, and the moment of the change if they skip it. */
export function momentOf(clock: Seconds) {
  const inSummer = clock - 3 * hour;
  return clockTime(inSummer) === clock ? inSummer : clock - 2 * hour;
}
