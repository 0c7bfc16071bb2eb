/*
 * Holds the state of the confirmation dialog and sends the mutation that clears the open tab. A
 * confirmed success is written straight into the Apollo cache, so the lists empty without another
 * request.
 */
import type { ApolloCache } from '@apollo/client';
import { useState } from 'react';
import { api } from '@/graphql/api';

/**
 * A null field stays null. The zero count matters as well as the empty rows: the hasNext functions
 * of both lists read it to stop paging.
 */
const emptyList = (cache: ApolloCache<unknown>, field: 'userViews' | 'ownSearchQueries', rows: string) =>
  cache.modify({
    fields: { [field]: (held: object | null) => held && { ...held, count: 0, [rows]: [] } },
  });

/** Clears the history of the open tab. After a failure the rows stay. */
export function useHistoryTabsProps(tab: number) {
  const [visibility, setVisibility] = useState(false);
  const views = api.history.DeleteViews();
  const searches = api.history.ClearOwnSearchQueries();

  const clearViews = () =>
    views.mutate({
      update: (cache, { data }) => {
        if (data?.deleteViews) emptyList(cache, 'userViews', 'viewedAds');
      },
    });
  const clearSearches = () =>
    searches.mutate({
      update: (cache, { data }) => {
        if (data?.clearOwnSearchQueries) emptyList(cache, 'ownSearchQueries', 'searchQueries');
      },
    });

  const clear = () => {
    setVisibility(false);
    // Every index but 0 clears the searches, so this must not be called for the events tab.
    const request = tab === 0 ? clearViews : clearSearches;
    // Swallows the rejection, which would otherwise go unhandled.
    request().catch(() => {});
  };

  return { visibility, setVisibility, clear, loading: views.result.loading || searches.result.loading };
}
