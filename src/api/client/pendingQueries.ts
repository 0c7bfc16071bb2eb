import { ApolloLink, type FetchResult, Observable, type Operation } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { currentUserId } from '@/platform/account/userScope';
import { REQUEST_LIMIT } from '@/platform/fetch';
import { phoneVar } from '@/state/scopedVars';

/** Milliseconds. A query without an answer by then is called slow. */
const SLOW_AFTER = REQUEST_LIMIT / 4;

type PendingQuery = { operation: Operation; isSlow: boolean; send(): void; cancel(): void };

const pending = new Set<PendingQuery>();

/** The names of pending queries that take long, for a note to the user. */
export const slowQueries = phoneVar<readonly string[]>([]);

const updateSlowQueries = () => {
  const names = [...pending].filter(({ isSlow }) => isSlow).map(({ operation }) => operation.operationName);
  if (names.length || slowQueries().length) slowQueries(names);
};

type IsMeant = (operation: Operation) => boolean;

/**
 * Cancels the requests of pending queries. Returns a function that sends them again, unless their screen has closed.
 */
export const pausePendingQueries = (isMeant: IsMeant = () => true) => {
  const paused = [...pending].filter(({ operation }) => isMeant(operation));
  for (const query of paused) query.cancel();
  return () => {
    for (const query of paused) if (pending.has(query)) query.send();
  };
};

/**
 * Cancels the requests of pending queries and sends them again. The client would otherwise join a new equal query to
 * the pending request, which may be outdated, lost, or sent for another user.
 */
export const resendPendingQueries = (isMeant?: IsMeant) => pausePendingQueries(isMeant)();

const isQuery = ({ query }: Operation) => {
  const definition = getMainDefinition(query);
  return definition.kind === 'OperationDefinition' && definition.operation === 'query';
};

/**
 * Keeps track of pending queries and their senders. Mutations are never sent again: the first request may have worked.
 */
export const pendingQueriesLink = new ApolloLink((operation, forward) => {
  if (!isQuery(operation)) return forward(operation);
  operation.setContext({ senderId: currentUserId() });

  return new Observable<FetchResult>((observer) => {
    let subscription: { unsubscribe(): void } | undefined;
    let timer: ReturnType<typeof setTimeout>;

    const settle = () => {
      clearTimeout(timer);
      pending.delete(query);
      updateSlowQueries();
    };
    const query: PendingQuery = {
      operation,
      isSlow: false,
      cancel: () => subscription?.unsubscribe(),
      send() {
        query.cancel();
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

    pending.add(query);
    timer = setTimeout(() => {
      query.isSlow = true;
      updateSlowQueries();
    }, SLOW_AFTER);
    query.send();

    return () => {
      settle();
      subscription?.unsubscribe();
    };
  });
});
