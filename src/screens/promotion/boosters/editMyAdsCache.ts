import type { ApolloCache } from '@apollo/client';
import type { Ad_BoosterState } from '@/config/schemaTypes';
import { type AdvertBoosterFragmentFragment, AdvertBoosterFragmentFragmentDoc } from '@/graphql/generated';

type BoosterNews = { enable: boolean; state: Ad_BoosterState | null; republish: boolean };

/** Updates the booster on the adverts' cards: the answers contain no adverts that the cache could merge. */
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
