/*
 * Checks the order, rounding and gaps of the converted prices against a small table of rates. The
 * own price must come first, even if the rates or the currency are unknown.
 */
import { Rates_MainCurrency as Key } from '@/config/schemaTypes';
import { pricesInCurrencies } from './pricesInCurrencies';

const { RatesMainCurrencyMdl: MDL, RatesMainCurrencyEur: EUR, RatesMainCurrencyUsd: USD } = Key;

const ratios = (...entries: [Key | null, number][]) => entries.map(([key, value]) => ({ key, value }));

/**
 * 900 MDL times 0.055 is 49.5, shown as 50 $. Null and unspecified keys, and the zero ratio from
 * USD to EUR, must give no entry.
 */
const rates = [
  { key: EUR, ratios: ratios([EUR, 1], [USD, 1.1], [MDL, 20]) },
  // a currency's ratios may lack the currency itself, and have any order
  { key: MDL, ratios: ratios([EUR, 0.05], [USD, 0.055], [null, 3], [Key.RatesMainCurrencyUnspecified, 7]) },
  { key: USD, ratios: ratios([EUR, 0], [MDL, 18]) },
];

test.each<[price: number, currency: string, known: typeof rates | undefined, shown: string[]]>([
  [900, 'MDL', rates, ['900 MDL', '45 €', '50 $']],
  [10_000, '€', rates, ['10\u00a0000 €', '11\u00a0000 $', '200\u00a0000 MDL']],
  [5, '$', rates, ['5 $', '90 MDL']],
  [900, 'MDL', undefined, ['900 MDL']],
  [900, 'kg', rates, ['900 kg']],
  [900, '', rates, []],
])('%d %s', (price, currency, known, shown) => {
  expect(
    pricesInCurrencies(price, currency, known).map((entry) => `${entry.price} ${entry.currency}`),
  ).toEqual(shown);
});
