/*
 * Runs the deletion hook against a real Apollo client whose link answers on command. It follows
 * the same three favourites in two places, the query cache and the local storage, and expects both
 * to change together. The first deletion is answered late, and the second loses its answer.
 */
import { ApolloClient, ApolloLink, ApolloProvider, gql, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { favoritesStorageLocal, storeFavorites } from '@/state/favorites';
import { useFavoritesDeletion } from './useFavoritesDeletion';

const query = gql`{ favorites { favorites { id } } }`;

it('removes the confirmed favourites once the server has answered, also after the question was closed', async () => {
  // Deletions wait here until the test calls them, which leaves time to check the state in
  // between.
  const answers: (() => void)[] = [];
  let hasNetwork = true;
  const link = new ApolloLink(
    ({ operationName }) =>
      new Observable((observer) => {
        const answer = (data: object) => {
          observer.next({ data });
          observer.complete();
        };
        // The server's own list holds only '2', which the last step relies on.
        if (operationName === 'GetOwnFavorites') answer({ ownFavorites: { favorites: ['2'] } });
        else if (hasNetwork) answers.push(() => answer({ deleteFavorites: true }));
        else observer.error(new Error('Network request failed'));
      }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const rows = ['1', '2', '3'].map((id) => ({ __typename: 'Favorites_Favorite', id }));
  client.writeQuery({ query, data: { favorites: { __typename: 'List', favorites: rows } } });
  storeFavorites(['1', '2', '3']);
  // Gives the ids from the cache and from the storage, each as a string such as '1,2,3'.
  const held = () => [
    client
      .readQuery({ query })
      .favorites.favorites.map(({ id }: { id: string }) => id)
      .join(),
    favoritesStorageLocal().favorites.join(),
  ];
  const onRemoved = jest.fn();
  const { result } = renderHook(() => useFavoritesDeletion(onRemoved), {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });

  act(() => result.current.ask(['2']));
  act(() => result.current.cancel());
  act(() => result.current.ask(['1']));
  // The promise is not awaited, because it cannot settle before the answer is released below.
  await act(async () => void result.current.remove());
  expect([held(), result.current.isRunning]).toEqual([['1,2,3', '1,2,3'], true]);
  // Closes the question about '1' while its deletion is still running, then opens one about '3'.
  act(() => result.current.cancel());
  act(() => result.current.ask(['3']));
  await act(async () => answers[0]?.());
  expect(held()).toEqual(['2,3', '2,3']);
  // The late answer removes '1' and reports it, yet leaves the newer question open.
  expect([result.current.isAsking, onRemoved.mock.calls]).toEqual([true, [[['1']]]]);

  // only the answer gets lost
  hasNetwork = false;
  // The deletion of '3' fails, but the server's list no longer has it, so it goes from both places
  // and the question closes.
  await act(() => result.current.remove());
  expect([held(), result.current.isAsking]).toEqual([['2', '2'], false]);
});
