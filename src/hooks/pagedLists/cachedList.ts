import type { ApolloClient, ObservableQuery } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode } from 'graphql';
import { typePolicies } from '@/api/client/cachePolicies';
import { type PageVariables, pageAt } from './pageVariables';

export type Rows<Row> = readonly (Row | null)[] | null | undefined;

export type RowOptions<Data, Row> = {
  /** The rows of an answer. Nothing means a failure: return an empty list if a service leaves out the rows when there are none. */
  rowsOf: (data: Data) => Rows<Row>;
  /** Identifies a row. Rows without it aren't shown. */
  idOf: (row: Row) => string | number | null | undefined;
  /** How many rows the server counts for this one. A day of viewed adverts counts as its number of adverts. */
  sizeOf?: (row: Row) => number;
  /** Whether further rows follow, for answers that tell. Otherwise the list ends with a page without rows. */
  hasNext?: (loaded: number, data: Data) => boolean;
};

/** The cache entry of the list that the screens show. */
const SHOWN = 'ROOT_QUERY';

let copies = 0;

/** The name of the query's root field. */
export function rootFieldOf({ query }: ObservableQuery) {
  const field = (getMainDefinition(query).selectionSet.selections[0] as FieldNode).name.value;
  const policy = typePolicies.Query?.fields?.[field];
  if (typeof policy !== 'object' || !policy.merge)
    throw new Error(
      `"${field}" is loaded page by page: src/api/client/cachePolicies.ts has to say how its pages are joined`,
    );
  return field;
}

export const countRows = <Row>(rows: Rows<Row>, sizeOf: (row: Row) => number = () => 1) =>
  (rows ?? []).reduce((sum, row) => sum + (row === null ? 1 : sizeOf(row)), 0);

/** The rows of an answer or a cached result. Of long lists the cache gives them in chunks (`src/api/client/inChunks.ts`). */
export const rowsIn = <Data, Row>(
  data: Data | undefined,
  { rowsOf }: Pick<RowOptions<Data, Row>, 'rowsOf'>,
) => (data && rowsOf(data))?.flat() as (Row | null)[] | undefined;

/** The same answer with other rows. */
function withRows<Data>(answer: Data, rows: unknown, others: unknown): Data {
  if (answer === rows) return others as Data;
  if (!answer || typeof answer !== 'object' || Array.isArray(answer)) return answer;
  const fields = Object.entries(answer).map(([name, value]) => [name, withRows(value, rows, others)]);
  return Object.fromEntries(fields) as Data;
}

/** One query's list in the client's cache. */
export function cachedList<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  options: RowOptions<Data, Row>,
  entry = SHOWN,
) {
  const { rowsOf, sizeOf, hasNext } = options;
  const { query } = observable;
  const variables: PageVariables = observable.variables ?? {};

  const read = () =>
    // with the same options as `useQuery`, or the cache would build and keep a second result
    client.cache.readQuery({ id: entry, query, variables, returnPartialData: true, optimistic: true }) as
      | Data
      | undefined;
  const rows = () => rowsIn(read(), options) ?? [];
  const count = () => countRows(rows(), sizeOf);

  return {
    isShown: entry === SHOWN,
    read,
    rows,
    count,
    /** The answers say that no row follows. */
    isComplete() {
      const data = read();
      return !!data && hasNext?.(count(), data) === false;
    },
    /** Adds some rows of an answer at the end. `limit`: how many were requested. Screens don't render them yet. */
    append(answer: Data, added: Rows<Row>, limit: number) {
      client.writeQuery({
        id: entry,
        query,
        // the merge appends a page that begins where the loaded rows end, and may end the list after a short one
        variables: pageAt(variables, count(), limit),
        data: { ...withRows(answer, rowsOf(answer), added), __typename: 'Query' } as never,
        broadcast: false,
      });
    },
  };
}

export type CachedList<Data, Row> = ReturnType<typeof cachedList<Data, Row>>;

/**
 * An empty copy of the list, at a cache entry of its own: the shown rows stay until `replaceShown`. Call `drop` in the
 * end.
 */
export function emptyCopy<Data, Row>(
  client: ApolloClient<object>,
  // biome-ignore lint/suspicious/noExplicitAny: the variables are the caller's
  observable: ObservableQuery<Data, any>,
  options: RowOptions<Data, Row>,
) {
  copies += 1;
  const entry = `ListCopy${copies}`;
  const field = rootFieldOf(observable);

  return {
    ...cachedList(client, observable, options, entry),
    replaceShown() {
      client.cache.modify({
        id: entry,
        fields: (copy, { fieldName, storeFieldName }) => {
          if (fieldName === field) client.cache.modify({ fields: { [storeFieldName]: () => copy } });
          return copy;
        },
      });
    },
    drop: () => client.cache.evict({ id: entry }),
  };
}
