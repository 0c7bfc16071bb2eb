import { equal } from '@wry/equality';
import { useState } from 'react';
import type { Ad_ProductType } from '@/config/schemaTypes';
import type { FlowParams } from '@/config/screenParams';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import { useFlowAdverts } from '@/paidServices/useFlowAdverts';
import { useFreshMoney } from '@/paidServices/useFreshMoney';
import { useGetCachedData } from '@/paidServices/useGetCachedData';

/** The advert, its running and available products of one type, and the balance. */
export function useProductSettings(productsType: Ad_ProductType, flow?: FlowParams) {
  const { ids } = useFlowAdverts(flow);
  // products can be bought for only one advert at a time
  const [single] = useState(() => ids.slice(0, 1));
  const [adId = ''] = single;
  const advert = useGetCachedData({ ids: single });
  const {
    data,
    error,
    loading,
    refetch: ask,
  } = api.ad_product_info.GetAdProductSettings({
    variables: { input: { adId, productsType } },
    fetchPolicy: 'network-only',
    context: { needs: 'getAdProductSettings' },
    skip: !adId,
  });
  const { refetch, isOutdated } = useFreshMoney(ask, { queryField: 'getAdProductSettings', skip: !adId });

  const settings = data?.getAdProductSettings ?? undefined;
  const [ad] = advert.cachedItems;
  return {
    adId,
    ad,
    settings,
    products: settings?.availableProducts ?? [],
    cash: formatCents(settings?.cash),
    loading: loading || advert.loading || (isOutdated && !error),
    error: settings && !isOutdated ? advert.error : error,
    isEmpty: !settings || !ad,
    /** Resolves to whether the products and the balance are still the same. */
    refresh: async () => {
      const [{ data: now }] = await Promise.all([refetch(), advert.refresh()]);
      return equal(now, data);
    },
    refetch: () => Promise.all([!!adId && refetch(), advert.error && advert.refetch()]),
  };
}
