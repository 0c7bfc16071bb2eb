import type { Ad_ProductState, ProductType } from './schemaTypes';
import type { getCategories } from './utils/getCategories';

/** An advert that was just published, changed or paid for, as far as offering it further services needs to know. */
export type FinishedAdvert = {
  id?: string | null;
  autoRepublish?: { enabled?: boolean | null } | null;
  booster?: { enable?: boolean | null } | null;
  package?: { state?: Ad_ProductState | null } | null;
  /** Only some ways lead here with the products. */
  subCategory?: (Parameters<typeof getCategories>[0] & { products?: OfferedProducts }) | null;
};

type OfferedProduct = { type?: ProductType | null; available?: boolean | null };

/** What can be bought for adverts of a subcategory. */
export type OfferedProducts = (OfferedProduct | null)[] | null;
