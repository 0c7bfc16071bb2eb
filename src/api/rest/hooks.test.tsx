/*
 * Checks the favourites and subscription hooks with a real Apollo client and cache, but with a
 * link that sends nothing. The link records every operation and answers it with nulls, or with the
 * error held in failure, so the tests can compare requests, cached marks, alerts and opened
 * routes. The record, the failure and the client are shared variables that are made anew before
 * each test. The favourites tests also put an advert into the cache first.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  InMemoryCache,
  Observable,
  type Operation,
} from '@apollo/client';
import { getMainDefinition, resultKeyNameFromField } from '@apollo/client/utilities';
import { renderHook } from '@testing-library/react';
import type { FieldNode } from 'graphql';
import type { PropsWithChildren } from 'react';
import { typePolicies } from '@/api/client/cachePolicies';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { signInAs } from '@/testing/signInAs';
import { AD_FAVORITE_FRAGMENT, GET_AD } from './ads';
import { SubscriptionTypes } from './subscriptions';
import { useFavoritesChanger } from './useFavoritesChanger';
import { useSubscriptions } from './useSubscriptions';

jest.mock('@/platform/alert');
jest.mock('@/platform/haptics');
jest.mock('@/routes/openRoute');

let operations: Operation[];
let failure: Error | undefined;
let client: ApolloClient<object>;

/** An answer without any values. */
const blank = ({ query }: Operation) => {
  // Expects a single root field without an alias, whose direct members are plain fields. Members
  // are keyed by alias where they have one, because a result uses those names: unreadCounter:
  // unread_counter would give unreadCounter with null.
  const [root] = getMainDefinition(query).selectionSet.selections as [FieldNode];
  const members = (root.selectionSet?.selections ?? []) as FieldNode[];
  return {
    data: {
      [root.name.value]: {
        ...Object.fromEntries(members.map((field) => [resultKeyNameFromField(field), null])),
        __typename: 'Answer',
      },
    },
  };
};

const link = new ApolloLink((operation) => {
  operations.push(operation);
  return failure ? new Observable((observer) => observer.error(failure)) : Observable.of(blank(operation));
});
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);
const sent = () => operations.map(({ operationName, variables }) => [operationName, variables]);

beforeEach(() => {
  jest.clearAllMocks();
  operations = [];
  failure = undefined;
  client = new ApolloClient({ cache: new InMemoryCache({ typePolicies }), link });
});

describe('favourite toggle', () => {
  const ad = { query: GET_AD, variables: { id: '7', lang: 'ro' } };
  // Reads the mark from three places: the advert's list item as a booster, its ordinary list item,
  // and the answer of the advert's own query. The ids imitate the cache's keys, including the
  // order of id and isBooster, so a change of the key fields in the type policies has to be
  // repeated here.
  const marks = () => [
    ...[true, false].map((isBooster) => {
      const id = `AdListItem:${JSON.stringify({ id: '7', isBooster })}`;
      return client.readFragment({ id, fragment: AD_FAVORITE_FRAGMENT })?.isFavorite;
    }),
    client.readQuery(ad)?.adResponse?.isFavorite,
  ];
  beforeEach(async () => {
    await client.query(ad);
    // Forgets the query for the advert, so that sent() shows the toggle's request alone.
    operations = [];
  });

  test.each([
    ['added', false, ['addAdToFavorites', { id: '7', input: { id: '7' } }]],
    ['removed', true, ['DeleteAdFromFavorites', { adsIds: ['7'], action: 'delete' }]],
  ])('%s at once, in every copy of the advert', async (_, isFavorite, request) => {
    const { result } = renderHook(useFavoritesChanger, { wrapper });
    // Not awaited yet: the marks have to change before the answer arrives.
    const toggled = result.current({ id: '7', isFavorite });

    expect(marks()).toEqual([!isFavorite, !isFavorite, !isFavorite]);
    await toggled;
    expect(sent()).toEqual([request]);
  });

  test.each([
    ['Network request failed', 1],
    ['Server trouble', 0],
  ])('taken back after "%s"', async (message, alerts) => {
    failure = new Error(message);
    const onError = jest.fn();
    const { result } = renderHook(useFavoritesChanger, { wrapper });
    await result.current({ id: '7', isFavorite: false }, { onError });

    expect(marks()).toEqual([false, false, false]);
    expect(onError).toHaveBeenCalledTimes(1);
    expect(showAlert).toHaveBeenCalledTimes(alerts);
  });
});

describe('company subscription', () => {
  const input = { type: SubscriptionTypes.COMPANIES, companyId: 'c1' };
  const use = () => renderHook(() => useSubscriptions({ location: 'here' }), { wrapper }).result.current;

  test('each action sends its own request', async () => {
    const { handleSubscription, changeSubscriptionNotifications } = use();
    // The first argument decides what is sent: null creates a subscription, an id deletes it. For
    // notifications, an id with the current state true sends topbar_enabled false, and null
    // creates a subscription here too.
    await handleSubscription(null, input);
    await handleSubscription('5', input);
    await changeSubscriptionNotifications('5', true, {}, input);
    await changeSubscriptionNotifications(null, false, {}, input);

    const created = { subscriptionType: 'company_ads', companyId: 'c1', input };
    expect(sent()).toEqual([
      ['CreateNewSubscription', expect.objectContaining({ ...created, lang: 'ro' })],
      ['DeleteUserSubscription', { subscription_id: '5' }],
      ['ChangeSubscriptionStatus', { subscription_id: '5', input: { topbar_enabled: false } }],
      ['CreateNewSubscription', expect.objectContaining(created)],
    ]);
  });

  test("the next user gets no alert about the former user's failure", async () => {
    failure = new Error('Network request failed');
    const { result } = renderHook(useFavoritesChanger, { wrapper });
    const sendings = [use().handleSubscription(null, input), result.current({ id: '7', isFavorite: false })];
    // The user changes while both requests are still pending, so their failures are handled under
    // the next user.
    signInAs({ id: 'next' });
    await Promise.all(sendings);
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('a second press creates no second subscription', async () => {
    const { handleSubscription, changeSubscriptionNotifications } = use();
    // All three calls start before any answer is there, so a creation under way has to block the
    // notifications call as well.
    await Promise.all([
      handleSubscription(null, input),
      handleSubscription(null, input),
      changeSubscriptionNotifications(null, false, {}, input),
    ]);
    expect(sent()).toHaveLength(1);
  });

  test.each([
    ['Subscriptions amount limit is reached', 1],
    ['Unauthorized', 1],
    ['Something else', 0],
  ])('refused with "%s"', async (error_message, sheets) => {
    // The hook has to go by result.error_message: the error's own text is 400 in all three cases,
    // yet the outcomes differ.
    failure = Object.assign(new Error('400'), { result: { error_message } });
    await use().handleSubscription(null, input);

    expect(openRoute).toHaveBeenCalledTimes(sheets);
    expect(showAlert).not.toHaveBeenCalled();
  });
});
