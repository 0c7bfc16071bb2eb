import { useEffect, useRef } from 'react';
import { HostsName } from '@/config/constants';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { favoritesStorageLocal } from '@/state/favorites';

const POLL_INTERVAL = 600_000;

const keep = (favorites: string[]) => favoritesStorageLocal({ favorites, lastUpdated: new Date() });

/** Keeps the ids of the signed-in person's favourite adverts, by which every card draws its heart. */
export function FavoritesChecker() {
  const { currentUser, logOut } = useAuth();
  const userId = currentUser?.id;
  const lastUserId = useRef(userId);

  const { execute, result } = api.favorites.GetOwnFavorites({
    // the sign-in check learns here how to sign out somebody whose token has expired
    context: { host: HostsName.master, queryDeduplication: false, logOut },
    // the cache may still hold the list of the account before
    fetchPolicy: 'network-only',
    pollInterval: POLL_INTERVAL,
    // polls report their answers only with this
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ ownFavorites }) => keep(ownFavorites?.favorites ?? []),
    onError: () => result.stopPolling(),
  });

  useEffect(() => {
    if (!userId) return;
    if (lastUserId.current && lastUserId.current !== userId) keep([]);
    lastUserId.current = userId;
    execute();
  }, [userId]);

  return null;
}
