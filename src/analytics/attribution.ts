/*
 * Sends sign-in, sign-up and favourites events to the attribution service under their `af_` names.
 */
import { attribution } from '@/platform/attribution';
import { DEFAULT_CURRENCY_MARKET } from './analytics';

type WishlistItem = {
  id: string | number;
  currency?: string | null;
  price?: number | null;
  /** The subcategory's id. */
  type?: string | number | null;
};

export const AppsFlyerLogEvent = {
  login: (method: string) => attribution.logEvent('af_login', { af_login_type: method }),
  signUp: () => attribution.logEvent('af_complete_registration', {}),
  // A null, missing or empty currency is reported as MDL, while a missing price is passed on as it
  // is.
  addToWishlist: ({ id, currency, price, type }: WishlistItem) =>
    attribution.logEvent('af_add_to_favorites', {
      af_content_id: id,
      af_currency: currency || DEFAULT_CURRENCY_MARKET,
      af_price: price,
      af_content_type: type,
      af_quantity: 1,
    }),
};
