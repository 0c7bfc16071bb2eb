/*
 * Changes the hearts in the phone's list at the press, sends the mutation, and settles the list
 * again when the answer comes. Apollo's cached lists are separate and follow only once the change
 * is known to be done. Late answers touch the hearts only after the check from `beginChange`,
 * because the user may have pressed again or signed out. A failure that isn't a refusal leaves
 * open whether the server made the change, so the favourites are read again before anything is
 * undone. A press while signed out is held until the sign-in and then takes the same path.
 */
import { type ApolloCache, type ApolloError, type Reference, useApolloClient } from '@apollo/client';
import { afterSignIn } from '@/account/requireSignIn';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { emptyAnswerError, failureText } from '@/api/failures';
import { outcomeOf } from '@/api/outcomeOf';
import { tryRead } from '@/api/runChecked';
import { api } from '@/graphql/api';
import type { DeleteFavoritesMutation, UpsertFavoriteMutation } from '@/graphql/generated';
import { i18n } from '@/i18n/i18n';
import { type TextKey, textOf } from '@/i18n/textOf';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { lightImpact } from '@/platform/haptics';
import { favoritesStorageLocal, markFavorite, unmarkFavorites } from '@/state/favorites';
import { evictFavorites, favoriteCacheObject } from './evictFavorites';
import { favoriteAwaitingSignIn } from './favoriteAwaitingSignIn';
import { loadFavorites } from './loadFavorites';

type FavoriteChange = {
  /** Only a removal takes several. */
  id: string | string[];
  /** Whether it was a favourite before the press. */
  isFavorite: boolean;
  note?: string;
  /** The caller reports the event itself. */
  noAnalytics?: boolean;
  analyticsLocation?: string;
};

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredFavorites = any;

const mutationOptions = { notifyOnNetworkStatusChange: true };

const isMarked = (id: string) => favoritesStorageLocal().favorites.includes(id);

/**
 * Shared by all components that use the hook, so a press in one list also outdates an answer that
 * another list waits for.
 */
const latestChanges = new Map<string, symbol>();

/**
 * Returns a check for late answers: whether this is still the advert's latest change, and the same user is signed in.
 */
const beginChange = (ids: string[]) => {
  // One token covers all adverts of a removal. If a and b are removed and b is pressed again, the
  // removal stays the latest change for a only.
  const change = Symbol();
  const isSameUser = sameUserCheck();
  for (const id of ids) latestChanges.set(id, change);
  return (id: string) => latestChanges.get(id) === change && isSameUser();
};

/**
 * Without errors from the server, as when the connection fails, the alert has a title only.
 */
const showFailure = (titleKey: TextKey, error: ApolloError) =>
  showAlert(textOf(i18n.t, titleKey), error.graphQLErrors.length ? failureText(error) : undefined);

/** Puts the new favourite first in every cached list, whatever its filters. */
const putFirstInLists = (cache: ApolloCache<unknown>, id: string) =>
  cache.modify<Record<string, StoredFavorites>>({
    fields: {
      // Runs for each stored variant of the field. One that holds no list yet gets a list with
      // just this advert.
      favorites: (list, { toReference }) => {
        const added = toReference(favoriteCacheObject(id)) as Reference;
        // An advert that is already listed moves instead of appearing twice: adding b to [a, b]
        // gives [b, a].
        const others = list?.favorites?.filter(({ __ref }: Reference) => __ref !== added.__ref) ?? [];
        return { ...list, favorites: [added, ...others] };
      },
    },
  });

const paramsOfAdded = (id: string, data: UpsertFavoriteMutation, location?: string) => {
  const subcategory = data.upsertFavorite?.ad?.subCategory;
  const parent = subcategory?.parent;
  return {
    location: location ?? AnalyticsLocationsEnum.ADS_LIST,
    ad_id: id,
    category: parent?.parent?.id ?? parent?.id,
    subcategory: subcategory?.id,
  };
};

