import type { ApolloCache, Reference, StoreObject } from '@apollo/client';

type StoredList = { subscriptions: readonly (Reference | undefined)[]; count: number };

/** Puts a new saved search at the top of the cached list. */
export const addSavedSearch = (cache: ApolloCache<unknown>, saved: StoreObject) =>
  cache.modify<{ subscriptions: StoredList }>({
    fields: {
      subscriptions: (list, { storeFieldName, toReference }) =>
        storeFieldName === 'subscriptions:TYPE_SEARCH' && 'subscriptions' in list
          ? { ...list, subscriptions: [toReference(saved), ...list.subscriptions], count: list.count + 1 }
          : list,
    },
  });
