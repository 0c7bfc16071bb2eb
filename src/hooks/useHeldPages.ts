import { ApolloError, type ObservableQuery, useApolloClient } from '@apollo/client';
import { useEffect, useMemo, useRef, useState } from 'react';
import { currentMoment, hasRunSince } from '@/api/client/operationOrder';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type PageVariables, pageAt, pageSizeOf } from './pageVariables';
import { useListRequests } from './useListRequests';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

type HeldQuery<Data> = {
  data?: Data;
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>;
};

type Rows<Row> = readonly (Row | null)[] | null | undefined;

type Options<Data, Row> = {
  /** The rows as they are held. Nothing is a failure: where a service may say so for "none", give an empty list. */
  rowsOf: (data: Data) => Rows<Row>;
  /** What a row is known by. Rows without it aren't drawn. */
  idOf: (row: Row) => string | number | null | undefined;
  /** How many the server counts for a row: a day of looked-at adverts is as many as it holds. */
  sizeOf?: (row: Row) => number;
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
  /** Rows that stay in sight though the server doesn't list them any more, such as an advert hidden just now. */
  hasLeft?: (row: Row) => boolean;
  /** Settles when the server's answer to a change is there: until then nobody knows which rows it lists. */
  untilSettled?: () => Promise<unknown>;
  /** Is given the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
};

/** Whoever has scrolled further begins anew. */
const MOST_RENEWED = 200;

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
export function useHeldPages<Data, Row>(
  { data, observable }: HeldQuery<Data>,
  {
    rowsOf,
    idOf,
    sizeOf = () => 1,
    hasNext,
    opensAsHeld = false,
    skip = false,
    changedBy,
    hasLeft = () => false,
    untilSettled,
    onPage,
  }: Options<Data, Row>,
) {
  const client = useApolloClient();
  const personId = useAuth().currentUser?.id;
  const { variables = {} } = observable as { variables?: PageVariables };
  const subject = JSON.stringify([personId, variables]);

  const isGoodEnough = opensAsHeld && !!data;
  const requests = useListRequests(subject, !skip && !isGoodEnough);
  /** With that many held, asking for more has brought nothing. */
  const [end, setEnd] = useState<{ subject: string; count?: number }>({ subject });
  /** When the first page was last asked for. */
  const askedAt = useRef(currentMoment());

  const countOf = (rows: Rows<Row>) =>
    (rows ?? []).reduce((sum, row) => sum + (row === null ? 1 : sizeOf(row)), 0);

  const readHeld = () => {
    const { query } = observable;
    const held = client.cache.readQuery({ query, variables, returnPartialData: true });
    return (held && rowsOf(held as Data)) ?? [];
  };

  const readAnswer = (answer: { data?: unknown; error?: Error; errors?: readonly object[] }) => {
    const rows = answer.data ? rowsOf(answer.data as Data) : undefined;
    if (rows) {
      onPage?.(rows.filter((row) => row !== null));
      return rows;
    }
    throw answer.error ?? new ApolloError({ graphQLErrors: answer.errors as ApolloError['graphQLErrors'] });
  };

  /** Past the cache, which would join the answer to a list that may have changed since. */
  const askFor = (asked: PageVariables) => {
    const { context, errorPolicy, query } = observable.options;
    return client.query({ query, variables: asked, context, errorPolicy, fetchPolicy: 'no-cache' });
  };

  const keepEnd = (rows: Rows<Row>) => setEnd({ subject, count: rows?.length ? undefined : 0 });

  const askFirst = async () => {
    const moment = currentMoment();
    const rows = readAnswer(await observable.refetch());
    askedAt.current = moment;
    keepEnd(rows);
  };

  /** All that is held, in one answer: nobody loses their place. */
  const askHeld = async (isWanted: () => boolean) => {
    const moment = currentMoment();
    const size = Math.min(Math.max(countOf(readHeld()), pageSizeOf(variables)), MOST_RENEWED);
    const answer = await askFor(pageAt(variables, 0, size));
    if (!isWanted()) return;
    const rows = readAnswer(answer);
    client.writeQuery({ query: observable.query, variables, data: answer.data as never, overwrite: true });
    askedAt.current = moment;
    keepEnd(rows);
  };

  const askNext = async (isWanted: () => boolean): Promise<void> => {
    const countListed = () => countOf(readHeld().filter((row) => row === null || !hasLeft(row)));
    await untilSettled?.();
    const listed = countListed();
    const answer = await askFor(pageAt(variables, listed));
    const page = readAnswer(answer);
    await untilSettled?.();
    if (!isWanted()) return;
    // what was removed or added meanwhile has moved the others
    if (countListed() !== listed) return askNext(isWanted);
    const held = readHeld();
    const known = new Set(held.map((row) => row && idOf(row)));
    const count = countOf(held);
    if (!page.some((row) => row && !known.has(idOf(row) ?? null))) {
      setEnd({ subject, count });
      return;
    }
    // it joins only where the held rows end
    const place = pageAt(variables, count);
    client.writeQuery({ query: observable.query, variables: place, data: answer.data as never });
  };

  const held = data && rowsOf(data);
  const heldCount = countOf(held);
  const isComplete =
    !!data && ((end.subject === subject && end.count === heldCount) || hasNext?.(heldCount, data) === false);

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
      if (changedBy && !skip && hasRunSince(changedBy, askedAt.current)) renew();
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
