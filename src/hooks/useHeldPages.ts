import { type ObservableQuery, useApolloClient } from '@apollo/client';
import { useEffect, useMemo, useRef } from 'react';
import { currentMoment, hasChangedSince } from '@/api/client/changes';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { countRows, type HeldRows, heldList, questionOf, type Rows } from './heldList';
import { type PageVariables, pageSizeOf } from './pageVariables';
import { useListRequests } from './useListRequests';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

type HeldQuery<Data> = {
  data?: Data;
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>;
};

type Options<Data, Row> = HeldRows<Data, Row> & {
  /** What is held stays as it is, when the list opens and when it comes back to the front: nothing is asked for then. */
  staysAsHeld?: boolean;
  /** Nothing is asked for yet; the query is skipped as well. */
  skip?: boolean;
  /** Whether what was asked for at that moment is to be renewed, for lists that follow some changes themselves. */
  isOutdated?: (moment: number) => boolean;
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
 * and until then the first page of what is held shows, else the former rows. After a change that outdates it
 * (`src/api/client/changes.ts`) the list is renewed as soon as it comes back to the front.
 */
export function useHeldPages<Data, Row>({ data, observable }: HeldQuery<Data>, options: Options<Data, Row>) {
  const { rowsOf, idOf, sizeOf = () => 1, hasNext, staysAsHeld = false, skip = false } = options;
  const question = questionOf(observable);
  const { isOutdated = (moment) => hasChangedSince(question, moment) } = options;
  const client = useApolloClient();
  const personId = useAuth().currentUser?.id;
  const variables: PageVariables = observable.variables ?? {};
  const subject = JSON.stringify([personId, variables]);
  const isKept = staysAsHeld && !!data;
  /** When the first page was last asked for. */
  const askedAt = useRef(currentMoment());
  const heldCount = countRows(data && rowsOf(data), sizeOf);

  const { common, isStarting, isIdle, tell, renew } = useListRequests(
    skip ? undefined : subject,
    async (step, isWanted) => {
      const list = heldList(client, observable, isWanted, options);
      if (step === 'next') return list.next();
      const moment = currentMoment();
      try {
        const brought = await (step === 'renewal' ? list.allHeld() : list.first());
        askedAt.current = moment;
        return brought;
      } catch (error) {
        // nobody has asked for more than the rows that a list opens with
        if (step === 'start' && heldCount) return 'more';
        throw error;
      }
    },
    isKept,
  );
  const { failure } = common;
  const isComplete = common.isComplete || (!!data && hasNext?.(heldCount, data) === false);

  // somebody has dropped the whole list, or removed all of its rows while there are more
  const isEmptied = !skip && isIdle && !failure && !heldCount && !isComplete;
  useEffect(() => {
    if (isEmptied) tell({ type: 'emptied' });
  }, [isEmptied, tell]);

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip && !isKept && isOutdated(askedAt.current)) renew();
    }),
  );

  const former = useFormer(data, { subject, personId, isAwaited: isStarting });
  const shown = data ?? former;
  const isOpening = !!data && isStarting;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same array for as long as the data is the same
  const rows = useMemo(() => {
    const drawn = readableOnce(shown && rowsOf(shown), idOf);
    return isOpening ? firstOf(drawn, pageSizeOf(variables), sizeOf) : drawn;
  }, [shown, isOpening]);

  return {
    ...common,
    /** The same array for as long as the data is the same. */
    rows,
    isFormer: !data && !!former,
    /** There is nothing to show yet, or only former rows. */
    isLoading: (isStarting && !data) || (!rows.length && (isStarting || common.isLoadingMore)),
    /** Why there are no rows. */
    error: rows.length ? undefined : failure,
    isComplete,
    renew,
    loadMore: () => {
      if (heldCount && !isComplete) tell({ type: 'end reached' });
    },
  };
}

/**
 * Rows of a former search may stay in sight until the answer, not after a failure, and never those of somebody else, nor
 * what was cleared.
 */
function useFormer<Data>(
  data: Data | undefined,
  { subject, personId, isAwaited }: { subject: string; personId?: string; isAwaited: boolean },
) {
  const last = useRef<{ subject: string; personId?: string; data: Data }>(undefined);
  useEffect(() => {
    if (data) last.current = { subject, personId, data };
  });
  const { current } = last;
  const mayStay = isAwaited && current?.personId === personId && current?.subject !== subject;
  return mayStay ? current?.data : undefined;
}

/** Each row once, without those that can't be read. */
function readableOnce<Row>(rows: Rows<Row>, idOf: HeldRows<unknown, Row>['idOf']) {
  const known = new Set<unknown>([null, undefined]);
  return (rows ?? []).filter((row): row is Row & {} => {
    const id = row && idOf(row);
    return !known.has(id) && !!known.add(id);
  });
}

/** As many rows as the server counts for a page. */
function firstOf<Row>(rows: readonly Row[], pageSize: number, sizeOf: (row: Row) => number) {
  let count = 0;
  return rows.filter((row) => {
    count += sizeOf(row);
    return count <= pageSize;
  });
}
