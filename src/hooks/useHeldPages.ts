import type { ObservableQuery } from '@apollo/client';
import { useEffect, useMemo, useRef } from 'react';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type PageVariables, pageSizeOf } from './pageVariables';
import { type HeldRows, useHeldRequests } from './useHeldRequests';
import { useListRequests } from './useListRequests';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

type HeldQuery<Data> = {
  data?: Data;
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>;
};

type Options<Data, Row> = HeldRows<Data, Row> & {
  /** For lists that say how long they are. Without it a page that brings no new row ends them. */
  hasNext?: (held: number, data: Data) => boolean;
  /** What is held is good enough to open with; nothing is asked for then. */
  opensAsHeld?: boolean;
  /** Nothing is asked for yet; the query is skipped as well. */
  skip?: boolean;
  /**
   * Names of the operations that add rows or move them up, such as "UpsertFavorite". After one of them the list asks
   * again when it comes back to the front.
   */
  changedBy?: readonly string[];
};

/**
 * The pages of a list that the client's cache holds, because menus, hearts and payments change its rows there. For
 * `PagedList` to show:
 *
 *     const query = api.favorites.Favorites({ variables: { input: { query: text, pagination: { skip: 0, limit: 20 } } } });
 *     const list = useHeldPages(query, {
 *       rowsOf: ({ favorites }) => favorites?.favorites,
 *       idOf: ({ ad }) => ad?.id,
 *     });
 *
 * The query, of `api` or `useQuery` with a REST document, asks for the first page: `input.pagination` {skip, limit}, or
 * `skip` with `limit` or `take`. It needs no fetch policy: each opening, and each change of its variables, asks anew,
 * and until then the first page of what is held shows, else the former rows.
 *
 * A removal evicts the row's entry, or takes it out of the list, and then calls `sendWaitingAnew` for the query: an
 * answer that left earlier would bring the row back.
 */
export function useHeldPages<Data, Row>({ data, observable }: HeldQuery<Data>, options: Options<Data, Row>) {
  const { rowsOf, idOf, sizeOf = () => 1, hasNext, opensAsHeld = false, skip = false, changedBy } = options;
  const personId = useAuth().currentUser?.id;
  const { variables = {} } = observable as { variables?: PageVariables };
  const subject = JSON.stringify([personId, variables]);

  const isGoodEnough = opensAsHeld && !!data;
  const requests = useListRequests(subject, !skip && !isGoodEnough);
  const { askFirst, askHeld, askNext, countOf, isEnd, hasMissed } = useHeldRequests(
    observable,
    subject,
    options,
  );

  const heldCount = countOf(data && rowsOf(data));
  const isComplete = !!data && (isEnd(heldCount) || hasNext?.(heldCount, data) === false);

  const start = useEffectEvent(() => void requests.ask('start', askFirst));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins another list
  useEffect(() => {
    requests.forget();
    if (!skip && !isGoodEnough) start();
  }, [subject, skip]);

  const renew = useEffectEvent(async () => {
    // the first page that is on its way may have been asked for before the change
    await requests.awaitedStart();
    return requests.ask('renew', askHeld);
  });
  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (changedBy && !skip && hasMissed(changedBy)) renew();
    }),
  );

  // somebody has dropped the whole list, or removed all of its rows while there are more
  const isLost = !skip && !heldCount && !isComplete && !requests.isRunning && !requests.failed;
  useEffect(() => {
    if (isLost) start();
  }, [isLost]);

  // rows of a former search may stay until the answer, not after a failure, and never those of somebody else, nor what
  // was cleared
  const last = useRef<{ subject: string; personId?: string; data: Data }>(undefined);
  useEffect(() => {
    if (data) last.current = { subject, personId, data };
  });
  const isAwaited = requests.isStarting && last.current?.personId === personId;
  const former = isAwaited && last.current?.subject !== subject ? last.current?.data : undefined;

  const shown = data ?? former;
  const isOpening = !!data && requests.isStarting;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same array for as long as the data is the same
  const rows = useMemo(() => {
    const known = new Set<unknown>([null, undefined]);
    const distinct = ((shown && rowsOf(shown)) ?? []).filter((row): row is Row & {} => {
      const id = row && idOf(row);
      return !known.has(id) && !!known.add(id);
    });
    if (!isOpening) return distinct;
    let count = 0;
    return distinct.filter((row) => {
      count += sizeOf(row);
      return count <= pageSizeOf(variables);
    });
  }, [shown, isOpening]);

  // nobody has asked for more than the rows that a list opens with
  const failure = requests.failed?.step === 'start' && heldCount ? undefined : requests.failure;
  return {
    /** The same array for as long as the data is the same. */
    rows,
    isFormer: !data && !!former,
    /** There is nothing to show yet, or only former rows. */
    isLoading: requests.isStarting && (!data || !rows.length),
    isRefreshing: requests.isRefreshing,
    isLoadingMore: requests.isLoadingMore,
    /** Why there are no rows. */
    error: rows.length ? undefined : failure,
    /** Why the last start or refresh has brought nothing. */
    failure,
    hasFailedToLoadMore: requests.hasFailedToLoadMore,
    isComplete,
    loadMore: () => {
      if (!requests.isBusy() && heldCount && !isComplete) requests.ask('next', askNext);
    },
    /** Takes the place of a page that is on its way. A failure is what the promise settles with. */
    refresh: () => requests.awaitedStart() ?? requests.ask('refresh', askFirst),
    /**
     * Asks for all that is held, without a word, when something has joined the list. A failure is what the promise
     * settles with. The same function each time.
     */
    renew,
  };
}
