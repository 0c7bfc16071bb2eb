/*
 * Runs `useFollowing` and `useSubscriptions` together in one component over a real Apollo client
 * and cache, with a fake server as the last link. The module variables `held`, `failure` and
 * `delay` steer that server, and `sent` collects the changes it was asked for. A test sets them,
 * mounts the hooks with `open`, presses through the returned methods, and then compares the sent
 * input, the state read back from the cache, the analytics events and the alerts. Since the
 * variables are shared, `beforeEach` resets them and builds a new client with an empty cache.
 */
import { ApolloClient, ApolloLink, ApolloProvider, from, InMemoryCache, Observable } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { typePolicies } from '@/api/client/cachePolicies';
import { changesLink } from '@/api/client/changes';
import { ignoreLateAnswers } from '@/api/client/ignoreLateAnswers';
import { pendingQueriesLink } from '@/api/client/pendingQueries';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { GetUserSubscriptionsDocument } from '@/graphql/generated';
import '@/i18n/i18n';
import { AuthContext, authActions } from '@/platform/account/auth';
import { acceptSignIn, restoreSession } from '@/platform/account/session';
import type { AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { lightImpact } from '@/platform/haptics';
import { openRoute } from '@/routes/openRoute';
import { useFollowing } from './useFollowing';
import { useSubscriptions } from './useSellerSubscription';

jest.mock('@/analytics/analytics');
jest.mock('@/platform/alert');
jest.mock('@/platform/haptics');
jest.mock('@/routes/openRoute');

const type = Subscriptions_SubscriptionType.TypeUserAds;
const { StatusActive: active, StatusExpired: expired } = Subscriptions_SubscriptionStatus;

/**
 * The id is fixed at 7, so an expected state with 7 means that this record reached the cache.
 */
const record = (noNotifications: boolean, status = active) => ({
  __typename: 'Subscriptions_SubscriptionTavlo',
  id: 7,
  noNotifications,
  status,
  ...{ type, title: 'ion', dates: null, search: null, userAds: null },
});

/**
 * Null stands for a seller who is not followed.
 */
type Answer = ReturnType<typeof record> | null;

/**
 * What the server answers to `SubscriptionExists`. Mutations do not alter it, so a test in which
 * the server has made the change has to set it itself.
 */
let held: Answer;
/**
 * Fails every operation except `SubscriptionExists`, so the state can still be asked for after a
 * failed change.
 */
let failure: Error | undefined;
/**
 * Milliseconds until an answer. It is read when a request starts, so a later change does not
 * affect requests under way.
 */
let delay: number;
/**
 * Operation name and input of each request other than `SubscriptionExists`, in the order of
 * sending.
 */
let sent: [string, object][];
let client: ApolloClient<object>;

const link = new ApolloLink(({ operationName, variables: { input } }) => {
  const question = operationName === 'SubscriptionExists';
  if (!question) sent.push([operationName, input]);
  if (failure && !question) return new Observable((observer) => observer.error(failure));
  return new Observable((observer) => {
    // Built when the request starts, not when the timer fires: an answer under way keeps the old
    // value of `held`. The object has the fields of all operations, and Apollo writes just those
    // that the query selects.
    const data = {
      subscriptionExists: held,
      upsertSubscription: record(input.noNotifications),
      deleteSubscription: true,
      subscriptions: { subscriptions: [record(false), { ...record(false), id: 8 }], count: 2 },
    };
    // Even with a delay of 0 the answer comes in a later task, so a second press can happen before
    // it.
    setTimeout(() => {
      observer.next({ data });
      observer.complete();
    }, delay);
  });
});

const user = { id: 'me', userId: 'me' } as AccountUser;
const auth = { isInitialDataLoading: false, isLogined: true, connectedAccounts: [], ...authActions };
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <ApolloProvider client={client}>
      <AuthContext.Provider value={{ ...auth, currentUser: user }}>{children}</AuthContext.Provider>
    </ApolloProvider>
  </NavigationContainer>
);

