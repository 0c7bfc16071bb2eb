/*
 * Checks that a mutation's answer reaches its caller intact while a watched query is refetched
 * after it, for three ways of naming that query.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from '@apollo/client';
import { mindLateAnswers } from './mindLateAnswers';

jest.mock('@/platform/account/auth');

const query = gql`query Name { name }`;

test.each([
  ['its name', 'Name'],
  ['its document', query],
  ['its variables', { query, variables: {} }],
])('a change keeps its answer when a query is to follow it by %s', async (_, refetched) => {
  const asked: string[] = [];
  const link = new ApolloLink(({ operationName }) => {
    asked.push(operationName);
    return Observable.of({ data: { pay: 'paid', name: 'Ana' } });
  });
  const client = mindLateAnswers(new ApolloClient({ cache: new InMemoryCache(), link }));
  // Only a watched query can be found by its name or document. Subscribing sends it once, hence
  // the first `Name` in `asked`.
  client.watchQuery({ query }).subscribe(() => {});

  const { data } = await client.mutate({ mutation: gql`mutation Pay { pay }`, refetchQueries: [refetched] });
  expect(data).toEqual({ pay: 'paid' });
  expect(asked).toEqual(['Name', 'Pay', 'Name']);
});
