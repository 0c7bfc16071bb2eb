/*
 * Checks that a query still waiting when the person changes shows neither an error nor the earlier
 * name. The fake server fixes the name when a request starts and answers 20 ms later, so the first
 * request would bring "ana" if it went on.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  from,
  gql,
  InMemoryCache,
  Observable,
  useQuery,
} from '@apollo/client';
import { act, render } from '@testing-library/react';
import { freshAnswerLink, startAfresh } from './startAfresh';

let person = 'ana';

const server = new ApolloLink(
  () =>
    new Observable((observer) => {
      const name = person;
      const timer = setTimeout(() => {
        observer.next({ data: { name } });
        observer.complete();
      }, 20);
      return () => clearTimeout(timer);
    }),
);
const client = new ApolloClient({ cache: new InMemoryCache(), link: from([freshAnswerLink, server]) });
const shown: (string | undefined)[] = [];

function Screen() {
  const { data, error } = useQuery(gql`query Name { name }`);
  shown.push(error?.message ?? data?.name);
  return null;
}

const pass = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

it('shows the new person the new answer, without a failure or a word for the person before', async () => {
  render(
    <ApolloProvider client={client}>
      <Screen />
    </ApolloProvider>,
  );
  // Half of the server's delay, so the first request is still open when the person changes.
  await pass(10);
  person = 'ion';
  startAfresh(client);
  await pass(60);
  // The set drops repeated renders but would keep an error message or an early "ana".
  expect([...new Set(shown)]).toEqual([undefined, 'ion']);

  person = 'ana';
  await act(() => startAfresh(client));
  expect([...new Set(shown)]).toEqual([undefined, 'ion', 'ana']);
  expect(shown.at(-1)).toBe('ana');
});
