import type { TFunction } from 'i18next';
import { formatCents } from '@/config/utils/formatCents';

// Lei are only for showing: sums, products and differences are formed in whole cents and divided once, or a wallet with
// 3.30 lacks "0 lei" for 1.1 + 2.2. What comes out compares exactly with what the servers say.

type Cents = number | null | undefined;

export const toCents = (lei: number) => Math.round(lei * 100);

/** Prices in cents as one sum in lei. */
export const sumOf = (prices: Cents[]) =>
  formatCents(prices.reduce<number>((sum, price) => sum + (price ?? 0), 0));

/** A price in cents, paid several times, in lei. */
export const timesPrice = (price: Cents, times: number) => formatCents((price ?? 0) * times);

/** The same for a price that is in lei already. */
export const timesLei = (price: number, times: number) => (toCents(price) * times) / 100;

/** Amounts in lei as one sum in lei. */
export const sumOfLei = (amounts: number[]) => sumOf(amounts.map(toCents));

/** What a wallet lacks, all in lei; 0 when the money is enough. */
export const shortageOf = (total: number, cash: number) => Math.max(0, toCents(total) - toCents(cash)) / 100;

type CountedLei = 'mdl_interval' | 'mdl_per_day_interval' | 'mdl_per_week_interval';

/** An amount in lei with its word, "12.5 lei". */
export const leiText = (t: TFunction, amount: number, word: CountedLei = 'mdl_interval') =>
  `${amount} ${t(word, { count: amount, postProcess: 'interval' })}`;
