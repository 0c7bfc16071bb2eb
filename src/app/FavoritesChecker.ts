import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { loadFavorites } from '@/adverts/favorites/loadFavorites';
import { useAuth } from '@/platform/account/auth';
import { useIsConnected } from '@/platform/reachability';
import { storeFavorites } from '@/state/favorites';

const POLL_INTERVAL = 600_000;

/** Keeps the ids of the signed-in person's favourite adverts, by which every card draws its heart. */
export function FavoritesChecker() {
  const client = useApolloClient();
  const isConnected = useIsConnected();
  const userId = useAuth().currentUser?.id;
  const lastUserId = useRef(userId);

  useEffect(() => {
    if (!userId || !isConnected) return;
    if (lastUserId.current && lastUserId.current !== userId) storeFavorites([]);
    lastUserId.current = userId;

    let isOver = false;
    const stop = () => {
      isOver = true;
      clearInterval(poll);
    };
    // after a failure the return of the network, or the next sign-in, starts it again
    const loadOrStop = () => loadFavorites(client, () => !isOver).catch(stop);
    const poll = setInterval(loadOrStop, POLL_INTERVAL);
    loadOrStop();
    return stop;
  }, [userId, isConnected, client]);

  return null;
}
