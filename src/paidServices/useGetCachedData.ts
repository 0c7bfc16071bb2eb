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
import { askAdverts } from './askAdverts';

type AskedAdvert = NonNullable<NonNullable<GetSmallAdsByIdsQuery['getAdsByIds']>['ads']>[number];

/** An advert as the cabinet, the advert's own page or the gateway gave it: paid screens need what all three know. */
export type PaidAdvert = CabinetAdvertFragmentFragment | AdvertFullFragmentFragment | AskedAdvert;

/** Those of the adverts that the cache knows well enough to be paid for. */
export function getCachedItems({ ids, cache }: { ids: string[]; cache: ApolloCache<object> }): PaidAdvert[] {
  const read = (adId: string) => {
    const id = cache.identify({ __typename: 'Advert', id: adId });
    return (
      cache.readFragment<CabinetAdvertFragmentFragment>({
        id,
        fragment: CabinetAdvertFragmentFragmentDoc,
        fragmentName: 'CabinetAdvertFragment',
      }) ??
      // who comes from an advert's page needn't wait for what it shows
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
 * The adverts of a paid flow, from the cache or by one request. Ids that no advert answers to have no card: what is paid
 * for are the adverts that came, never the ids alone.
 */
export function useGetCachedData({ ids }: { ids: string[] }) {
  const client = useApolloClient();
  const { cache } = client;
  // adverts only leave a flow, so what it was opened with answers for the rest
  const [openedWith] = useState(ids);
  const [held] = useState(() => getCachedItems({ ids, cache }));
  const { data, error, loading, refetch } = api.ad_page.SmallAdsByIds({
    variables: { input: { ids: openedWith } },
    fetchPolicy: 'network-only',
    context: { needs: 'getAdsByIds' },
    skip: held.length === openedWith.length,
  });

  const [renewed, setRenewed] = useState<PaidAdvert[]>();
  const asked = renewed ?? data?.getAdsByIds?.ads;
  const cachedItems = useMemo(
    () => ids.flatMap((id) => (asked ?? held).find((advert) => advert?.id === id) ?? []),
    [ids, asked, held],
  );

  /** As they stand after something was bought or stopped for them. */
  const readAnew = async () => setRenewed(await askAdverts(client, openedWith));

  return { cachedItems, error: data ? undefined : error, loading, refetch, readAnew };
}
