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

/** All buttons that save a search look again whether theirs is saved: they ask past the cache. */
export const checkSavedSearches = (client: ApolloClient<object>) =>
  client.refetchQueries({ include: ['SubscriptionExists'] }).catch(() => {});
