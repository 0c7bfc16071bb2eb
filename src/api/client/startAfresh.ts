import { type ApolloClient, ApolloLink, type FetchResult, Observable } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';

let starts = 0;

/** For when somebody else is signed in, or the language is another: everything on the screens is asked for anew. */
export async function startAfresh(client: ApolloClient<object>) {
  starts += 1;
  // the client's own `resetStore` makes every request that is on its way look failed
  await client.cache.reset({ discardWatches: false });
  // a query that fails again shows its own error
  await client.reFetchObservableQueries().catch(() => {});
}

/** Sends a query once more when its answer was on its way at that moment. */
export const freshAnswerLink = new ApolloLink((operation, forward) => {
  const definition = getMainDefinition(operation.query);
  if (definition.kind !== 'OperationDefinition' || definition.operation !== 'query')
    return forward(operation);

  return new Observable<FetchResult>((observer) => {
    const send = () => {
      const sentAfter = starts;
      const isStale = () => sentAfter !== starts;
      const sendAgain = () => {
        subscription = send();
      };
      return forward(operation).subscribe({
        next: (result) => (isStale() ? sendAgain() : observer.next(result)),
        error: (error) => (isStale() ? sendAgain() : observer.error(error)),
        complete: () => isStale() || observer.complete(),
      });
    };
    let subscription = send();
    return () => subscription.unsubscribe();
  });
});
