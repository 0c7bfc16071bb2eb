import type { ApolloCache, Reference, StoreObject } from '@apollo/client';

type StoredList = { subscriptions: readonly (Reference | undefined)[]; count: number };

/** A new saved search stands on top of the list that is held; the others stay. */
export const addSavedSearch = (cache: ApolloCache<unknown>, saved: StoreObject) =>
  cache.modify<{ subscriptions: StoredList }>({
    fields: {
      subscriptions: (list, { storeFieldName, toReference }) =>
        storeFieldName === 'subscriptions:TYPE_SEARCH' && 'subscriptions' in list
          ? { ...list, subscriptions: [toReference(saved), ...list.subscriptions], count: list.count + 1 }
          : list,
    },
  });
