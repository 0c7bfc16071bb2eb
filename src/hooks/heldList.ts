import { type ApolloClient, ApolloError, type ObservableQuery } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode } from 'graphql';
import { typePolicies } from '@/api/client/cachePolicies';
import { showWritten } from '@/api/client/showWritten';
import type { Brought } from './listState';
import { type PageVariables, pageAt, pageSizeOf } from './pageVariables';

export type Rows<Row> = readonly (Row | null)[] | null | undefined;

export type HeldRows<Data, Row> = {
  /** The rows as they are held. Nothing is a failure: where a service may say so for "none", give an empty list. */
  rowsOf: (data: Data) => Rows<Row>;
  /** What a row is known by. Rows without it aren't drawn. */
  idOf: (row: Row) => string | number | null | undefined;
  /** How many the server counts for a row: a day of looked-at adverts is as many as it holds. */
  sizeOf?: (row: Row) => number;
  /** For lists that say how long they are. Without it a page without rows ends them. */
  hasNext?: (held: number, data: Data) => boolean;
  /** Rows that stay in sight though the server doesn't list them any more, such as an advert hidden just now. */
  hasLeft?: (row: Row) => boolean;
  /** Settles when the server's answer to a change is there: until then nobody knows which rows it lists. */
  untilSettled?: () => Promise<unknown>;
  /** Is given the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
};

/** A long list is renewed by so many rows a request. */
const MOST_ASKED = 100;

/** So many rows are taken in at a time: a whole page would hold up whoever scrolls. */
const PORTION = 10;

const LIST = 'ROOT_QUERY';

let drafts = 0;

const nextFrame = () => new Promise(requestAnimationFrame);

/** `size`: how many rows it was asked for. */
type Answer<Data, Row> = { data: Data; rows: readonly (Row | null)[]; size: number };

/** The same answer with other rows. */
function withRows<Data>(answer: Data, rows: unknown, others: unknown): Data {
  if (answer === rows) return others as Data;
  if (!answer || typeof answer !== 'object' || Array.isArray(answer)) return answer;
  const fields = Object.entries(answer).map(([name, value]) => [name, withRows(value, rows, others)]);
  return Object.fromEntries(fields) as Data;
}

/** The name of the query's root field. */
export function questionOf({ query }: ObservableQuery) {
  const question = (getMainDefinition(query).selectionSet.selections[0] as FieldNode).name.value;
  const policy = typePolicies.Query?.fields?.[question];
  if (typeof policy !== 'object' || !policy.merge)
    throw new Error(
      `"${question}" grows page by page: src/api/client/cachePolicies.ts has to say how they join`,
    );
  return question;
}

export const countRows = <Row>(rows: Rows<Row>, sizeOf: (row: Row) => number = () => 1) =>
  (rows ?? []).reduce((sum, row) => sum + (row === null ? 1 : sizeOf(row)), 0);

/**
 * A list in the client's cache, and how it is asked for: each request tells what its answer brought, and keeps that
 * only while it `isWanted`.
 */
export function heldList<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  isWanted: () => boolean,
  options: HeldRows<Data, Row>,
) {
  const { rowsOf, idOf, sizeOf, hasNext, hasLeft = () => false, untilSettled, onPage } = options;
  const { query } = observable;
  const variables: PageVariables = observable.variables ?? {};

  const read = (place = LIST) =>
    // as the screens read it: what they have put together isn't put together again
    client.cache.readQuery({ id: place, query, variables, returnPartialData: true, optimistic: true }) as
      | Data
      | undefined;
  const rowsIn = (place = LIST) => {
    const data = read(place);
    return (data && rowsOf(data)) ?? [];
  };
  const count = (place = LIST) => countRows(rowsIn(place), sizeOf);
  const countListed = () =>
    countRows(
      rowsIn().filter((row) => row === null || !hasLeft(row)),
      sizeOf,
    );
  const isWhole = (place = LIST) => {
    const data = read(place);
    return !!data && hasNext?.(count(place), data) === false;
  };

  const rowsOfAnswer = (answer: { data?: unknown; error?: Error; errors?: readonly object[] }) => {
    const rows = answer.data ? rowsOf(answer.data as Data) : undefined;
    if (!rows)
      throw answer.error ?? new ApolloError({ graphQLErrors: answer.errors as ApolloError['graphQLErrors'] });
    onPage?.(rows.filter((row) => row !== null));
    return rows;
  };

  /** Past the cache, which would join the answer to a list that may have changed since. */
  const ask = async (skip: number, size = pageSizeOf(variables)) => {
    const { context, errorPolicy } = observable.options;
    const asked = pageAt(variables, skip, size);
    const answer = await client.query({
      query,
      variables: asked,
      context,
      errorPolicy,
      fetchPolicy: 'no-cache',
    });
    return { data: answer.data as Data, rows: rowsOfAnswer(answer), size };
  };

  /** Adds the rows of an answer by portions: writing, reading and drawing have a frame each. */
  const takeIn = async ({ data, rows, size }: Answer<Data, Row>, place = LIST) => {
    for (let start = 0; ; start += PORTION) {
      const portion = rows.slice(start, start + PORTION);
      const isLast = start + PORTION >= rows.length;
      client.writeQuery({
        id: place,
        query,
        // it joins only where the held rows end, and an answer with fewer rows than asked for may end the list
        variables: pageAt(variables, count(place), isLast ? size - start : PORTION),
        data: { ...withRows(data, rows, portion), __typename: 'Query' } as never,
        broadcast: false,
      });
      // the cache puts the rows together when they are first read
      await nextFrame();
      read(place);
      await nextFrame();
      if (place === LIST) showWritten(client);
      if (isLast) return;
      await nextFrame();
      // the list may have been dropped together with its person
      if (!isWanted() || !count(place)) return;
    }
  };

  /** The list becomes what was put together at another place. */
  const replaceBy = (draft: string) => {
    const question = questionOf(observable);
    client.cache.modify({
      id: draft,
      fields: (renewed, { fieldName, storeFieldName }) => {
        if (fieldName === question) client.cache.modify({ fields: { [storeFieldName]: () => renewed } });
        return renewed;
      },
    });
  };

  const first = async (): Promise<Brought> => {
    rowsOfAnswer(await observable.refetch());
    // nothing can follow rows that nobody can read
    return isWhole() || !count() ? 'last' : 'more';
  };

  /** All that is held, so that nobody loses their place. It stays in sight until all of it has come. */
  const allHeld = async (): Promise<Brought> => {
    await untilSettled?.();
    // after a failed start there is no list whose rows could be replaced
    const list = read();
    if (!list || !rowsOf(list)) return first();
    const listed = countListed();
    const wanted = Math.max(count(), pageSizeOf(variables));
    drafts += 1;
    const draft = `RenewedList${drafts}`;
    let isLast = false;
    try {
      while (!isLast && count(draft) < wanted) {
        const held = count(draft);
        const answer = await ask(held, Math.min(wanted - held, MOST_ASKED));
        if (!isWanted()) return 'more';
        await takeIn(answer, draft);
        isLast = !answer.rows.length || isWhole(draft);
        // what can't be read joins no list, and would be asked for again and again
        if (count(draft) <= held) break;
      }
      if (!isWanted()) return 'more';
      if (countListed() !== listed) return await allHeld();
      replaceBy(draft);
    } finally {
      client.cache.evict({ id: draft });
    }
    return isLast ? 'last' : 'more';
  };

  const next = async (): Promise<Brought> => {
    await untilSettled?.();
    const listed = countListed();
    const answer = await ask(listed);
    await untilSettled?.();
    if (!isWanted()) return 'more';
    // what was removed or added meanwhile has moved the others
    if (countListed() !== listed) return next();
    const known = new Set(rowsIn().map((row) => row && idOf(row)));
    const hasNews = answer.rows.some((row) => row && !known.has(idOf(row) ?? null));
    if (hasNews) await takeIn(answer);
    if (isWhole() || !answer.rows.length) return 'last';
    return hasNews ? 'more' : 'known';
  };

  return { first, allHeld, next };
}
