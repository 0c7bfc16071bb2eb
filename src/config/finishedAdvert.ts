import type { Ad_ProductState, ProductType } from './schemaTypes';
import type { getCategories } from './utils/getCategories';

/** An advert that was just published, changed or paid for, as far as offering it further services needs to know. */
export type FinishedAdvert = {
  id?: string | null;
  autoRepublish?: { enabled?: boolean | null } | null;
  booster?: { enable?: boolean | null } | null;
  package?: { state?: Ad_ProductState | null } | null;
  subCategory?: Parameters<typeof getCategories>[0];
};

/** What can be bought for adverts of a subcategory. */
export type OfferedProduct = { type?: ProductType | null; available?: boolean | null };
