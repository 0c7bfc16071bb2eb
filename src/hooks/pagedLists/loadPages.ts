import { type ApolloClient, ApolloError, type ObservableQuery } from '@apollo/client';
import { appendInBatches, type Page } from './appendInBatches';
import { cachedList, countRows, emptyCopy, type RowOptions, rowsIn } from './cachedList';
import type { PageResult } from './listState';
import { type PageVariables, pageAt, pageContext, pageSizeOf } from './pageVariables';

export type LoadOptions<Data, Row> = RowOptions<Data, Row> & {
  /** For rows that the server no longer lists though they are still shown, such as an advert that was just hidden. */
  isUnlisted?: (row: Row) => boolean;
  /** Resolves when pending changes are answered: until then it is unknown which rows the server lists. */
  untilSettled?: () => Promise<unknown>;
  /** Gets the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
  /**
   * How many rows the server lists. Another phone may remove loaded ones: then the following rows move up, and the next
   * page would begin behind some of them. A total that has shrunk tells so.
   */
  totalOf?: (data: Data) => number | null | undefined;
  /** For answers without a total: the next page begins with the last loaded row, and another row there tells the same. */
  overlapsPages?: boolean;
};

/** How many rows the server lists behind the loaded ones, by its last answer. */
export type RowsBehind = { current?: number };

/** A long list is renewed by so many rows a request. */
const MOST_ASKED = 100;

/** The requests of a cached list. An answer is dropped unless its request `isCurrent`. */
export function loadPages<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  isCurrent: () => boolean,
  rowsBehind: RowsBehind,
  options: LoadOptions<Data, Row>,
) {
  const { idOf, sizeOf, isUnlisted = () => false, untilSettled, onPage, totalOf, overlapsPages } = options;
  const variables: PageVariables = observable.variables ?? {};
  const shown = cachedList(client, observable, options);

  /** How many of the shown rows the server lists. */
  const countListed = () =>
    countRows(
      shown.rows().filter((row) => row === null || !isUnlisted(row)),
      sizeOf,
    );

  const rowsOfAnswer = (answer: { data?: unknown; error?: Error; errors?: readonly object[] }) => {
    const rows = rowsIn((answer.data ?? undefined) as Data | undefined, options);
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
      context: { ...context, ...pageContext },
      errorPolicy,
      fetchPolicy: 'no-cache',
    });
    return { data: answer.data as Data, rows: rowsOfAnswer(answer), limit };
  };

  const countBehind = (data?: Data) => {
    const total = data && totalOf?.(data);
    return typeof total === 'number' ? total - countListed() : undefined;
  };

  const loadFirst = async (): Promise<PageResult> => {
    const answer = await observable.refetch();
    rowsOfAnswer(answer);
    rowsBehind.current = countBehind(answer.data);
    // no row can follow a page of which none can be read
    return shown.isComplete() || !shown.count() ? 'last' : 'more';
  };

  /** Loads as many rows as are shown, so that the reader keeps their place. The old ones stay until all have come. */
  const renew = async (): Promise<PageResult> => {
    await untilSettled?.();
    // after a failed start there are no rows to replace
    if (!rowsIn(shown.read(), options)) return loadFirst();
    const listed = countListed();
    const wanted = Math.max(shown.count(), pageSizeOf(variables));
    const copy = emptyCopy(client, observable, options);
    let answer: Data | undefined;
    let isLast = false;
    try {
      while (!isLast && copy.count() < wanted) {
        const loaded = copy.count();
        const page = await ask(loaded, Math.min(wanted - loaded, MOST_ASKED));
        if (!isCurrent()) return 'more';
        answer = page.data;
        await appendInBatches(client, copy, page, isCurrent);
        isLast = !page.rows.length || copy.isComplete();
        // rows that can't be read join no list, and would be asked for again and again
        if (copy.count() <= loaded) break;
      }
      if (!isCurrent()) return 'more';
      if (countListed() !== listed) return await renew();
      copy.replaceShown();
      rowsBehind.current = countBehind(answer);
    } finally {
      copy.drop();
    }
    return isLast ? 'last' : 'more';
  };

  const loadNext = async (isRenewed = false): Promise<PageResult> => {
    await untilSettled?.();
    const listed = countListed();
    const overlap = overlapsPages && listed ? 1 : 0;
    const page = await ask(listed - overlap);
    await untilSettled?.();
    if (!isCurrent()) return 'more';
    // this phone has removed or added rows meanwhile, which has moved the others
    if (countListed() !== listed) return loadNext(isRenewed);

    const loadedIds = new Set(shown.rows().map((row) => row && idOf(row)));
    const isLoaded = (row?: Row | null) => !!row && loadedIds.has(idOf(row));
    const rows = page.rows.slice(overlap);
    const behind = countBehind(page.data);
    const hasGap = overlap
      ? !isLoaded(page.rows[0])
      : behind !== undefined && behind < (rowsBehind.current ?? behind);
    // new rows at the top may have pushed the loaded ones down by a whole page
    const isRepeated = rows.length > 0 && rows.every((row) => !row || isLoaded(row));
    if ((hasGap || isRepeated) && !isRenewed) {
      if ((await renew()) === 'last') return 'last';
      return isCurrent() ? loadNext(true) : 'more';
    }

    if (!isRepeated)
      await appendInBatches(client, shown, { ...page, rows, limit: page.limit - overlap }, isCurrent);
    rowsBehind.current = countBehind(page.data);
    return isRepeated || shown.isComplete() || !rows.length ? 'last' : 'more';
  };

  return { loadFirst, renew, loadNext };
}
