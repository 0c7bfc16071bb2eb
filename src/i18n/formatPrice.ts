import { numberFormat } from './i18n';

type Price = {
  price: number | string;
  /** "eur", "usd" or "mdl"; anything else means a price by agreement. */
  currency: string;
  t: (key: 'lei' | 'negotiable') => string;
};

export function formatPrice({ price, currency, t }: Price) {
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
