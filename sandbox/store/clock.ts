import type { Seconds } from './types.ts';

export const hour = 3600;
export const day = 24 * hour;

/** Whole seconds since 1970. */
export const now = () => Math.floor(Date.now() / 1000);

const offsetFormat = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Chisinau',
  timeZoneName: 'longOffset',
});
/** Cached by the hour since 1970: the formatter is slow, and statistics need thousands of hours. */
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

/** The local time in Chișinău, written as the seconds at which UTC has the same date and time. */
export const clockTime = (moment: Seconds) => moment + chisinauOffset(moment);

/**
 * The reverse of `clockTime`. For an hour that the clocks repeat in autumn, this is the first one; for the hour that they
 * skip in spring, the moment of the change.
 */
export function momentOf(clock: Seconds) {
  const inSummer = clock - 3 * hour;
  return clockTime(inSummer) === clock ? inSummer : clock - 2 * hour;
}
