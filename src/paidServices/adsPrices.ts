/*
 * Asks the gateway what one service costs for one or several adverts and returns the prices as a
 * record keyed by advert id. `fetchAdsPrices` chooses the query by the number of ids and passes
 * the products of either answer to `toAdsPrices`, which converts cents to lei. Both queries bypass
 * the cache.
 */
import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import type { Ad_MultiProductInfoType, Ad_ProductInfoType } from '@/config/schemaTypes';
import { formatCents } from '@/config/utils/formatCents';
import {
  MultiProductsInfoDocument,
  type MultiProductsInfoQuery,
  ProductInfoDocument,
  type ProductInfoQuery,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';

/** The price of one service for each advert, in lei. */
export type AdsPrices = Record<string, { price: number; available: boolean } | undefined>;

type Product = { adId?: string | null; price?: number | null; available?: boolean | null } | null;

/** Leaves out products without a price: they would be sent as if they were free. */
export function toAdsPrices(products: readonly Product[]): AdsPrices {
  // With products `{ adId: '7', price: 1250 }` and `{ adId: '8', price: null }` the result is `{
  // '7': { price: 12.5, available: false } }`. A price of 0 is kept, as only null and undefined
  // are left out.
  const prices: AdsPrices = {};
  for (const product of products)
    if (product?.price != null)
      prices[product.adId ?? ''] = { price: formatCents(product.price), available: !!product.available };
  return prices;
}

/** The current prices on the server. */
export async function fetchAdsPrices(
  client: ApolloClient<object>,
  adIds: string[],
  productType: Ad_ProductInfoType | Ad_MultiProductInfoType,
) {
  const ask = async () => {
    if (adIds.length > 1) {
      const { data } = await client.query<MultiProductsInfoQuery>(
        onGateway({
          query: MultiProductsInfoDocument,
          variables: { input: { adIds, productType } },
          fetchPolicy: 'no-cache' as const,
        }),
      );
      return data.multiProductInfo?.product;
    }
    const { data } = await client.query<ProductInfoQuery>(
      onGateway({
        query: ProductInfoDocument,
        variables: { input: { adId: adIds[0], productType } },
        fetchPolicy: 'no-cache' as const,
      }),
    );
    return data.productInfo?.product;
  };

  const products = await ask();
  // Only a missing list is a failure. An empty one gives an empty record, so looking up an advert
  // there yields undefined.
  if (!products) throw emptyAnswerError();
  return toAdsPrices(products);
}
