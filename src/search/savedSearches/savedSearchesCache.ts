import type { ApolloCache } from '@apollo/client';

/** The stored list of saved searches is asked for anew; that of followed sellers stays. */
export const dropSavedSearches = (cache: ApolloCache<unknown>) =>
  cache.modify({
    fields: {
      subscriptions: (list, { storeFieldName, DELETE }) =>
        storeFieldName === 'subscriptions:TYPE_SEARCH' ? DELETE : list,
    },
  });
