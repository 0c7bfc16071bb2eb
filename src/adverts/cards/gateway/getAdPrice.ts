import { PriceMode } from '@/config/schemaTypes';
import { readPrice } from '@/graphql/featureValues';
import { i18n, numberFormat } from '@/i18n/i18n';
import { textOf } from '@/i18n/textOf';

/** The price characteristic of an advert: a record, or -1 for a price to be agreed on. */
export type PriceFeature = { value?: unknown } | null;

export function getAdPrice({ price }: { price?: PriceFeature }) {
  const { value: amount, unit, mode, measurement } = readPrice(price?.value);
  if (!amount || amount < 0) return undefined;

  const text = `${numberFormat(amount)} ${textOf(i18n.t, unit ?? '')}`;
  return mode === PriceMode.PmFrom
    ? `${i18n.t('from')} ${text} / ${textOf(i18n.t, measurement ?? '')}`
    : text;
}
