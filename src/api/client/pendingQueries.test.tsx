/*
 * Drives `pendingQueriesLink` and the cache resets through a real client, with a server that
 * leaves requests open until a test answers them. A request records the token in use when it was
 * sent, and a successful answer carries that token as the name, so `shown` tells whose data is on
 * the screen. Before each test a new client is made and `Screen` sends the first request as ana.
 * The tests then change the token or the signed-in user, reset, and read from `requests` what was
 * sent, for whom, and what was cancelled.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  from,
  gql,
  InMemoryCache,
  Observable,
  useLazyQuery,
  useQuery,
} from '@apollo/client';
import { act, render, renderHook } from '@testing-library/react';
import { type PropsWithChildren, useEffect } from 'react';
import { createLazyQuery } from '@/graphql/repository';
import { getInMemoryUser } from '@/platform/account/auth';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { ignoreLateAnswers } from './ignoreLateAnswers';
import { pendingQueriesLink, resendPendingQueries, slowQueries } from './pendingQueries';
import { clearUserData, refetchEverything, resetForNewUser } from './resetCache';

jest.mock('@/platform/account/auth');

type Request = {
  token: string;
  name: string;
  asksFor?: string;
  isCancelled: boolean;
  answer(): Promise<void>;
  fail(): Promise<void>;
};

let token: string;
let requests: Request[];
/**
 * Changes the sender that the server sees and the user in memory. The signed-in id is separate:
 * tests that depend on it also call `signInHere`.
 */
const setToken = (name: string) => {
  token = name;
  jest.mocked(getInMemoryUser).mockResolvedValue({ token } as never);
};

/**
 * An empty id stands for a visitor.
 */
const signInHere = (id: string) => (id ? signInAs({ id }) : expireSignIn());

/** Every request waits until the test answers it, with the name of its sender. */
const server = new ApolloLink((operation) => {
  // Read at sending, so a later `setToken` doesn't change whose data an open request will bring.
  const sender = token;
  operation.setContext({ headers: { auth: sender, lang: 'ro' } });
  return new Observable((observer) => {
    const request: Request = {
      token: sender,
      name: operation.operationName,
      asksFor: operation.variables.token,
      isCancelled: false,
      // `act` lets React render the answer before the test goes on.
      answer: () =>
        act(async () => {
          observer.next({ data: { name: sender } });
          observer.complete();
        }),
      fail: () => act(async () => observer.error(new Error('down'))),
    };
    requests.push(request);
    // This also runs once a request has been answered or has failed, so the flag means a
    // cancellation only for requests that were still open.
    return () => {
      request.isCancelled = true;
    };
  });
});

let client: ApolloClient<object>;
let shown: string | undefined;

const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

function Screen() {
  const { data, error } = useQuery(gql`query Name { name }`);
  // Data and error can show together: `ana: down` is ana's data kept beside a failed refetch.
  shown = [data?.name, error?.message].filter(Boolean).join(': ');
  return null;
}

beforeEach(() => {
  requests = [];
  setToken('ana');
  client = new ApolloClient({ cache: new InMemoryCache(), link: from([pendingQueriesLink, server]) });
  render(<Screen />, { wrapper });
});
afterEach(() => jest.useRealTimers());

const last = () => requests.at(-1)!;

it("removes the former user's data before it requests the next user's", async () => {
  await last().answer();
  expect(shown).toBe('ana');

  // Leaves a refetch open under ana's token when the user changes. Its possible rejection is
  // caught, as only the later requests matter.
  act(() => void client.reFetchObservableQueries().catch(() => {}));
  setToken('ion');
  await act(() => resetForNewUser(client));
  expect(shown).toBe('');
  await last().fail();
  expect(shown).toBe('down');

  // The failed query is no longer pending, yet the reset has to request it again: this is the
  // fourth request.
  await act(() => resetForNewUser(client));
  await last().answer();
  expect(shown).toBe('ion');
  expect(requests.map((request) => request.token)).toEqual(['ana', 'ana', 'ion', 'ion']);
});

it('sends pending queries again only for another user', async () => {
  // The token is still ana's, so the first request must stay the only one.
  await act(() => resetForNewUser(client));
  expect(requests).toHaveLength(1);

  setToken('ion');
  await act(() => resetForNewUser(client));
  expect(requests.map((request) => [request.token, request.isCancelled])).toEqual([
    ['ana', true],
    ['ion', false],
  ]);
  await last().answer();
  expect(shown).toBe('ion');
});

it('refetches random adverts in another language, but not after a sign-in', async () => {
  const random = client.watchQuery({
    query: gql`query RandomAdverts { adverts }`,
    fetchPolicy: 'no-cache',
    context: { isRandom: true },
  });
  const shownAdverts = random.subscribe({});
  const sentRequests = () => requests.filter(({ name }) => name === 'RandomAdverts').length;
  const answerAll = async () => {
    // Requests that were answered earlier get a second answer here, which their closed observers
    // ignore.
    for (const request of requests) await request.answer();
  };
  await answerAll();

  setToken('ion');
  await act(() => resetForNewUser(client));
  expect(sentRequests()).toBe(1);
  await act(() => refetchEverything(client));
  expect(sentRequests()).toBe(2);
  await answerAll();
  shownAdverts.unsubscribe();
});

