import type { ApolloCache } from '@apollo/client';

export const favoriteEntry = (id: string) => ({ __typename: 'Favorites_Favorite', id });

/** Takes adverts out of every stored list of favourites. */
export function evictFavorites(cache: ApolloCache<unknown>, adIds: readonly string[]) {
  for (const id of adIds) cache.evict({ id: cache.identify(favoriteEntry(id)) });
}
