import type { ApolloCache, ApolloClient } from '@apollo/client';

/** The stored list of saved searches is asked for anew; that of followed sellers stays. */
export const dropSavedSearches = (cache: ApolloCache<unknown>) =>
  cache.modify({
    fields: {
      subscriptions: (list, { storeFieldName, DELETE }) =>
        storeFieldName === 'subscriptions:TYPE_SEARCH' ? DELETE : list,
    },
  });

export const forgetSavedSearch = (cache: ApolloCache<unknown>, id: number) =>
  cache.evict({ id: cache.identify({ __typename: 'Subscriptions_SubscriptionTavlo', id }) });

const CHECK = 'SubscriptionExists';

/** All buttons that save a search look again whether theirs is saved: they ask past the cache. */
export async function checkSavedSearches(client: ApolloClient<object>) {
  const isShown = [...client.getObservableQueries().values()].some(({ queryName }) => queryName === CHECK);
  if (isShown) await client.refetchQueries({ include: [CHECK] }).catch(() => {});
}
