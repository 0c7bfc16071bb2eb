import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { GetOwnFavoritesDocument, type GetOwnFavoritesQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useAuth } from '@/platform/account/auth';
import { useIsConnected } from '@/platform/reachability';
import { favoritesStorageLocal, keepFavorites } from '@/state/favorites';

const POLL_INTERVAL = 600_000;

/** Keeps the ids of the signed-in person's favourite adverts, by which every card draws its heart. */
export function FavoritesChecker() {
  const client = useApolloClient();
  const isConnected = useIsConnected();
  const { currentUser, logOut } = useAuth();
  const userId = currentUser?.id;
  const lastUserId = useRef(userId);

  useEffect(() => {
    if (!userId || !isConnected) return;
    if (lastUserId.current && lastUserId.current !== userId) keepFavorites([]);
    lastUserId.current = userId;

    let isOver = false;
    const load = async (): Promise<void> => {
      const known = favoritesStorageLocal();
      const { data } = await client.query<GetOwnFavoritesQuery>(
        onGateway({
          query: GetOwnFavoritesDocument,
          // the sign-in check learns here how to sign out somebody whose token has expired
          context: { queryDeduplication: false, logOut },
          fetchPolicy: 'no-cache',
        }),
      );
      if (isOver) return;
      // a heart pressed meanwhile may be missing in this answer
      if (favoritesStorageLocal() !== known) await load();
      else keepFavorites(data.ownFavorites?.favorites ?? []);
    };

    const stop = () => {
      isOver = true;
      clearInterval(poll);
    };
    // after a failure the return of the network, or the next sign-in, starts it again
    const loadOrStop = () => load().catch(stop);
    const poll = setInterval(loadOrStop, POLL_INTERVAL);
    loadOrStop();
    return stop;
  }, [userId, isConnected, client]);

  return null;
}