/** Adds and removes favourites. All hearts change at once, and change back if the server refuses. */
export function useHandleFavorites() {
  const client = useApolloClient();
  const { isLogined } = useAuth();
  const { mutate: upsertFavorite, result: upsert } = api.favorites.UpsertFavorite({
    ...mutationOptions,
    fetchPolicy: 'network-only',
  });
  const { mutate: deleteFavorites, result: removal } = api.favorites.DeleteFavorites(mutationOptions);

  /** After a failure that isn't a refusal: reads the hearts from the server. Resolves to whether that has worked. */
  const refreshHearts = async (error: ApolloError) =>
    outcomeOf(error) !== 'refused' &&
    !!(await tryRead(async () => {
      // The user check is made anew here, so an answer that arrives after a change of user is not
      // stored.
      await loadFavorites(client, sameUserCheck());
      return true;
    }));

  const add = ({ id, note = '', noAnalytics, analyticsLocation }: FavoriteChange & { id: string }) => {
    const isLatest = beginChange([id]);
    const report = analyticsForCurrentUser();
    markFavorite(id);
    const onError = async (error: ApolloError) => {
      if (!isLatest(id)) return;
      // The heart was marked before this read began, so `loadFavorites` takes the server's word
      // for it. If it is still marked, the change had succeeded and only its answer was lost.
      const isDone = (await refreshHearts(error)) && isMarked(id);
      // Asked again because the user may have pressed during the read.
      if (isDone || !isLatest(id)) return;
      unmarkFavorites([id]);
      showFailure('err_upsert_favorite', error);
    };
    upsertFavorite({
      variables: { input: { adId: id, note } },
      update: (cache, { data }) => {
        if (data?.upsertFavorite) putFirstInLists(cache, id);
      },
      onCompleted: (data: UpsertFavoriteMutation | null) => {
        // An answer without data doesn't count as success and takes the same way as an error.
        if (!data?.upsertFavorite) {
          onError(emptyAnswerError());
          return;
        }
        // an older list from the server may have arrived meanwhile, without this favourite
        if (isLatest(id)) markFavorite(id);
        if (!noAnalytics)
          report(AnalyticsEventsEnum.ADD_TO_FAVORITES, paramsOfAdded(id, data, analyticsLocation));
      },
      onError,
    });
  };

  const remove = (id: string | string[]) => {
    const adIds = [id].flat();
    const isLatest = beginChange(adIds);
    unmarkFavorites(adIds);
    const onError = async (error: ApolloError) => {
      // A removal of several still matters while at least one of its adverts has no newer change.
      if (!adIds.some(isLatest)) return;
      const isDone = (await refreshHearts(error)) && !adIds.some(isMarked);
      // `update` may not have run, and `loadFavorites` evicts only adverts that were still marked
      // when it began, which these were not.
      if (isDone) evictFavorites(client.cache, adIds);
      if (isDone || !adIds.some(isLatest)) return;
      if (typeof id === 'string') markFavorite(id);
      showFailure('err_delete_favorite', error);
    };
    deleteFavorites({
      variables: { input: { adIds } },
      update: (cache, { data }) => {
        if (data?.deleteFavorites != null) evictFavorites(cache, adIds);
      },
      onCompleted: (data: DeleteFavoritesMutation | null) => {
        // Compared with null, so that a falsy answer such as 0 or false still counts as done.
        if (data?.deleteFavorites == null) onError(emptyAnswerError());
        // an older list from the server may have added them again
        else unmarkFavorites(adIds.filter(isLatest));
      },
      onError,
    });
  };

  const change = ({ id, ...request }: FavoriteChange) => {
    lightImpact();
    if (request.isFavorite) remove(id);
    else if (typeof id === 'string') add({ id, ...request });
  };

  const handleFavoriteStatus = (request: FavoriteChange) => {
    if (isLogined) {
      change(request);
      return;
    }
    lightImpact();
    const { id, isFavorite, note } = request;
    favoriteAwaitingSignIn({ id });
    afterSignIn(() => change({ id, isFavorite, note }));
  };

  return {
    handleFavoriteStatus,
    upsert: { data: upsert.data, loading: upsert.loading, error: upsert.error },
    delete: { data: removal.data, loading: removal.loading, error: removal.error },
  };
}
