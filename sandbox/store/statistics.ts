import { hash } from '../seed/random.ts';
import { clockTime, day, hour, momentOf, now } from './clock.ts';
import type { Advert, Seconds, State } from './types.ts';

/** How popular each hour of the day is. */
const dayCurve = [1, 0, 0, 0, 0, 1, 2, 4, 6, 7, 8, 8, 9, 8, 8, 9, 10, 11, 13, 14, 14, 11, 7, 3];

const hoursBetween = (from: Seconds, to: Seconds) => {
  const first = Math.ceil(from / hour) * hour;
  return Array.from({ length: Math.max(0, Math.ceil((to - first) / hour)) }, (_, i) => first + i * hour);
};

/** Invented views of an advert in one hour: always the same, so that all sums agree. */
const seededViews = (advert: Advert, start: Seconds) => {
  const interest = 0.1 + hash(advert.id) * 0.7;
  return Math.floor(hash(`${advert.id}${start}`) * dayCurve[(clockTime(start) % day) / hour]! * interest);
};

const isWithin = (from: Seconds, to: Seconds) => (date: Seconds) => date >= from && date < to;

export const viewsBetween = (state: State, advert: Advert, from: Seconds, to: Seconds) =>
  hoursBetween(Math.max(from, advert.posted), Math.min(to, now())).reduce(
    (sum, start) => sum + seededViews(advert, start),
    (state.views[advert.id] ?? []).filter(isWithin(from, to)).length,
  );

export const startOfDay = (date: Seconds) => {
  const clock = clockTime(date);
  return momentOf(clock - (clock % day));
};

export const advertViews = (state: State, advert: Advert) => ({
  adId: advert.id,
  today: viewsBetween(state, advert, startOfDay(now()), now() + 1),
  sinceRepublish: viewsBetween(state, advert, advert.reseted, now() + 1),
  total: viewsBetween(state, advert, 0, now() + 1),
});

/** Impressions and clicks that the advert's booster has brought, and their price in cents. */
export function boosterResults(state: State, advert: Advert, from: Seconds, to: Seconds) {
  const { booster } = advert;
  if (!booster) return { impressions: 0, clicks: 0, price: 0 };
  const start = Math.max(from, booster.startedAt);
  const end = Math.min(to, booster.stoppedAt ?? now() + 1);
  const within = isWithin(start, end);
  const seeded = hoursBetween(start, end).map((at) => seededViews(advert, at));
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  const clicks =
    sum(seeded.map((views) => Math.floor(views / 3))) +
    state.promotion.clicks.filter((click) => click.advertId === advert.id && within(click.date)).length;
  const impressions =
    sum(seeded) * 9 +
    state.promotion.impressions.filter((shown) => shown.advertIds.includes(advert.id) && within(shown.date))
      .length;
  return { impressions, clicks, price: clicks * booster.clickPrice };
}

export type Interval = 'HOUR' | 'DAY';

/** `date` is the local time at the start, see `clockTime`. */
type Bucket = { date: Seconds; from: Seconds; to: Seconds };

/** Divides the period from the first to the last day into hours or days of Chișinău's time, up to now. */
export function intervals(firstDay: string, lastDay: string, interval: Interval): Bucket[] {
  const step = interval === 'HOUR' ? hour : day;
  const start = Date.parse(firstDay) / 1000;
  const end = Math.min(Date.parse(lastDay) / 1000 + day, clockTime(now()) + 1);
  return Array.from({ length: Math.max(0, Math.ceil((end - start) / step)) || 0 }, (_, i) => {
    const date = start + i * step;
    return { date, from: momentOf(date), to: momentOf(date + step) };
  });
}
