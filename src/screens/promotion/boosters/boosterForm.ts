import { isPackageActive } from '@/adverts/activePackage';
import { formatCents } from '@/config/utils/formatCents';
import type { BoosterEntry } from '@/paidServices/boosters';
import { toCents } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

/** In lei, until the server sends its own minimum. */
const BOOSTER_MIN_DAILY_LIMIT = 10;
export const BOOSTER_MAX_DAILY_LIMIT = 9999;

const CLICK_PRICE_STEP = 0.2;

/** In days. */
const BOOSTER_MIN_PERIOD = 7;
export const NO_LIMIT = 999;
export const boosterAuctionValues = [1, 3, 7, 14, 21, 30, 45, 60, NO_LIMIT];

/** Amounts in lei, the period in days. */
export type BoosterForm = { dailyLimit: number; clickPrice: number; period: number; republish: boolean };

export const limitsOf = (entry?: BoosterEntry) => ({
  minDailyLimit: formatCents(entry?.minDailyLimit) || BOOSTER_MIN_DAILY_LIMIT,
  minClickPrice: formatCents(entry?.minClickPrice),
  maxClickPrice: formatCents(entry?.maxClickPrice),
});

export type BoosterLimits = ReturnType<typeof limitsOf>;

const clampClickPrice = (clickPrice: number, { minClickPrice, maxClickPrice }: BoosterLimits) =>
  Math.max(minClickPrice, Math.min(maxClickPrice, clickPrice));

type BoosterPrices = Pick<BoosterForm, 'dailyLimit' | 'clickPrice'>;

/** The chosen prices, adjusted to new limits. */
export const withinLimits = ({ dailyLimit, clickPrice }: BoosterPrices, limits: BoosterLimits) => ({
  dailyLimit: Math.max(limits.minDailyLimit, dailyLimit),
  clickPrice: clampClickPrice(clickPrice, limits),
});

/** The form for a running or new booster. A click price outside the current limits is adjusted. */
export function formOf(entry?: BoosterEntry): BoosterForm {
  const limits = limitsOf(entry);
  const { clickPrice, dailyLimit, period, republish } = entry?.booster ?? {};
  return {
    dailyLimit: formatCents(dailyLimit) || limits.minDailyLimit,
    clickPrice: clampClickPrice(formatCents(clickPrice), limits),
    period: period || BOOSTER_MIN_PERIOD,
    republish: !!republish,
  };
}

const differs = (form: BoosterForm, booster: NonNullable<BoosterEntry>['booster']) =>
  form.period !== Number(booster?.period) ||
  form.clickPrice !== formatCents(booster?.clickPrice) ||
  form.dailyLimit !== formatCents(booster?.dailyLimit) ||
  form.republish !== booster?.republish;

/** Whether saving would change any advert: some may have other settings than the first one, or no booster. */
export const hasChanges = (form: BoosterForm, entries: readonly BoosterEntry[], ads: PaidAdvert[]) =>
  entries.some((entry) => entry && differs(form, entry.booster)) ||
  ads.some((ad) => !ad.booster?.enable && !ad.package?.booster?.enable);

/** Limits a typed budget to what the field can show. */
export function readBudget(typed = 0) {
  return {
    dailyLimit: Math.min(typed, BOOSTER_MAX_DAILY_LIMIT),
    isWrong: typed === 0 || typed > BOOSTER_MAX_DAILY_LIMIT,
  };
}

export const isBudgetEnough = ({ dailyLimit, clickPrice }: BoosterForm, { minDailyLimit }: BoosterLimits) =>
  dailyLimit >= minDailyLimit && dailyLimit <= BOOSTER_MAX_DAILY_LIMIT && dailyLimit >= clickPrice;

export const stepClickPrice = (price: number, direction: 1 | -1) =>
  Number((price + direction * CLICK_PRICE_STEP).toFixed(1));

/** The labels under the chart of click prices: minimum, middle and maximum. */
export const legendOf = ({ minClickPrice: min, maxClickPrice: max }: BoosterLimits) => [
  min,
  (toCents(min) + toCents(max)) / 200,
  max,
];

/** The count that selects the plural form after a click price: its first decimal, if it has one. */
export const countOfClickPrice = (price: number) =>
  price % 1 ? Number(((price % 1) * 10).toPrecision(1)) : price;

/** Leaves out adverts whose package includes the booster: it can't be stopped or changed separately. */
export const findStoppable = (ads: PaidAdvert[]) =>
  ads.filter((ad) => !ad.package?.booster?.enable).flatMap(({ id }) => id ?? []);

export const findBoosted = (ads: PaidAdvert[]) => findStoppable(ads.filter((ad) => ad.booster?.enable));

export const hasPackageBooster = ([ad]: PaidAdvert[]) =>
  isPackageActive(ad?.package) && !!ad?.package?.booster?.enable;
