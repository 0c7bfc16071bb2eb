import { type ApolloClient, ApolloError, type ObservableQuery } from '@apollo/client';
import { appendInBatches, type Page } from './appendInBatches';
import { cachedList, countRows, emptyCopy, type RowOptions, rowsIn } from './cachedList';
import type { PageResult } from './listState';
import { type PageVariables, pageAt, pageContext, pageSizeOf } from './pageVariables';

export type LoadOptions<Data, Row> = RowOptions<Data, Row> & {
  /** For rows that the server no longer lists though they are still shown, such as an advert that was just hidden. */
  isUnlisted?: (row: Row) => boolean;
  /** Resolves when pending changes are answered. Until then it is unknown which rows the server lists. */
  untilSettled?: () => Promise<unknown>;
  /** Gets the rows of each answer. */
  onPage?: (rows: readonly Row[]) => void;
  /**
   * The number of rows on the server. If another phone has removed loaded rows, the next page would skip as many others: a
   * smaller total shows that, and the list is loaded again first.
   */
  totalOf?: (data: Data) => number | null | undefined;
  /** For answers without a total: the next page begins with the last loaded row. If it doesn't, rows were removed. */
  overlapsPages?: boolean;
};

/** How many rows follow the loaded ones on the server, by its last answer. */
export type RemainingRows = { current?: number };

/** A longer list is renewed by several requests. */
const MAX_ROWS_PER_REQUEST = 100;

/** The requests of a cached list. An answer is dropped unless its request `isCurrent`. */
export function loadPages<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  isCurrent: () => boolean,
  remainingRows: RemainingRows,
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
  const requestPage = async (skip: number, limit = pageSizeOf(variables)): Promise<Page<Data, Row>> => {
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

  const countRemaining = (data?: Data) => {
    const total = data && totalOf?.(data);
    return typeof total === 'number' ? total - countListed() : undefined;
  };

  const loadFirst = async (): Promise<PageResult> => {
    const answer = await observable.refetch();
    rowsOfAnswer(answer);
    remainingRows.current = countRemaining(answer.data);
    // a page without readable rows ends the list
    return shown.isComplete() || !shown.count() ? 'last' : 'more';
  };

  /** Loads as many rows as are shown, which keeps the scroll position. The old ones stay until all are loaded. */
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
        const page = await requestPage(loaded, Math.min(wanted - loaded, MAX_ROWS_PER_REQUEST));
        if (!isCurrent()) return 'more';
        answer = page.data;
        await appendInBatches(client, copy, page, isCurrent);
        isLast = !page.rows.length || copy.isComplete();
        // unreadable rows aren't added, and would be requested for ever
        if (copy.count() <= loaded) break;
      }
      if (!isCurrent()) return 'more';
      if (countListed() !== listed) return await renew();
      copy.replaceShown();
      remainingRows.current = countRemaining(answer);
    } finally {
      copy.drop();
    }
    return isLast ? 'last' : 'more';
  };

  const loadNext = async (isRenewed = false): Promise<PageResult> => {
    await untilSettled?.();
    const listed = countListed();
    const overlap = overlapsPages && listed ? 1 : 0;
    const page = await requestPage(listed - overlap);
    await untilSettled?.();
    if (!isCurrent()) return 'more';
    // this phone has removed or added rows meanwhile, so the page began at the wrong row
    if (countListed() !== listed) return loadNext(isRenewed);

    const loadedIds = new Set(shown.rows().map((row) => row && idOf(row)));
    const isLoaded = (row?: Row | null) => !!row && loadedIds.has(idOf(row));
    const rows = page.rows.slice(overlap);
    const remaining = countRemaining(page.data);
    const hasGap = overlap
      ? !isLoaded(page.rows[0])
      : remaining !== undefined && remaining < (remainingRows.current ?? remaining);
    // new rows at the top may have pushed the loaded ones down by a whole page
    const isRepeated = rows.length > 0 && rows.every((row) => !row || isLoaded(row));
    if ((hasGap || isRepeated) && !isRenewed) {
      if ((await renew()) === 'last') return 'last';
      return isCurrent() ? loadNext(true) : 'more';
    }

    if (!isRepeated)
      await appendInBatches(client, shown, { ...page, rows, limit: page.limit - overlap }, isCurrent);
    remainingRows.current = countRemaining(page.data);
    return isRepeated || shown.isComplete() || !rows.length ? 'last' : 'more';
  };

  return { loadFirst, renew, loadNext };
}
