import type { TFunction } from 'i18next';
import { isPackageActive } from '@/adverts/activePackage';
import { STATUSES_ALLOWED_FOR_REPUBLICATION, WEEK_DAYS } from '@/config/adverts';
import { Ad_State } from '@/config/schemaTypes';
import type { AdsPrices } from '@/paidServices/adsPrices';
import { sumOfLei, timesLei } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import type { WeekSchedule } from '@/state/autoRepublication';

/** A week with the same times on each of these days. */
export const simpleWeek = ({ weekDays, times }: { weekDays: string[]; times: string[] }) =>
  Object.fromEntries(
    WEEK_DAYS.map((day) => [day, { enabled: weekDays.includes(day), times }]),
  ) as WeekSchedule;

const enabledDays = (week: WeekSchedule) =>
  WEEK_DAYS.map((day) => week[day]).filter(({ enabled }) => enabled);

export const countDays = (week: WeekSchedule) => enabledDays(week).length;

export const countPublications = (week: WeekSchedule) =>
  enabledDays(week).reduce((count, { times }) => count + times.length, 0);

type Priced = { adId?: string | null; adsPrices: AdsPrices };

/** The price of one republication in lei, or 0 if the advert can't have it. */
export function getCurrentAdsPrice({ adId, adsPrices }: Priced) {
  const { price = 0, available = false } = adsPrices[adId ?? ''] ?? {};
  return available ? price : 0;
}

const getCurrentAdsAvailable = ({ adId, adsPrices }: Priced) => adsPrices[adId ?? '']?.available ?? true;

/** If several adverts are selected, those with a package are left out: their package republishes them. */
const getIsAllowedAutoRepublicationAd = (advert: PaidAdvert, isSeveral: boolean, adsPrices: AdsPrices) =>
  !!advert.state &&
  STATUSES_ALLOWED_FOR_REPUBLICATION.includes(advert.state) &&
  getCurrentAdsAvailable({ adId: advert.id, adsPrices }) &&
  !(isSeveral && isPackageActive(advert.package));

/** What the advert's card on the confirmation shows. */
export function cardOf(advert: PaidAdvert, isSeveral: boolean, adsPrices: AdsPrices) {
  const price = getCurrentAdsPrice({ adId: advert.id, adsPrices });
  const whyNot = advert.state === Ad_State.AdStateDraft ? 'not_completed' : 'not_active';
  return {
    price,
    isAvailable: price > 0 && getIsAllowedAutoRepublicationAd(advert, isSeveral, adsPrices),
    blockedText: price > 0 ? whyNot : 'autorepublication_disabled_for_category',
    isLeftToPackage: isSeveral && isPackageActive(advert.package),
  } as const;
}

/** The price of that many republications for each advert, in lei. */
export const costOf = (ads: PaidAdvert[], publications: number, adsPrices: AdsPrices) =>
  sumOfLei(
    ads
      .filter((advert) => getIsAllowedAutoRepublicationAd(advert, ads.length !== 1, adsPrices))
      .map(({ id }) => timesLei(getCurrentAdsPrice({ adId: id, adsPrices }), publications)),
  );

const hours = (step: number) =>
  Array.from({ length: 14 / step + 1 }, (_, i) => `${8 + i * step}:00`.padStart(5, '0'));

/** Times of a day by the interval in minutes. */
const INTERVALS: Record<number, string[]> = {
  360: hours(6),
  180: hours(3),
  120: hours(2),
  60: hours(1),
  30: hours(1).flatMap((time) => [time, time.replace(':00', ':30')]),
};

/** The interval of times that were chosen one by one. */
export const MANUAL = 0;

export const getIntervalOptions = (t: TFunction) => [
  { value: MANUAL, times: [] as string[], text: t('manual_settings') },
  ...[360, 180, 120, 60, 30].map((value) => {
    const times = INTERVALS[value] ?? [];
    return { value, times, text: t('times_on_day', { count: times.length, postProcess: 'interval' }) };
  }),
];
