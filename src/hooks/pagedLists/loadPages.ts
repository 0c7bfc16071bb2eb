import { type ApolloClient, ApolloError, type ObservableQuery } from '@apollo/client';
import { appendInBatches, type Page } from './appendInBatches';
import { cachedList, countRows, emptyCopy, type RowOptions } from './cachedList';
import type { PageResult } from './listState';
import { type PageVariables, pageAt, pageSizeOf } from './pageVariables';

export type LoadOptions<Data, Row> = RowOptions<Data, Row> & {
  /** For rows that the server no longer lists though they are still shown, such as an advert that was just hidden. */
  isUnlisted?: (row: Row) => boolean;
  /** Resolves when pending changes are answered: until then it is unknown which rows the server lists. */
  untilSettled?: () => Promise<unknown>;
  /** Gets the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
};

/** A long list is renewed by so many rows a request. */
const MOST_ASKED = 100;

/** The requests of a cached list. An answer is dropped unless its request `isCurrent`. */
export function loadPages<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  isCurrent: () => boolean,
  options: LoadOptions<Data, Row>,
) {
  const { rowsOf, idOf, sizeOf, isUnlisted = () => false, untilSettled, onPage } = options;
  const variables: PageVariables = observable.variables ?? {};
  const shown = cachedList(client, observable, options);

  /** How many of the shown rows the server lists. */
  const countListed = () =>
    countRows(
      shown.rows().filter((row) => row === null || !isUnlisted(row)),
      sizeOf,
    );

  const rowsOfAnswer = (answer: { data?: unknown; error?: Error; errors?: readonly object[] }) => {
    const rows = answer.data ? rowsOf(answer.data as Data) : undefined;
    if (!rows)
      throw answer.error ?? new ApolloError({ graphQLErrors: answer.errors as ApolloError['graphQLErrors'] });
    onPage?.(rows.filter((row) => row !== null));
    return rows;
  };

  /** Bypasses the cache, which would join the answer to a list that may have changed since. */
  const ask = async (skip: number, limit = pageSizeOf(variables)): Promise<Page<Data, Row>> => {
    const { context, errorPolicy } = observable.options;
    const answer = await client.query({
      query: observable.query,
      variables: pageAt(variables, skip, limit),
      context,
      errorPolicy,
      fetchPolicy: 'no-cache',
    });
    return { data: answer.data as Data, rows: rowsOfAnswer(answer), limit };
  };

  const loadFirst = async (): Promise<PageResult> => {
    rowsOfAnswer(await observable.refetch());
    // no row can follow a page of which none can be read
    return shown.isComplete() || !shown.count() ? 'last' : 'more';
  };

  /** Loads as many rows as are shown, so that the reader keeps their place. The old ones stay until all have come. */
  const renew = async (): Promise<PageResult> => {
    await untilSettled?.();
    // after a failed start there are no rows to replace
    const data = shown.read();
    if (!data || !rowsOf(data)) return loadFirst();
    const listed = countListed();
    const wanted = Math.max(shown.count(), pageSizeOf(variables));
    const copy = emptyCopy(client, observable, options);
    let isLast = false;
    try {
      while (!isLast && copy.count() < wanted) {
        const loaded = copy.count();
        const page = await ask(loaded, Math.min(wanted - loaded, MOST_ASKED));
        if (!isCurrent()) return 'more';
        await appendInBatches(client, copy, page, isCurrent);
        isLast = !page.rows.length || copy.isComplete();
        // rows that can't be read join no list, and would be asked for again and again
        if (copy.count() <= loaded) break;
      }
      if (!isCurrent()) return 'more';
      if (countListed() !== listed) return await renew();
      copy.replaceShown();
    } finally {
      copy.drop();
    }
    return isLast ? 'last' : 'more';
  };

  const loadNext = async (): Promise<PageResult> => {
    await untilSettled?.();
    const listed = countListed();
    const page = await ask(listed);
    await untilSettled?.();
    if (!isCurrent()) return 'more';
    // rows that were removed or added meanwhile have moved the others
    if (countListed() !== listed) return loadNext();
    const loadedIds = new Set(shown.rows().map((row) => row && idOf(row)));
    const hasNewRows = page.rows.some((row) => row && !loadedIds.has(idOf(row) ?? null));
    if (hasNewRows) await appendInBatches(client, shown, page, isCurrent);
    if (shown.isComplete() || !page.rows.length) return 'last';
    return hasNewRows ? 'more' : 'known';
  };

  return { loadFirst, renew, loadNext };
}
