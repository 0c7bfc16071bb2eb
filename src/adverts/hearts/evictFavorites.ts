import type { ApolloCache } from '@apollo/client';
import { sendWaitingAnew } from '@/api/client/waitingQueries';

export const favoriteEntry = (id: string) => ({ __typename: 'Favorites_Favorite', id });

/** A list that left before a change would bring back how it was. */
export const askFavoritesAnew = () => sendWaitingAnew(({ operationName }) => operationName === 'Favorites');

/** Takes adverts out of every stored list of favourites. */
export function evictFavorites(cache: ApolloCache<unknown>, adIds: readonly string[]) {
  for (const id of adIds) cache.evict({ id: cache.identify(favoriteEntry(id)) });
  askFavoritesAnew();
}
