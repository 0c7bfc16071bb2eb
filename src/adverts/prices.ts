import type { TFunction } from 'i18next';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { FEATURES } from '@/config/adverts';
import { PriceMode } from '@/config/schemaTypes';
import { readNumber, readPrice } from '@/graphql/featureValues';
import { i18n, numberFormat } from '@/i18n/i18n';
import { textOf } from '@/i18n/textOf';
import type { ListItem } from './cards/rest/listItem';

// Each server has its own price format, and screens have different texts for a negotiable price.

/** The price characteristic of an advert: a record, or -1 for a negotiable price. */
export type PriceFeature = { value?: unknown } | null;

/** The price on a gateway advert's card; undefined if it is negotiable. */
export function getAdPrice({ price }: { price?: PriceFeature }) {
  const { value: amount, unit, mode, measurement } = readPrice(price?.value);
  if (!amount || amount < 0) return undefined;

  const text = `${numberFormat(amount)} ${textOf(i18n.t, unit ?? '')}`;
  if (mode !== PriceMode.PmFrom) return text;
  const forEach = measurement ? ` / ${textOf(i18n.t, measurement)}` : '';
  return `${i18n.t('from')} ${text}${forEach}`;
}

type Price = {
  price: number | string;
  /** "eur", "usd" or "mdl"; anything else means that the price is negotiable. */
  currency: string;
  t: (key: 'lei' | 'negotiable') => string;
};

/** A price outside of cards. */
export function formatPrice({ price, currency, t }: Price) {
  if (readNumber(price) === undefined) return t('negotiable');
  switch (currency) {
    case 'eur':
      return `${numberFormat(price)} €`;
    case 'usd':
      return `${numberFormat(price)} $`;
    case 'mdl':
      // the text begins with its own blank
      return numberFormat(price) + t('lei');
    default:
      return t('negotiable');
  }
}

export type PriceFormat = (amount: unknown, currency?: string | null) => string;

const signs: Record<string, string> = { eur: '€', usd: '$', mdl: 'MDL' };

/** Prices as cards of the REST interface write them. */
export function usePriceFormat(): [format: PriceFormat] {
  const { t } = useTranslation();

  return useMemo(() => {
    const currencyName = (amount: number, currency?: string | null) =>
      currency === 'MDL'
        ? t('mdl_interval', { count: amount, postProcess: 'interval' })
        : signs[currency ?? ''];

    const format: PriceFormat = (value, currency) => {
      const amount = readNumber(value);
      if (amount === -1) return t('negotiable');
      if (!amount) return '';
      const name = currencyName(amount, currency);
      return name ? `${numberFormat(amount)} ${name}` : t('negotiable');
    };
    return [format];
  }, [t]);
}

type SecondPrice = { start: string; end: string };

/** First payment, mileage or price per area, shown on other sellers' REST adverts. */
export function findSecondPrice(item: ListItem, t: TFunction, format: PriceFormat): SecondPrice | undefined {
  const { state, firstPayment, currency, perMeter } = item;
  if (state) return undefined;

  const payment = typeof firstPayment === 'object' ? firstPayment : { value: firstPayment };
  if (payment?.value)
    return { start: t('first_payment'), end: format(payment.value, payment.unit || currency) };

  const mileage = item.features?.[FEATURES.CARS_MILEAGE] ?? item.mileage;
  const distance = readNumber(mileage?.value);
  if (distance) return { start: '', end: `${numberFormat(distance)} ${mileage?.unit ?? ''}` };
  if (!perMeter?.value) return undefined;
  const { value, price_unit: currencySign, area_unit: area } = perMeter;
  return { start: '', end: `${numberFormat(value)} ${currencySign ?? ''}/${area ?? ''}` };
}
