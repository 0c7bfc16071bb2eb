import type { TFunction } from 'i18next';
import { formatCents } from '@/config/utils/formatCents';

// Calculate in whole cents and convert to lei only to show the result: in floating point 1.1 + 2.2 is more than 3.3,
// and a wallet with 3.30 lei would lack "0 lei".

type Cents = number | null | undefined;

export const toCents = (lei: number) => Math.round(lei * 100);

/** The sum of prices in cents, in lei. */
export const sumOf = (prices: Cents[]) =>
  formatCents(prices.reduce<number>((sum, price) => sum + (price ?? 0), 0));

/** A price in cents times a count, in lei. */
export const timesPrice = (price: Cents, times: number) => formatCents((price ?? 0) * times);

/** The same for a price in lei. */
export const timesLei = (price: number, times: number) => (toCents(price) * times) / 100;

/** The sum of amounts in lei. */
export const sumOfLei = (amounts: number[]) => sumOf(amounts.map(toCents));

/** The missing amount in lei, or 0 if the balance is enough. */
export const shortageOf = (total: number, cash: number) => Math.max(0, toCents(total) - toCents(cash)) / 100;

type CountedLei = 'mdl_interval' | 'mdl_per_day_interval' | 'mdl_per_week_interval';

/** An amount in lei with its word, "12.5 lei". */
export const leiText = (t: TFunction, amount: number, word: CountedLei = 'mdl_interval') =>
  `${amount} ${t(word, { count: amount, postProcess: 'interval' })}`;
