import type { ApolloCache } from '@apollo/client';

export const favoriteCacheObject = (id: string) => ({ __typename: 'Favorites_Favorite', id });

/** Removes adverts from every cached list of favourites. */
export function evictFavorites(cache: ApolloCache<unknown>, adIds: readonly string[]) {
  for (const id of adIds) cache.evict({ id: cache.identify(favoriteCacheObject(id)) });
}
