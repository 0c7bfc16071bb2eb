/*
 * Switches an ad's favourite state in local state and the Apollo cache before the server has
 * answered, then sends the matching mutation. The same writing function serves both directions: it
 * first stores the opposite of the passed state, and after a failure the passed state itself.
 */
import {
  type ApolloClient,
  type ApolloError,
  type MutationUpdaterFunction,
  useApolloClient,
} from '@apollo/client';
import { useCallback } from 'react';
import { adListItemId } from '@/api/client/cachePolicies';
import { sameUserOfflineAlert } from '@/api/failures';
import { currentLanguage, type Languages } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { lightImpact } from '@/platform/haptics';
import { markFavorite, unmarkFavorites } from '@/state/favorites';
import { AD_FAVORITE_FRAGMENT, GET_AD } from './ads';
import { ADD_AD_TO_FAVORITES, REMOVE_ADS_FROM_FAVORITES } from './favorites';

type FavoriteAd = {
  id: string;
  /** Before the toggle. */
  isFavorite: boolean;
  isBooster?: boolean;
};

type Options = {
  // biome-ignore lint/suspicious/noExplicitAny: it serves both mutations
  update?: MutationUpdaterFunction<any, any, any, any>;
  onCompleted?: (data: unknown) => void;
  onError?: (error: ApolloError) => void;
};

/**
 * Every place that holds the state is written together, so a new one belongs here too, or a
 * rollback would miss it.
 */
const writeFavorite = (client: ApolloClient<object>, id: string, lang: Languages, isFavorite: boolean) => {
  if (isFavorite) markFavorite(id);
  else unmarkFavorites([id]);
  // the promoted copy and the plain one; the pressed heart updates itself
  for (const isBooster of [true, false]) {
    client.writeFragment({
      id: adListItemId(id, isBooster),
      fragment: AD_FAVORITE_FRAGMENT,
      data: { __typename: 'AdListItem', id, isFavorite },
      broadcast: false,
    });
  }
  // If this ad isn't cached in this language, the updater returns nothing and no entry is written.
  client.cache.updateQuery(
    { query: GET_AD, variables: { id, lang } },
    (data) => data?.adResponse && { adResponse: { ...data.adResponse, isFavorite } },
  );
};

/** Toggles a favourite of the older services: the heart changes at once, and changes back if the request fails. */
export function useFavoritesChanger() {
  const client = useApolloClient();

  return useCallback(
    async ({ id, isFavorite }: FavoriteAd, { update, onCompleted, onError }: Options = {}) => {
      // Language and user are captured before the request, so a late failure is undone in the same
      // cached entry, and only for the user who pressed.
      const lang = currentLanguage();
      const isSameUser = sameUserCheck();
      const tellOffline = sameUserOfflineAlert();
      writeFavorite(client, id, lang, !isFavorite);

      const request = isFavorite
        ? client.mutate({
            update,
            mutation: REMOVE_ADS_FROM_FAVORITES,
            variables: { adsIds: [id], action: 'delete' },
          })
        : client.mutate({ update, mutation: ADD_AD_TO_FAVORITES, variables: { id, input: { id } } });
      if (!isFavorite) lightImpact();

      // A failed request is handled here and doesn't reject, so callers learn of it through
      // `onError`, which runs before the rollback. An exception from `onCompleted` does reject and
      // undoes nothing.
      await request.then(
        ({ data }) => onCompleted?.(data),
        (error: ApolloError) => {
          onError?.(error);
          tellOffline(error);
          if (isSameUser()) writeFavorite(client, id, lang, isFavorite);
        },
      );
    },
    [client],
  );
}
