/*
 * Deletes favourites in two stages: `ask` stores the ids and so opens the confirmation, and
 * `remove` sends them in one request. A successful outcome leads to the notice, the unmarking and
 * the caller's `onRemoved`, in that order. Any other outcome leaves the ids in place for another
 * try.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { evictFavorites } from '@/adverts/favorites/evictFavorites';
import { loadFavorites } from '@/adverts/favorites/loadFavorites';
import { announceFailure } from '@/api/failures';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { sameUserCheck } from '@/platform/account/session';
import { favoritesStorageLocal, unmarkFavorites } from '@/state/favorites';

/** Removes favourites after a confirmation. It keeps their ids, since the selection may change meanwhile. */
export function useFavoritesDeletion(onRemoved: (ids: readonly string[]) => void) {
  const client = useApolloClient();
  const [asked, setAsked] = useState<readonly string[]>();
  const { mutate: deleteFavorites } = api.favorites.DeleteFavorites();
  const { run, isRunning } = useOneRequest(asked?.join());

  const remove = async () => {
    if (!asked) return;
    const outcome = await run(
      async () => {
        const { data } = await deleteFavorites({
          variables: { input: { adIds: [...asked] } },
          update: (cache, answer) => {
            // A null answer confirms nothing, so the cached rows stay.
            if (answer.data?.deleteFavorites != null) evictFavorites(cache, asked);
          },
        });
        return data?.deleteFavorites;
      },
      {
        check: {
          refresh: () => loadFavorites(client, sameUserCheck()),
          isDone: () => !asked.some((id) => favoritesStorageLocal().favorites.includes(id)),
        },
        // no alert: the confirmation stays open
        showFailure: announceFailure,
      },
    );
    if (!outcome) return;
    announceDone('deleted');
    unmarkFavorites(asked);
    onRemoved(asked);
    // An `ask` made during the request stores another array. Comparing by identity keeps that
    // newer question open and clears only the one just answered.
    setAsked((current) => (current === asked ? undefined : current));
  };

  return {
    isAsking: !!asked,
    isRunning,
    ask: setAsked,
    cancel: () => setAsked(undefined),
    remove,
  };
}
