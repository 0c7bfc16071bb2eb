/*
 * Runs generated hooks against a client whose link notes the host in each operation's context
 * instead of sending anything. Queries leave on rendering, lazy queries and mutations once their
 * function is called, and the noted hosts must then equal the one expected.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { HostsName } from '@/config/backends';
import { api } from './api';

const chat = { context: { host: HostsName.chat } };
/**
 * Names no host: given with a call it replaces the hook's context, so 'master' has to be put in
 * again.
 */
const other = { context: { queryDeduplication: false } };
const ad = { variables: { input: { adId: '1' } }, onError: () => {} };

test.each([
  ['a query', () => api.categories.CategoryTree({ variables: { input: {} } }), 'master'],
  [
    'a query with a backend',
    () => api.categories.CategoryTree({ variables: { input: {} }, ...chat }),
    'chat',
  ],
  ['a lazy query', () => api.favorites.GetOwnFavorites().execute, 'master'],
  ['a lazy call with a context', () => api.favorites.GetOwnFavorites().execute, 'master', other],
  ['a mutation', () => api.favorites.UpsertFavorite(ad).mutate, 'master'],
  ['a mutation with a backend', () => api.favorites.UpsertFavorite({ ...ad, ...chat }).mutate, 'chat'],
  ['a mutation call with a backend', () => api.favorites.UpsertFavorite(ad).mutate, 'chat', chat],
] as [string, () => unknown, string, call?: object][])(
  '%s goes to the right backend',
  async (_, useRequest, host, ...[call]) => {
    const hosts: string[] = [];
    const link = new ApolloLink((operation) => {
      hosts.push(operation.getContext().host);
      // Never answers, so the request stays pending and no result has to be made up.
      return new Observable(() => {});
    });
    const client = new ApolloClient({ link, cache: new InMemoryCache() });
    const wrapper = ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    );

    const { result } = renderHook(useRequest, { wrapper });
    const { current: send } = result;
    // A query has returned an object and is already sent; rows without a fourth entry call with
    // undefined, which leaves the hook's own context in force.
    if (typeof send === 'function') act(() => void send(call));
    await waitFor(() => expect(hosts).toEqual([host]));
  },
);
