import {
  type ApolloClient,
  type ApolloError,
  type InternalRefetchQueryDescriptor,
  type MutationUpdaterFunction,
  useApolloClient,
} from '@apollo/client';
import { useCallback } from 'react';
import { alertWhenOffline } from '@/api/alertWhenOffline';
import { adListItemId } from '@/api/client/cachePolicies';
import { currentLanguage, type Languages } from '@/i18n/i18n';
import { lightImpact } from '@/platform/haptics';
import { AD_FAVORITE_FRAGMENT, GET_AD } from './ads';
import { ADD_AD_TO_FAVORITES, GET_USER_FAVORITES, REMOVE_ADS_FROM_FAVORITES } from './favorites';

type FavoriteAd = {
  id: string;
  /** Before the toggle. */
  isFavorite: boolean;
  isBooster?: boolean;
};

type Options = {
  refetchQueries?: InternalRefetchQueryDescriptor[];
  // biome-ignore lint/suspicious/noExplicitAny: it serves both mutations
  update?: MutationUpdaterFunction<any, any, any, any>;
  onCompleted?: (data: unknown) => void;
  onError?: (error: ApolloError) => void;
};

const writeFavorite = (client: ApolloClient<object>, id: string, lang: Languages, isFavorite: boolean) => {
  // the booster copy and the plain copy; whoever toggles shows the change itself
  for (const isBooster of [true, false]) {
    client.writeFragment({
      id: adListItemId(id, isBooster),
      fragment: AD_FAVORITE_FRAGMENT,
      data: { __typename: 'AdListItem', id, isFavorite },
      broadcast: false,
    });
  }
  client.cache.updateQuery(
    { query: GET_AD, variables: { id, lang } },
    (data) => data?.adResponse && { adResponse: { ...data.adResponse, isFavorite } },
  );
};

/** The favourite toggle over REST: marks the advert at once, and takes the mark back when the server refuses. */
export function useFavoritesChanger() {
  const client = useApolloClient();

  return useCallback(
    async (
      { id, isFavorite }: FavoriteAd,
      { refetchQueries = [], update, onCompleted, onError }: Options = {},
    ) => {
      const lang = currentLanguage();
      writeFavorite(client, id, lang, !isFavorite);

      const options = { refetchQueries: [GET_USER_FAVORITES, ...refetchQueries], update };
      const request = isFavorite
        ? client.mutate({
            ...options,
            mutation: REMOVE_ADS_FROM_FAVORITES,
            variables: { adsIds: [id], action: 'delete' },
          })
        : client.mutate({ ...options, mutation: ADD_AD_TO_FAVORITES, variables: { id, input: { id } } });
      if (!isFavorite) lightImpact();

      await request.then(
        ({ data }) => onCompleted?.(data),
        (error: ApolloError) => {
          onError?.(error);
          alertWhenOffline(error);
          writeFavorite(client, id, lang, isFavorite);
        },
      );
    },
    [client],
  );
}
