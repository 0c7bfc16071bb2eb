import { ApolloError, gql, type ObservableQuery, useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { currentMoment, hasRunSince } from '@/api/client/operationOrder';
import { type PageVariables, pageAt, pageSizeOf } from './pageVariables';

type Rows<Row> = readonly (Row | null)[] | null | undefined;

export type HeldRows<Data, Row> = {
  /** The rows as they are held. Nothing is a failure: where a service may say so for "none", give an empty list. */
  rowsOf: (data: Data) => Rows<Row>;
  /** What a row is known by. Rows without it aren't drawn. */
  idOf: (row: Row) => string | number | null | undefined;
  /** How many the server counts for a row: a day of looked-at adverts is as many as it holds. */
  sizeOf?: (row: Row) => number;
  /** Rows that stay in sight though the server doesn't list them any more, such as an advert hidden just now. */
  hasLeft?: (row: Row) => boolean;
  /** Settles when the server's answer to a change is there: until then nobody knows which rows it lists. */
  untilSettled?: () => Promise<unknown>;
  /** Is given the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
};

/** Whoever has scrolled further begins anew. */
const MOST_RENEWED = 200;

/** So many rows join the list at a time: a whole page would hold up whoever scrolls. */
const PORTION = 10;

const NOTHING = gql`query Nothing { __typename }`;

const nextFrame = () => new Promise(requestAnimationFrame);

/** An answer that brings other rows. */
function withRows<Answer>(answer: Answer, rows: unknown, others: unknown): Answer {
  if (answer === rows) return others as Answer;
  if (!answer || typeof answer !== 'object' || Array.isArray(answer)) return answer;
  const fields = Object.entries(answer).map(([name, value]) => [name, withRows(value, rows, others)]);
  return Object.fromEntries(fields);
}

/** What `useHeldPages` asks for: the first page, all that is held anew, the next page. `subject` names the list. */
export function useHeldRequests<Data, Row>(
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  subject: string,
  { rowsOf, idOf, sizeOf = () => 1, hasLeft = () => false, untilSettled, onPage }: HeldRows<Data, Row>,
) {
  const client = useApolloClient();
  const { variables = {} } = observable as { variables?: PageVariables };
  /** With that many held, asking for more has brought nothing. */
  const [end, setEnd] = useState<{ subject: string; count?: number }>({ subject });
  /** When the first page was last asked for. */
  const askedAt = useRef(currentMoment());

  const countOf = (rows: Rows<Row>) =>
    (rows ?? []).reduce((sum, row) => sum + (row === null ? 1 : sizeOf(row)), 0);

  const readHeld = () => {
    const { query } = observable;
    // as the screens read it: what they have put together isn't put together again
    const held = client.cache.readQuery({ query, variables, returnPartialData: true, optimistic: true });
    return (held && rowsOf(held as Data)) ?? [];
  };

  /** Any write has the client tell its screens of what was written without a word. */
  const showHeld = () => client.writeQuery({ query: NOTHING, data: { __typename: 'Query' } });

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

  /** Takes in a further page: writing, reading and drawing have a frame each. */
  const join = async (data: unknown, page: readonly (Row | null)[], isWanted: () => boolean) => {
    for (let start = 0; start < page.length; start += PORTION) {
      const portion = page.slice(start, start + PORTION);
      client.writeQuery({
        query: observable.query,
        // it joins only where the held rows end
        variables: pageAt(variables, countOf(readHeld())),
        data: withRows(data, page, portion) as never,
        broadcast: false,
      });
      // the cache puts the rows together when they are first read
      await nextFrame();
      readHeld();
      await nextFrame();
      showHeld();
      if (start + PORTION >= page.length) return;
      await nextFrame();
      // the list may have been dropped together with its person
      if (!isWanted() || !readHeld().length) return;
    }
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
    if (!page.some((row) => row && !known.has(idOf(row) ?? null))) {
      setEnd({ subject, count: countOf(held) });
      return;
    }
    await join(answer.data, page, isWanted);
  };

  return {
    askFirst,
    askHeld,
    askNext,
    countOf,
    isEnd: (count: number) => end.subject === subject && end.count === count,
    /** Whether one of these operations has run since the first page was asked for. */
    hasMissed: (operations: readonly string[]) => hasRunSince(operations, askedAt.current),
  };
}
