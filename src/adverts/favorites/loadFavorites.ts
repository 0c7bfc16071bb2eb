import type { ApolloClient } from '@apollo/client';
import { GetOwnFavoritesDocument, type GetOwnFavoritesQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { authActions } from '@/platform/account/auth';
import { favoritesStorageLocal, storeFavorites } from '@/state/favorites';
import { evictFavorites } from './evictFavorites';

/**
 * Loads the user's favourites. Hearts that were pressed during the request keep their state. Adverts that were
 * removed on another device, or by a request whose answer was lost, leave the cached lists too.
 */
export async function loadFavorites(client: ApolloClient<object>, isWanted: () => boolean) {
  const before = favoritesStorageLocal().favorites;
  const { data } = await client.query<GetOwnFavoritesQuery>(
    onGateway({
      query: GetOwnFavoritesDocument,
      // lets the client sign out a user whose token has expired
      context: { queryDeduplication: false, logOut: authActions.logOut },
      fetchPolicy: 'no-cache',
    }),
  );
  if (!isWanted()) return;

  const now = favoritesStorageLocal().favorites;
  const marked = now.filter((id) => !before.includes(id));
  const changed = [...marked, ...before.filter((id) => !now.includes(id))];
  const answered = data.ownFavorites?.favorites ?? [];
  storeFavorites([...answered.filter((id) => !changed.includes(id)), ...marked]);
  const gone = before.filter((id) => now.includes(id) && !answered.includes(id));
  if (gone.length) evictFavorites(client.cache, gone);
}
