import { type ApolloCache, useApolloClient } from '@apollo/client';
import { useMemo, useState } from 'react';
import { api } from '@/graphql/api';
import {
  type AdvertFullFragmentFragment,
  AdvertFullFragmentFragmentDoc,
  type CabinetAdvertFragmentFragment,
  CabinetAdvertFragmentFragmentDoc,
  type GetSmallAdsByIdsQuery,
} from '@/graphql/generated';
import { fetchAdverts } from './fetchAdverts';

type FetchedAdvert = NonNullable<NonNullable<GetSmallAdsByIdsQuery['getAdsByIds']>['ads']>[number];

/** An advert from the cabinet, its own page or a direct query. Paid screens use only fields that all three have. */
export type PaidAdvert = CabinetAdvertFragmentFragment | AdvertFullFragmentFragment | FetchedAdvert;

/** The adverts for which the cache has all fields that paid screens need. */
function getCachedItems({ ids, cache }: { ids: string[]; cache: ApolloCache<object> }): PaidAdvert[] {
  const read = (adId: string) => {
    const id = cache.identify({ __typename: 'Advert', id: adId });
    return (
      cache.readFragment<CabinetAdvertFragmentFragment>({
        id,
        fragment: CabinetAdvertFragmentFragmentDoc,
        fragmentName: 'CabinetAdvertFragment',
      }) ??
      // after the advert's own page its data is cached, so there is no need to load it
      cache.readFragment<AdvertFullFragmentFragment>({
        id,
        fragment: AdvertFullFragmentFragmentDoc,
        fragmentName: 'AdvertFullFragment',
      })
    );
  };
  return ids.flatMap((id) => (id && read(id)) || []);
}

/**
 * The adverts of a paid flow, from the cache or by one request. Only adverts that were found are paid for, never ids
 * alone.
 */
export function useGetCachedData({ ids }: { ids: string[] }) {
  const client = useApolloClient();
  const { cache } = client;
  // adverts are only ever removed from a flow, so the first answer has all of them
  const [openedWith] = useState(ids);
  const [cached] = useState(() => getCachedItems({ ids, cache }));
  const { data, error, loading, refetch } = api.ad_page.SmallAdsByIds({
    variables: { input: { ids: openedWith } },
    fetchPolicy: 'network-only',
    context: { needs: 'getAdsByIds' },
    skip: cached.length === openedWith.length,
  });

  const [refreshed, setRefreshed] = useState<PaidAdvert[]>();
  const fetched = refreshed ?? data?.getAdsByIds?.ads;
  const cachedItems = useMemo(
    () => ids.flatMap((id) => (fetched ?? cached).find((advert) => advert?.id === id) ?? []),
    [ids, fetched, cached],
  );

  /** Reloads them after a service was bought or stopped. */
  const refresh = async () => {
    const adverts = await fetchAdverts(client, openedWith);
    setRefreshed(adverts);
    return adverts;
  };

  return { cachedItems, error: data ? undefined : error, loading, refetch, refresh };
}
