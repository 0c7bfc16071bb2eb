import { ApolloLink, type FetchResult, Observable, type Operation } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { currentUserId } from '@/platform/account/userScope';
import { REQUEST_LIMIT } from '@/platform/fetch';
import { phoneVar } from '@/state/scopedVars';

/** After that long without an answer a person wants to know what is going on. */
const PATIENCE = REQUEST_LIMIT / 4;

type Waiting = { operation: Operation; isLate: boolean; send(): void; forget(): void };

const waiting = new Set<Waiting>();

/** The names of the queries that have kept somebody waiting. */
export const slowQueries = phoneVar<readonly string[]>([]);

const updateSlowQueries = () => {
  const names = [...waiting].filter(({ isLate }) => isLate).map(({ operation }) => operation.operationName);
  if (names.length || slowQueries().length) slowQueries(names);
};

type IsMeant = (operation: Operation) => boolean;

/** Forgets the requests of queries that have no answer yet. Returns what sends those once more that are still awaited then. */
export const pausePendingQueries = (isMeant: IsMeant = () => true) => {
  const held = [...waiting].filter(({ operation }) => isMeant(operation));
  for (const query of held) query.forget();
  return () => {
    for (const query of held) if (waiting.has(query)) query.send();
  };
};

/**
 * Sends queries once more that have no answer yet, and forgets their first requests. Who asks the same now would
 * otherwise join a request that may never be answered, or that was sent for somebody else.
 */
export const resendPendingQueries = (isMeant?: IsMeant) => pausePendingQueries(isMeant)();

const isQuery = ({ query }: Operation) => {
  const definition = getMainDefinition(query);
  return definition.kind === 'OperationDefinition' && definition.operation === 'query';
};

/** Keeps the queries that are on their way, and notes who asks. A mutation is never sent twice: its first request may have worked. */
export const pendingQueriesLink = new ApolloLink((operation, forward) => {
  if (!isQuery(operation)) return forward(operation);
  operation.setContext({ senderId: currentUserId() });

  return new Observable<FetchResult>((observer) => {
    let subscription: { unsubscribe(): void } | undefined;
    let timer: ReturnType<typeof setTimeout>;

    const settle = () => {
      clearTimeout(timer);
      waiting.delete(query);
      updateSlowQueries();
    };
    const query: Waiting = {
      operation,
      isLate: false,
      forget: () => subscription?.unsubscribe(),
      send() {
        query.forget();
        subscription = forward(operation).subscribe({
          next: (result) => observer.next(result),
          error: (error) => {
            settle();
            observer.error(error);
          },
          complete: () => {
            settle();
            observer.complete();
          },
        });
      },
    };

    waiting.add(query);
    timer = setTimeout(() => {
      query.isLate = true;
      updateSlowQueries();
    }, PATIENCE);
    query.send();

    return () => {
      settle();
      subscription?.unsubscribe();
    };
  });
});
