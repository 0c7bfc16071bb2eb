import { type ObservableQuery, useApolloClient } from '@apollo/client';
import { useEffect, useMemo, useRef } from 'react';
import { currentMoment, hasChangedSince } from '@/api/client/changes';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useRefetchOnScreenFocus } from '../useRefetchOnScreenFocus';
import { countRows, type Rows, rootFieldOf, rowsIn } from './cachedList';
import { type LoadOptions, loadPages, type RemainingRows } from './loadPages';
import { type PageVariables, pageSizeOf } from './pageVariables';
import { useListRequests } from './useListRequests';

type CachedQuery<Data> = {
  data?: Data;
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>;
};

type Options<Data, Row> = LoadOptions<Data, Row> & {
  /** Cached rows count as current: opening the list or returning to it sends no request. */
  trustsCache?: boolean;
  /** Sends nothing yet. The query has to be skipped as well. */
  skip?: boolean;
  /** Whether rows that were loaded at that moment are outdated, for lists that apply some changes themselves. */
  isOutdated?: (moment: number) => boolean;
};

/**
 * The pages of a list in the client's cache, where menus, hearts and payments change its rows. For `PagedList` to show:
 *
 *     const query = api.favorites.Favorites({ variables: { input: { query: text, pagination: { skip: 0, limit: 20 } } } });
 *     const list = useCachedPages(query, {
 *       rowsOf: ({ favorites }) => favorites?.favorites,
 *       idOf: ({ ad }) => ad?.id,
 *     });
 *
 * The query, of `api` or `useQuery` with a REST document, asks for the first page: `input.pagination` {skip, limit}, or
 * `skip` with `limit` or `take`. It needs no fetch policy: each opening, and each change of its variables, asks the
 * server. Until the answer comes, the first cached page is shown, else the rows of the previous variables. After a change
 * that outdates it (`src/api/client/changes.ts`) the list is renewed as soon as its screen comes back to the front.
 */
export function useCachedPages<Data, Row>(
  { data, observable }: CachedQuery<Data>,
  options: Options<Data, Row>,
) {
  const { idOf, sizeOf = () => 1, hasNext, trustsCache = false, skip = false } = options;
  const field = rootFieldOf(observable);
  const { isOutdated = (moment) => hasChangedSince(field, moment) } = options;
  const client = useApolloClient();
  const userId = useAuth().currentUser?.id;
  const variables: PageVariables = observable.variables ?? {};
  const subject = JSON.stringify([userId, variables]);
  const isTrusted = trustsCache && !!data;
  /** When the first page was last requested. */
  const requestedAt = useRef(currentMoment());
  const remainingRows = useRef<RemainingRows>({}).current;
  const loadedRows = rowsIn(data, options) ?? [];
  const loadedCount = countRows(loadedRows, sizeOf);

  const { pagedListProps, isStarting, isIdle, dispatch, renew } = useListRequests(
    skip ? undefined : subject,
    async (step, isCurrent) => {
      const pages = loadPages(client, observable, isCurrent, remainingRows, options);
      if (step === 'next') return pages.loadNext();
      const moment = currentMoment();
      try {
        const result = await (step === 'renewal' ? pages.renew() : pages.loadFirst());
        requestedAt.current = moment;
        return result;
      } catch (error) {
        // the cached rows are shown, so the user needn't see this failure
        if (step === 'start' && loadedCount) return 'more';
        throw error;
      }
    },
    isTrusted,
  );
  const { failure } = pagedListProps;
  const isComplete = pagedListProps.isComplete || (!!data && hasNext?.(loadedCount, data) === false);

  // the list was dropped from the cache, or all loaded rows were removed while the server has more
  const isEmptied = !skip && isIdle && !failure && !loadedCount && !isComplete;
  useEffect(() => {
    if (isEmptied) dispatch({ type: 'emptied' });
  }, [isEmptied, dispatch]);

  const ids = loadedRows.map((row) => row && idOf(row));
  useReplacement(ids, isIdle && pagedListProps.isComplete, () => dispatch({ type: 'replaced' }));

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip && !isTrusted && isOutdated(requestedAt.current)) renew();
    }),
  );

  const previous = usePreviousData(data, { subject, userId, isLoading: isStarting });
  const shown = data ?? previous;
  const isOpening = !!data && isStarting;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same array for as long as the data is the same
  const rows = useMemo(() => {
    const unique = uniqueRows(rowsIn(shown, options), idOf);
    return isOpening ? firstPageOf(unique, pageSizeOf(variables), sizeOf) : unique;
  }, [shown, isOpening]);

  return {
    ...pagedListProps,
    /** The same array for as long as the data is the same. */
    rows,
    isPreviousData: !data && !!previous,
    /** There is nothing to show yet, or only previous rows. */
    isLoading: (isStarting && !data) || (!rows.length && (isStarting || pagedListProps.isLoadingMore)),
    /** Why there are no rows. */
    error: rows.length ? undefined : failure,
    isComplete,
    renew,
    loadMore: () => {
      if (loadedCount && !isComplete) dispatch({ type: 'end reached' });
    },
  };
}

/**
 * The data of the previous variables, to show until the new data is loaded. Nothing after a failure, for another user, or
 * after the data was cleared.
 */
function usePreviousData<Data>(
  data: Data | undefined,
  { subject, userId, isLoading }: { subject: string; userId?: string; isLoading: boolean },
) {
  const last = useRef<{ subject: string; userId?: string; data: Data }>(undefined);
  useEffect(() => {
    if (data) last.current = { subject, userId, data };
  });
  const { current } = last;
  const canStay = isLoading && current?.userId === userId && current?.subject !== subject;
  return canStay ? current?.data : undefined;
}

/** Runs `onReplace` when a complete list has lost its last row: another query may have replaced the list by its first page. */
function useReplacement(ids: readonly unknown[], isComplete: boolean, onReplace: () => void) {
  const last = useRef<unknown>(undefined);
  useEffect(() => {
    if (!isComplete) last.current = undefined;
    else if (last.current === undefined) last.current = ids.at(-1);
    // without rows nothing was written: the user has removed the last one
    else if (ids.length && !ids.includes(last.current)) onReplace();
  });
}

/** Each row once, without unreadable ones. */
function uniqueRows<Row>(rows: Rows<Row>, idOf: (row: Row) => unknown) {
  const known = new Set<unknown>([null, undefined]);
  return (rows ?? []).filter((row): row is Row & {} => {
    const id = row && idOf(row);
    return !known.has(id) && !!known.add(id);
  });
}

/** As many rows as the server counts for a page. */
function firstPageOf<Row>(rows: readonly Row[], pageSize: number, sizeOf: (row: Row) => number) {
  let count = 0;
  return rows.filter((row) => {
    count += sizeOf(row);
    return count <= pageSize;
  });
}
