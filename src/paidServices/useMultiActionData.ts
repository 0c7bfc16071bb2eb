import { useMemo, useState } from 'react';
import { emptyAnswerError } from '@/api/failures';
import { Ad_MultiProductInfoType, type Ad_ProductInfoType, Ad_State } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { toAdsPrices } from './adsPrices';
import { sumOf } from './money';
import { useGetCachedData } from './useGetCachedData';
import { useGetWalletBalance } from './useGetWalletBalance';

type Options = {
  /** The adverts of the flow: `useFlowAdverts`. */
  adsIds: string[];
  productType?: Ad_MultiProductInfoType;
  skip?: { balance?: boolean; prices?: boolean };
};

/** The data of a paid screen: its adverts, the price of one service for each of them, and the balance. */
export function useMultiActionData({
  adsIds,
  productType = Ad_MultiProductInfoType.AdProductInfoTypeRepublish,
  skip = {},
}: Options) {
  const [openedWith] = useState(adsIds);
  const isSeveral = openedWith.length > 1;
  const balance = useGetWalletBalance({ skip: skip.balance });
  const adverts = useGetCachedData({ ids: adsIds });
  // the cache identifies a price by advert and title, so it would merge two services of the same name
  const fetchPolicy = 'no-cache';
  const several = api.ad_product_info.GetMultiProductsInfo({
    variables: { input: { adIds: openedWith, productType } },
    fetchPolicy,
    skip: skip.prices || !isSeveral,
  });
  const single = api.ad_product_info.GetProductInfo({
    // both enums have the same values for services that several adverts can have
    variables: { input: { adId: openedWith[0], productType: productType as string as Ad_ProductInfoType } },
    fetchPolicy,
    skip: skip.prices || openedWith.length !== 1,
  });
  const info = isSeveral ? several : single;
  const answered = several.data?.multiProductInfo?.product ?? single.data?.productInfo?.product;
  // without prices nothing may be paid
  const isUnanswered = !answered && !info.loading && !skip.prices && openedWith.length > 0;

  const ads = adverts.cachedItems;
  const products = useMemo(
    () =>
      (answered ?? []).flatMap((product) =>
        // a product without a price would be sent as if it were free
        product?.price != null && ads.some(({ id }) => id === product.adId) ? product : [],
      ),
    [answered, ads],
  );
  const adsPrices = useMemo(() => toAdsPrices(products), [products]);

  const refreshAdverts = async () => {
    const existing = (await adverts.refresh()).filter(({ state }) => state !== Ad_State.AdStateRemoved);
    const adIds = existing.map(({ id }) => id);
    if (skip.prices || !adIds.length) return adIds;
    // without deleted adverts, since the server refuses the prices of all if one is deleted
    await (isSeveral ? several.refetch({ input: { adIds, productType } }) : single.refetch());
    return adIds;
  };

  return {
    ads,
    cash: balance.cash,
    products,
    adsPrices,
    /** The sum of all prices, also of what isn't available. */
    totalCount: sumOf(products.map(({ price }) => price)),
    loading: balance.loading || adverts.loading || info.loading,
    error: balance.error ?? adverts.error ?? (isUnanswered ? (info.error ?? emptyAnswerError()) : undefined),
    /** Reloads everything that is shown, and resolves to the ids of the existing adverts. Rejects if any part fails. */
    refresh: async () => {
      const [adIds] = await Promise.all([refreshAdverts(), !skip.balance && balance.refetch()]);
      return adIds;
    },
    refetch: () =>
      Promise.all([
        !skip.balance && balance.refetch(),
        adverts.error && adverts.refetch(),
        !skip.prices && info.refetch(),
      ]),
  };
}