/**
 * Waits 10 ms after mounting. That is enough for an answer with a delay of 0, while one with a
 * delay of 50 is still under way when this returns. Read `result.current` anew after each action,
 * since every render replaces it.
 */
const open = async (userId = 'seller') => {
  const { result } = renderHook(
    () => ({ ...useFollowing(userId), ...useSubscriptions({ userId, userLogin: 'ion' }) }),
    { wrapper },
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  return result;
};

/**
 * The `action` parameter of each analytics event, in the order of the calls.
 */
const reported = () => jest.mocked(addAnalyticsEvent).mock.calls.map(([, params]) => params?.action);

beforeEach(() => {
  jest.clearAllMocks();
  // Has to come before the tests set their own values; `held` as null means that a test starts
  // with a seller who is not followed.
  [held, failure, sent, delay] = [null, undefined, [], 0];
  client = ignoreLateAnswers(
    new ApolloClient({
      link: from([changesLink, pendingQueriesLink, link]),
      cache: new InMemoryCache({ typePolicies }),
    }),
  );
});

/**
 * The two methods under test, by their names in the hook's result, so that a table row can choose
 * one.
 */
const star = 'handleSubscription';
const bell = 'changeSubscriptionNotifications';
/**
 * The part that all expected upsert inputs share. `userAds` only has to be present; its content is
 * not compared.
 */
const begun = { type, title: 'ion', status: active, userAds: expect.anything() };

// Columns: name, what the server holds, the method, `hasNotifications`, the expected input, the
// expected `[subscriptionId, noNotifications]`, and the expected events. In "begins anew" an
// expired record counts as not followed, so the input has no id. In "silences" the switch stands
// at true, so the input asks for `noNotifications: true`.
test.each([
  ['follows', null, star, false, { ...begun, noNotifications: false }, [7, false], ['success']],
  ['ends it', record(false), star, true, { id: 7 }, [null, undefined], ['delete']],
  [
    'begins anew',
    record(false, expired),
    star,
    false,
    { ...begun, noNotifications: false },
    [7, false],
    ['success'],
  ],
  [
    'follows for the notifications',
    null,
    bell,
    false,
    { ...begun, noNotifications: false },
    [7, false],
    ['success', 'activate'],
  ],
  [
    'silences',
    record(false),
    bell,
    true,
    { ...begun, id: 7, noNotifications: true },
    [7, true],
    ['deactivate'],
  ],
  ['wakes', record(true), bell, false, { ...begun, id: 7, noNotifications: false }, [7, false], ['activate']],
] as [string, Answer, typeof star | typeof bell, boolean, object, unknown[], string[]][])(
  '%s',
  async (_, before, action, hasNotifications, input, after, events) => {
    // Set before `open`, because the hooks ask for the state as soon as they are mounted.
    held = before;
    const seller = await open();
    const following = { type, hasNotifications, userId: 'seller', login: 'ion' };
    await act(() => seller.current[action](seller.current.subscriptionId, following));

    // Compares the whole list, so a second request would fail the test too.
    expect(sent.map(([, request]) => request)).toEqual([input]);
    expect([seller.current.subscriptionId, seller.current.noNotifications]).toEqual(after);
    expect(reported()).toEqual(events);
    // Following and switching give one haptic impact, unfollowing gives none.
    expect(lightImpact).toHaveBeenCalledTimes(events[0] === 'delete' ? 0 : 1);
  },
);

/**
 * Has the name and the `result` body of Apollo's `ServerError`, so the refusal's text is found
 * where a real HTTP error would carry it.
 */
const refusal = (error_message: string) =>
  Object.assign(new Error('400'), { name: 'ServerError', result: { error_message } });

// The limit opens one sheet and shows no alert; the other two failures show one alert and open no
// sheet.
test.each([
  ['the limit', refusal('Subscriptions amount limit is reached'), [], 1],
  ['no network', new Error('Network request failed'), ['Nu există conexiune'], 0],
  ['trouble', refusal(''), ['Ceva nu a mers bine'], 0],
])('%s changes nothing and is reported', async (_, error, titles, sheets) => {
  // Can be set before `open`, since the first question is exempt from failures.
  failure = error;
  const onError = jest.fn();
  const seller = await open();
  await act(() => seller.current.handleSubscription(null, { type }, onError));

  // `held` is still null, so the check after the failure finds the seller not followed, and the
  // failure is reported.
  expect(seller.current.subscriptionId).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(titles);
  expect(openRoute).toHaveBeenCalledTimes(sheets);
  expect(reported()).toEqual([]);
});

test('a second press, or a press before the seller is loaded, follows nobody', async () => {
  const seller = await open();
  const press = () => seller.current.handleSubscription(null, { type });
  // Both presses happen before the first answer, so the second one must be dropped.
  await act(() => Promise.all([press(), press()]));
  expect(sent).toHaveLength(1);

  // The empty id stands for a seller who is not loaded. `sent` is not reset within a test, so its
  // length stays at 1 if this press sends nothing.
  const unknown = await open('');
  await act(() => unknown.current.handleSubscription(null, { type }));
  expect(sent).toHaveLength(1);
});

test('a lost answer is no failure if the server has made the change', async () => {
  const seller = await open();
  // Set after `open`: each change below fails, and the check that follows reads `held`, which
  // already shows the wanted state.
  failure = new Error('Network request failed');
  held = record(false);
  await act(() => seller.current.handleSubscription(null, { type }));
  expect(seller.current.subscriptionId).toBe(7);
  held = record(true);
  await act(() => seller.current.changeSubscriptionNotifications(7, { type, hasNotifications: true }));
  expect(seller.current.noNotifications).toBe(true);
  // For an unfollow the wanted state is that no subscription is left.
  held = null;
  await act(() => seller.current.handleSubscription(7, { type }));
  expect(seller.current.subscriptionId).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});

test('whether a seller is followed is unknown until the answer', async () => {
  // The delay of 50 ms outlasts the 10 ms in `open`, so the state is first seen before the answer
  // and then, 80 ms later, after it.
  [held, delay] = [record(false), 50];
  const seller = await open();
  expect(seller.current.isKnown).toBe(false);
  await act(() => new Promise((resolve) => setTimeout(resolve, 80)));
  expect(seller.current).toMatchObject({ isKnown: true, subscriptionId: 7 });
});

test('an answer that was sent before the press does not undo it', async () => {
  // The first question starts with `held` as null and is answered after 50 ms. The press is
  // answered at once with id 7, so the old null arrives last and must not replace it.
  delay = 50;
  const seller = await open();
  [held, delay] = [record(false), 0];
  await act(() => seller.current.handleSubscription(null, { type }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 80)));
  expect(seller.current.subscriptionId).toBe(7);
});

test('an answer for the previous user changes nothing for the next one', async () => {
  const seller = await open();
  await restoreSession();
  await act(async () => {
    const answer = seller.current.handleSubscription(null, { type });
    // The other user signs in while the follow request is under way. Its promise still has to
    // settle, or the `await` below would hang.
    await acceptSignIn({ token: 'token', secureCookie: '', user: { id: 'other' } as AccountUser });
    await answer;
  });
  expect(seller.current.subscriptionId).toBeNull();
});

test('an unfollowed seller leaves the list of followed sellers, and the others stay', async () => {
  held = record(false);
  const query = { query: GetUserSubscriptionsDocument, variables: { input: { types: [type] } } };
  await client.query(query);
  const seller = await open();
  await act(() => seller.current.handleSubscription(7, { type }));
  // `readQuery` reads the cache alone, while the fake server would still list both subscriptions.
  // The array must match in length too, so 7 has to be gone and 8 has to remain.
  expect(client.readQuery(query)?.subscriptions?.subscriptions).toMatchObject([{ id: 8 }]);
});
