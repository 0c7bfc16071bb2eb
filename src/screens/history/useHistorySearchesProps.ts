import { useEffect, useMemo } from 'react';
import { api } from '@/graphql/api';
import type { OwnSearchQueriesQuery } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';

export type Search = NonNullable<
  NonNullable<NonNullable<OwnSearchQueriesQuery['ownSearchQueries']>['searchQueries']>[number]
>;

const PAGE_SIZE = 10;

const rowsOf = ({ ownSearchQueries }: OwnSearchQueriesQuery) =>
  ownSearchQueries && (ownSearchQueries.searchQueries ?? []);
/** A cleared history has no further pages. */
const hasNext = (loaded: number, { ownSearchQueries }: OwnSearchQueriesQuery) =>
  loaded > 0 || ownSearchQueries?.count !== 0;
const totalOf = ({ ownSearchQueries }: OwnSearchQueriesQuery) => ownSearchQueries?.count;
export const idOf = ({ searchQuery, date }: Search) => `${searchQuery}-${date}`;

export function useHistorySearchesProps() {
  const query = api.history.GetSearchHistory({
    variables: { input: { pagination: { skip: 0, limit: PAGE_SIZE } } },
  });
  const list = useCachedPages(query, { rowsOf, idOf, hasNext, totalOf });
  // searches without a text can't be repeated
  const rows = useMemo(() => list.rows.filter(({ searchQuery }) => searchQuery), [list.rows]);

  // if a page contains only such searches, the empty list wouldn't load the next page by itself
  const isHidden = list.rows.length > 0 && !rows.length && !list.isComplete;
  const isSeeking = isHidden && !list.nextFailure;
  useEffect(() => {
    if (isSeeking) list.loadMore();
  });

  return {
    ...list,
    rows,
    isLoading: list.isLoading || isSeeking,
    failure: list.failure ?? (isHidden ? list.nextFailure : undefined),
  };
}
