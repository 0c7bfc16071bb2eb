import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { loadFavorites } from '@/adverts/favorites/loadFavorites';
import { useAuth } from '@/platform/account/auth';
import { useIsConnected } from '@/platform/reachability';
import { storeFavorites } from '@/state/favorites';

const POLL_INTERVAL = 600_000;

/** Loads the ids of the signed-in user's favourites, which decide how each card's heart is drawn. */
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
    // it starts again when the network returns, or after the next sign-in
    const loadOrStop = () => loadFavorites(client, () => !isOver).catch(stop);
    const poll = setInterval(loadOrStop, POLL_INTERVAL);
    loadOrStop();
    return stop;
  }, [userId, isConnected, client]);

  return null;
}
