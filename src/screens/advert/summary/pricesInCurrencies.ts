/*
 * Lists a price in its own currency and then in the others for which the rates give a ratio.
 * Currencies are matched by their display texts, not by their keys, so `currency` must be written
 * exactly as in unitsText.
 */
import { unitsText } from '@/config/features';
import { Rates_MainCurrency, Unit } from '@/config/schemaTypes';
import type { GetMainCurrenciesRatesQuery } from '@/graphql/generated';
import { numberFormat } from '@/i18n/i18n';

type Rates = NonNullable<GetMainCurrenciesRatesQuery['getMainCurrenciesRates']>['mainCurrenciesRates'];

export type PriceEntry = { price: string; currency: string };

const currencyTexts: { [currency in Rates_MainCurrency]?: string } = {
  [Rates_MainCurrency.RatesMainCurrencyEur]: unitsText[Unit.UnitEur],
  [Rates_MainCurrency.RatesMainCurrencyUsd]: unitsText[Unit.UnitUsd],
  [Rates_MainCurrency.RatesMainCurrencyMdl]: unitsText[Unit.UnitMdl],
};

/**
 * Missing keys and keys without a text give an empty text, which the filter on `target` drops.
 */
const textOfKey = (key?: Rates_MainCurrency | null) => (key && currencyTexts[key]) ?? '';

/** The price in its own currency, even without rates, and then in the other main currencies. */
export function pricesInCurrencies(price: number, currency: string, rates: Rates = []): PriceEntry[] {
  if (!currency) return [];

  // The conversions keep the order of this row's ratios. An unknown currency finds no row and
  // leaves only the own price.
  const ratios = rates?.find(({ key }) => textOfKey(key) === currency)?.ratios ?? [];
  const conversions = ratios.flatMap(({ key, value }) => {
    const target = textOfKey(key);
    // A missing or zero ratio is dropped, since it would show a price of 0. The own currency is
    // skipped because it is already listed first.
    return target && value && target !== currency
      ? [{ price: numberFormat(Math.round(price * value)), currency: target }]
      : [];
  });

  return [{ price: numberFormat(price), currency }, ...conversions];
}
