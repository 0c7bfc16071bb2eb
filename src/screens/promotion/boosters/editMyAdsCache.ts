import type { ApolloCache } from '@apollo/client';
import type { Ad_BoosterState } from '@/config/schemaTypes';
import { type AdvertBoosterFragmentFragment, AdvertBoosterFragmentFragmentDoc } from '@/graphql/generated';

type BoosterNews = { enable: boolean; state: Ad_BoosterState | null; republish: boolean };

/** The answers name no adverts that the cache would know: their cards learn of the booster here. */
export function editMyAdsCache(cache: ApolloCache<object>, ids: string[], booster: BoosterNews) {
  for (const id of ids) {
    cache.writeFragment<AdvertBoosterFragmentFragment>({
      id: cache.identify({ __typename: 'Advert', id }),
      fragment: AdvertBoosterFragmentFragmentDoc,
      fragmentName: 'AdvertBoosterFragment',
      data: { booster: { __typename: 'BoosterSettings', ...booster } } as AdvertBoosterFragmentFragment,
    });
  }
}
