import { useEffect, useRef } from 'react';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { favoritesStorageLocal, keepFavorites } from '@/state/favorites';

const POLL_INTERVAL = 600_000;

/** Keeps the ids of the signed-in person's favourite adverts, by which every card draws its heart. */
export function FavoritesChecker() {
  const { currentUser, logOut } = useAuth();
  const userId = currentUser?.id;
  const lastUserId = useRef(userId);
  const poll = useRef<ReturnType<typeof setInterval>>(undefined);

  const { execute } = api.favorites.GetOwnFavorites({
    // the sign-in check learns here how to sign out somebody whose token has expired
    context: { queryDeduplication: false, logOut },
    // the cache may still hold the list of the account before
    fetchPolicy: 'network-only',
  });

  const load = async () => {
    const known = favoritesStorageLocal();
    const { data, error } = await execute();
    if (error) clearInterval(poll.current);
    // a heart pressed meanwhile may be missing in this answer
    else if (favoritesStorageLocal() !== known) await load();
    else keepFavorites(data?.ownFavorites?.favorites ?? []);
  };

  useEffect(() => () => clearInterval(poll.current), []);

  useEffect(() => {
    if (!userId) return;
    if (lastUserId.current && lastUserId.current !== userId) keepFavorites([]);
    lastUserId.current = userId;
    clearInterval(poll.current);
    poll.current = setInterval(load, POLL_INTERVAL);
    load();
  }, [userId]);

  return null;
}
