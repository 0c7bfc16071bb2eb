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
/** Once it is cleared nothing has to be asked. */
const hasNext = (held: number, { ownSearchQueries }: OwnSearchQueriesQuery) =>
  held > 0 || ownSearchQueries?.count !== 0;
export const idOf = ({ searchQuery, date }: Search) => `${searchQuery}-${date}`;

const NO_NEXT_PAGE = new Error('');

export function useHistorySearchesProps() {
  const query = api.history.GetSearchHistory({
    variables: { input: { pagination: { skip: 0, limit: PAGE_SIZE } } },
  });
  const held = useCachedPages(query, { rowsOf, idOf, hasNext });
  // searches by filters alone have no text to come back to
  const rows = useMemo(() => held.rows.filter(({ searchQuery }) => searchQuery), [held.rows]);

  // whole pages may be such searches, and a list without rows doesn't ask for more by itself
  const isHidden = held.rows.length > 0 && !rows.length && !held.isComplete;
  const isSeeking = isHidden && !held.hasFailedToLoadMore;
  useEffect(() => {
    if (isSeeking) held.loadMore();
  });

  return {
    ...held,
    rows,
    isLoading: held.isLoading || isSeeking,
    failure: held.failure ?? (isHidden && !isSeeking ? NO_NEXT_PAGE : undefined),
  };
}
