/*
 * Runs `FavoritesChecker` against a fake link and fake timers. Each test sets `answer`, renders
 * with or without a user, moves the clock and compares the stored favourites and the number of
 * requests.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, render } from '@testing-library/react';
import { AuthContext, authActions } from '@/platform/account/auth';
import type { AccountUser } from '@/platform/account/types';
import { favoritesStorageLocal, storeFavorites } from '@/state/favorites';
import { FavoritesChecker } from './FavoritesChecker';

const TEN_MINUTES = 600_000;

let answer: () => string[];
let requests: number;

const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(
    () =>
      new Observable((observer) => {
        requests += 1;
        setTimeout(() => {
          // `answer` is called when the 10 ms are over, not when the request starts. If it throws,
          // the request fails as it would without a server.
          try {
            observer.next({ data: { ownFavorites: { __typename: 'Own', favorites: answer() } } });
            observer.complete();
          } catch (error) {
            observer.error(error);
          }
        }, 10);
      }),
  ),
});

const signedInAs = (id?: string) => (
  <ApolloProvider client={client}>
    <AuthContext.Provider
      value={{
        ...authActions,
        connectedAccounts: [],
        isInitialDataLoading: false,
        isLogined: !!id,
        currentUser: id ? ({ id } as AccountUser) : undefined,
      }}
    >
      <FavoritesChecker />
    </AuthContext.Provider>
  </ApolloProvider>
);

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const known = () => favoritesStorageLocal().favorites;

beforeEach(() => {
  jest.useFakeTimers();
  requests = 0;
});
afterEach(() => jest.useRealTimers());

it('loads the favourites after the sign-in and every ten minutes, until a request fails', async () => {
  answer = () => ['1'];
  const { rerender } = render(signedInAs());
  await pass(20);
  expect(requests).toBe(0);

  rerender(signedInAs('ana'));
  await pass(20);
  expect(known()).toEqual(['1']);

  answer = () => ['1', '2'];
  // The poll fires at 600,000 ms and is answered at 600,010. The 20 ms that passed before bring
  // the clock to 600,020, so the answer is in.
  await pass(TEN_MINUTES);
  expect(known()).toEqual(['1', '2']);

  // another account's hearts are gone before its own are known
  answer = () => ['1', '2'];
  rerender(signedInAs('ion'));
  // 1 ms is less than the link's delay: the list has been emptied, but the new answer can't have
  // arrived.
  await pass(1);
  expect(known()).toEqual([]);
  await pass(20);
  expect(known()).toEqual(['1', '2']);

  answer = () => {
    throw new Error('down');
  };
  await pass(TEN_MINUTES);
  // Counted after the failed poll, so three more intervals would show up as three more requests if
  // the timer still ran.
  const untilFailure = requests;
  await pass(3 * TEN_MINUTES);
  expect(requests).toBe(untilFailure);
  expect(known()).toEqual(['1', '2']);

  answer = () => [];
  rerender(signedInAs());
  rerender(signedInAs('ion'));
  await pass(20);
  expect(known()).toEqual([]);
  await pass(TEN_MINUTES);
  // One request at the new sign-in and one from the restarted poll.
  expect(requests).toBe(untilFailure + 2);
});

it('keeps the hearts that were pressed while the answer was on its way', async () => {
  answer = () => ['1', '3'];
  storeFavorites(['1']);
  render(signedInAs('ana'));
  await pass(5);
  storeFavorites(['2']);
  await pass(10);
  // While the request ran, '1' was removed and '2' added. Applied to the answer ['1', '3'], that
  // leaves '3' and then '2'.
  expect(known()).toEqual(['3', '2']);
  expect(requests).toBe(1);
});
