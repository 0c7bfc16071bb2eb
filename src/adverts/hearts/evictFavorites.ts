import type { ApolloCache } from '@apollo/client';
import { sendWaitingAnew } from '@/api/client/waitingQueries';

export const favoriteEntry = (id: string) => ({ __typename: 'Favorites_Favorite', id });

/** Takes adverts out of every stored list of favourites, and keeps a list that is on its way from bringing them back. */
export function evictFavorites(cache: ApolloCache<unknown>, adIds: readonly string[]) {
  for (const id of adIds) cache.evict({ id: cache.identify(favoriteEntry(id)) });
  sendWaitingAnew(({ operationName }) => operationName === 'Favorites');
}
