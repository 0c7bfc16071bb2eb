/*
 * Gives cards a function that writes an amount with its currency, as "1 500 €". It is rebuilt only
 * when the translations change.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { numberFormat } from '@/i18n/i18n';

export type PriceFormat = (amount: unknown, currency?: string | null) => string;

const signs: Record<string, string> = { eur: '€', usd: '$', mdl: 'MDL' };

/** Prices as cards of the REST interface write them. */
export function usePriceFormat(): [formatPrice: PriceFormat] {
  const { t } = useTranslation();

  return useMemo(() => {
    // The word for "MDL" is picked by the last digit: 21 counts as 1 and reads "21 leu".
    const currencyName = (amount: number, currency?: string | null) =>
      currency === 'MDL'
        ? t('mdl_interval', { count: amount % 10, postProcess: 'interval' })
        : signs[currency ?? ''];

    const formatPrice: PriceFormat = (value, currency) => {
      // Numeric text is accepted; objects and absent values become 0 and give an empty text.
      const amount = typeof value === 'number' || typeof value === 'string' ? Number(value) : 0;
      if (amount === -1) return t('negotiable');
      if (!amount) return '';
      const name = currencyName(amount, currency);
      return name ? `${numberFormat(amount)} ${name}` : t('negotiable');
    };
    return [formatPrice];
  }, [t]);
}