it('keeps the shown data until the answer in another language comes', async () => {
  await last().answer();
  await act(() => refetchEverything(client));
  // Unlike `resetForNewUser`, this refetch leaves the old data on the screen.
  expect(shown).toBe('ana');
  await last().fail();
  expect(shown).toBe('ana: down');
});

it('sends pending queries again, but never a mutation', async () => {
  const paid = client.mutate({ mutation: gql`mutation Pay { pay }` }).catch(({ message }) => message);
  expect(requests).toHaveLength(2);

  act(() => resendPendingQueries());
  setToken('ion');
  await act(() => resetForNewUser(client));

  // In order: the screen's query, cancelled by the resend; the mutation, left alone; the query
  // resent for ana, cancelled by the reset; the query sent for ion.
  expect(requests.map(({ isCancelled }) => isCancelled)).toEqual([true, false, true, false]);
  await requests[1]?.fail();
  expect(await paid).toBe('down');
  await last().answer();
  expect(requests).toHaveLength(4);
});

const searchByText = gql`query Search { name }`;
const useTypedSearch = createLazyQuery({ hook: (options?: object) => useLazyQuery(searchByText, options) });

it.each([
  ['at once', () => void useQuery(searchByText)],
  [
    'by a call',
    () => {
      const { execute } = useTypedSearch();
      useEffect(() => void execute(), [execute]);
    },
  ],
])("doesn't repeat a query that was sent %s by a screen that closes at the switch", async (_, useSearch) => {
  signInHere('ana');
  const search = renderHook(useSearch, { wrapper });
  setToken('ion');
  signInHere('ion');
  // The screen closes just before the reset within the same `act`, so its search must not go out
  // again as ion.
  await act(async () => {
    search.unmount();
    await resetForNewUser(client);
  });
  expect(requests.filter(({ name }) => name === 'Search').map((request) => request.token)).toEqual(['ana']);
});

it('names slow queries until they are answered', async () => {
  jest.useFakeTimers();
  const query = client.query({ query: gql`query Slow { slow }` });
  // The limit for slow queries has to lie between these 4 seconds and the 6 reached below.
  jest.advanceTimersByTime(4000);
  expect(slowQueries()).toEqual([]);
  jest.advanceTimersByTime(2000);
  expect(slowQueries()).toEqual(['Slow']);
  last().fail();
  await expect(query).rejects.toThrow('down');
  expect(slowQueries()).toEqual([]);
});

it("doesn't request the former user's messages again", async () => {
  const query = gql`query Messages($token: String!) { messages(token: $token) }`;
  client.query({ query, variables: { token: 'ana' } }).catch(() => {});
  setToken('ion');
  await act(() => resetForNewUser(client));
  // `Screen` sends no token variable, so this leaves just the two message queries. The second must
  // carry ion's token in its variables as well as in its sender.
  const [first, second] = requests.filter(({ asksFor }) => asksFor);
  expect([first, second].map((request) => [request?.token, request?.asksFor])).toEqual([
    ['ana', 'ana'],
    ['ion', 'ion'],
  ]);
});

it.each([
  ['a user', 'ana', ['ana']],
  ['a visitor, whose session becomes the next user’s', '', ['ana', 'ion']],
])('sends a search again only for the same person: %s', async (_, sender, senders) => {
  // For the visitor the server's token remains `ana`, which is why that name comes first in both
  // expected lists.
  signInHere(sender);
  const query = gql`query Search { name }`;
  // Wrapping the client marks this uncached query as `onlyForSender`; a plain client wouldn't.
  ignoreLateAnswers(client)
    .query({ query, fetchPolicy: 'no-cache' })
    .catch(() => {});

  setToken('ion');
  signInHere('ion');
  await act(() => resetForNewUser(client));
  expect(requests.filter(({ name }) => name === 'Search').map((request) => request.token)).toEqual(senders);
});

it("pauses queries of a covered screen that still has the former user's token", async () => {
  const query = gql`query Contacts($token: String!) { name(token: $token) }`;
  // A subscription without a component plays the covered screen: it stays active through the
  // log-out and both resets.
  const hidden = client.watchQuery({ query, variables: { token: 'ana' } }).subscribe({});
  for (const request of requests) await request.answer();
  // after a log-out no user is signed in for a while
  clearUserData(client);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  setToken('ion');
  await act(() => resetForNewUser(client));
  await act(() => refetchEverything(client));
  // Any further request by the hidden query, with either token, would add an entry here.
  expect(requests.map(({ asksFor }) => asksFor).filter(Boolean)).toEqual(['ana']);
  hidden.unsubscribe();
});
