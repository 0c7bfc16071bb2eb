import { PriceMode } from '@/config/schemaTypes';
import { i18n, numberFormat } from '@/i18n/i18n';

/** The price characteristic of an advert: a record, or -1 for a price to be agreed on. */
// biome-ignore lint/suspicious/noExplicitAny: the gateway types a characteristic's value as any JSON
export type PriceFeature = { value?: any } | null;

export function getAdPrice({ price }: { price?: PriceFeature }) {
  const { value: amount, unit, mode, measurement } = price?.value ?? {};
  if (!(amount > 0)) return undefined;

  const text = `${numberFormat(amount)} ${i18n.t(unit ?? '')}`;
  return mode === PriceMode.PmFrom ? `${i18n.t('from')} ${text} / ${i18n.t(measurement ?? '')}` : text;
}
