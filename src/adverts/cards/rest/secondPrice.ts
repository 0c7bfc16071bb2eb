import type { TFunction } from 'i18next';
import { FEATURES } from '@/config/adverts';
import { numberFormat } from '@/i18n/i18n';
import type { ListItem } from './listItem';
import type { PriceFormat } from './usePriceFormat';

/** First payment, mileage or price per area of an advert that isn't one's own; nothing when it has none. */
export function secondPriceText(item: ListItem, t: TFunction, formatPrice: PriceFormat): string {
  const { state, firstPayment, currency, perMeter } = item;
  if (state) return '';

  const payment = typeof firstPayment === 'object' ? firstPayment : { value: firstPayment };
  if (payment?.value) return `${t('first_payment')} ${formatPrice(payment.value, payment.unit || currency)}`;

  const mileage = item.features?.[FEATURES.CARS_MILEAGE] ?? item.mileage;
  if (mileage?.value) return `${numberFormat(mileage.value)} ${mileage.unit ?? ''}`;
  if (perMeter?.value)
    return `${numberFormat(perMeter.value)} ${perMeter.price_unit ?? ''}/${perMeter.area_unit ?? ''}`;
  return '';
}
