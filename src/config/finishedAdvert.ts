import type { Ad_ProductState, ProductType } from './schemaTypes';
import type { getCategories } from './utils/getCategories';

/** An advert that was just published, changed or paid for, with what is needed to offer further services for it. */
export type FinishedAdvert = {
  id?: string | null;
  autoRepublish?: { enabled?: boolean | null } | null;
  booster?: { enable?: boolean | null } | null;
  package?: { state?: Ad_ProductState | null } | null;
  /** Only some screens pass the products. */
  subCategory?: (Parameters<typeof getCategories>[0] & { products?: OfferedProducts }) | null;
};

type OfferedProduct = { type?: ProductType | null; available?: boolean | null };

/** The products that can be bought for adverts of a subcategory. */
export type OfferedProducts = (OfferedProduct | null)[] | null;
