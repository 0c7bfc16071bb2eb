/*
 * Drives `useSubscriptions` through a real Apollo client whose last link keeps each request in
 * `asked` until the test answers or loses it. A test opens the hook, presses its actions and
 * settles requests by operation name, so it decides what is still unanswered at each press. The
 * searched query is global state and the user check reads a module variable, so both have to be
 * put back between tests. A check needs time to go out before it is answered, which `found` allows
 * for.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  from,
  gql,
  InMemoryCache,
  Observable,
} from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { typePolicies } from '@/api/client/cachePolicies';
import { changesLink } from '@/api/client/changes';
import { ignoreLateAnswers } from '@/api/client/ignoreLateAnswers';
import { pendingQueriesLink } from '@/api/client/pendingQueries';
import { limitError } from '@/config/errorTexts';
import { languageReady } from '@/i18n/i18n';
import { AuthContext, authActions } from '@/platform/account/auth';
import type { AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { useSubscriptions } from './useSearchSubscription';

jest.mock('@/analytics/analytics');
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
let mockIsSameUser = true;
jest.mock('@/platform/account/session', () => ({
  ...jest.requireActual('@/platform/account/session'),
  // Reads the variable when the inner check is called, not when it is made, so a test can change
  // the user between a press and an answer.
  sameUserCheck: () => () => mockIsSameUser,
}));
/**
 * Holds the listener registered last, whatever its event; a test calls it as if the screen had
 * come back.
 */
let mockComeBack: () => void;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'search-results' }),
  useNavigation: () => ({
    isFocused: () => true,
    addListener: (_: string, listener: () => void) => {
      mockComeBack = listener;
      return () => {};
    },
  }),
  useFocusEffect: () => {},
}));

type Asked = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: whatever was sent
  input: any;
  /**
   * Sends data, with GraphQL errors if given; `lose` fails the request like a broken network,
   * which leaves open whether the server acted.
   */
  answer: (data: object, errors?: { message: string }[]) => Promise<void>;
  lose: () => Promise<void>;
};

let asked: Asked[];
/**
 * Takes the newest request, as a check is often sent again; if there is none, using the result
 * throws.
 */
const last = (name: string) => asked.filter((request) => request.name === name).at(-1)!;
const count = (name: string) => asked.filter((request) => request.name === name).length;

/**
 * Ends the link chain, so a request appears here only once the links before it have let it
 * through.
 */
const gateway = new ApolloLink(
  ({ operationName: name, variables: { input } }) =>
    new Observable((observer) => {
      asked.push({
        name,
        input,
        answer: (data, errors) =>
          act(async () => {
            observer.next({ data, errors });
            observer.complete();
            // A timer fires after the pending promise callbacks, so the hook has reacted to the
            // answer before `act` ends.
            await new Promise((resolve) => setTimeout(resolve));
          }),
        lose: () =>
          act(async () => {
            observer.error(new Error('Network request failed'));
            await new Promise((resolve) => setTimeout(resolve));
          }),
      });
    }),
);

/**
 * With `noNotifications` null the notifications count as off, because the hook compares with
 * exactly `false`; a test that needs them on overrides it.
 */
const unread = { type: null, noNotifications: null, status: null, dates: null, search: null, userAds: null };
const saved = (id: number, title: string) => ({
  __typename: 'Subscriptions_SubscriptionTavlo',
  ...unread,
  id,
  title,
});
/** After a change, the check is sent with a short delay. */
const untilChecked = () => act(() => new Promise((resolve) => setTimeout(resolve, 60)));
const found = async (id?: number, title = '') => {
  // Without the wait, `last` could still return the previous check, which has been settled
  // already.
  await untilChecked();
  await last('SubscriptionExists').answer({ subscriptionExists: id === undefined ? null : saved(id, title) });
};

const search = (query: string) => act(async () => void patch(filtersLocalState, { search: { query } }));

/**
 * The default replaces only `undefined`: `open({})` keeps the empty user and renders as a visitor,
 * with `isLogined` false.
 */
async function open(user: Partial<AccountUser> | undefined = { userId: 'u1' }) {
  const client = ignoreLateAnswers(
    new ApolloClient({
      link: from([changesLink, pendingQueriesLink, gateway]),
      cache: new InMemoryCache({ typePolicies }),
    }),
  );
  const auth = { isInitialDataLoading: false, connectedAccounts: [], ...authActions };
  const wrapper = ({ children }: PropsWithChildren) => (
    <AuthContext.Provider value={{ ...auth, isLogined: !!user.userId, currentUser: user as AccountUser }}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </AuthContext.Provider>
  );
  const { result } = renderHook(useSubscriptions, { wrapper });
  // Doesn't wait for the action's own promise: a save ends only after answers that the test gives
  // later, so waiting would hang.
  const press = (action: 'openModal' | 'openModalInList' | 'handleSubscription' | 'closeModal') =>
    act(async () => void result.current[action]());
  return { client, hook: () => result.current, press };
}

beforeAll(() => languageReady);
beforeEach(async () => {
  asked = [];
  await signInAs({ id: 'u1' });
  // Comes after signing in, so that no calls made there are counted.
  jest.clearAllMocks();
  await search('octavia');
});

it('saves a search under its default title, and only once if the button is pressed repeatedly', async () => {
  const { hook, press } = await open();
  // a record without an id is none
  await found(0);
  await press('openModalInList');
  expect(hook().subscriptionData.title).toBe(`octavia  - ${new Date().toLocaleDateString()}`);

  await press('handleSubscription');
  // The first save is unanswered, so this press finds a request running and is dropped.
  await press('handleSubscription');
  expect(count('UpsertSubscription')).toBe(1);
  // No record was found, so `id` is null, and the window's notifications start off, which is sent
  // as `noNotifications: true`.
  expect(last('UpsertSubscription').input).toMatchObject({
    id: null,
    noNotifications: true,
    search: { searchQuery: 'octavia', filters: [] },
  });
  await last('UpsertSubscription').answer({ upsertSubscription: saved(7, 'octavia') });
  // The window has closed, but the save counts as running until its follow-up check ends, so this
  // press is dropped too.
  await press('handleSubscription');
  expect([hook().visibility, count('UpsertSubscription')]).toEqual([false, 1]);
  await found(7, 'octavia');
  expect([hook().isSaving, hook().subscriptionExists]).toEqual([false, true]);
  expect(addAnalyticsEvent).toHaveBeenCalledWith(
    'subscribe',
    expect.objectContaining({ location: 'search_results', action: 'success', subscription_id: 7 }),
  );
});

it('puts a new saved search at the top of the cached list, and leaves a renamed one in its place', async () => {
  const { client, press } = await open();
  const query = gql`
    query Saved($input: Any) {
      subscriptions(input: $input) {
        subscriptions {
          id
        }
        count
      }
    }
  `;
  const list = { query, variables: { input: { types: ['TYPE_SEARCH'] } } };
  const rows = [saved(5, 'fabia'), saved(4, 'kodiaq')];
  client.writeQuery({
    ...list,
    data: { subscriptions: { __typename: 'List', subscriptions: rows, count: 2 } },
  });
  await found();
  // The first round finds nothing stored and creates record 7; the second knows its id and renames
  // it. Only the first may add a row, so the count goes from 2 to 3.
  for (const title of ['octavia', 'Octavia']) {
    await press('openModal');
    await press('handleSubscription');
    await last('UpsertSubscription').answer({ upsertSubscription: saved(7, title) });
    await found(7, title);
  }
  expect(client.readQuery(list).subscriptions).toMatchObject({
    subscriptions: [{ id: 7 }, { id: 5 }, { id: 4 }],
    count: 3,
  });
});

it('waits for a slow check, and updates a search that is already saved', async () => {
  const { hook, press } = await open();
  await press('openModalInList');
  await press('handleSubscription');
  expect(hook().isSaving).toBe(true);
  await found(7, 'Octavia');
  // No title was typed, so finding record 7 leaves nothing to save and the window just closes.
  expect([hook().visibility, hook().subscriptionExists, count('UpsertSubscription')]).toEqual([
    false,
    true,
    0,
  ]);

  await search('fabia');
  await press('openModalInList');
  await act(async () => hook().handleTitle('Fabia roșie'));
  await press('handleSubscription');
  await found(8, 'Fabia');
  // The id comes from the late check, the title from the window: what was typed wins over 'Fabia'.
  expect(last('UpsertSubscription').input).toMatchObject({ id: 8, title: 'Fabia roșie' });
});

it('keeps what is stored if the search turns out to be saved after its window opened', async () => {
  const { hook, press } = await open();
  const subscriptionExists = { ...saved(7, 'Octavia'), noNotifications: false };
  const answerCheck = async () => {
    await untilChecked();
    await last('SubscriptionExists').answer({ subscriptionExists });
  };
  await press('openModalInList');
  await answerCheck();
  await press('handleSubscription');
  // Nothing was typed, so the window's defaults must not overwrite the stored title and
  // notifications.
  expect([hook().visibility, count('UpsertSubscription')]).toEqual([false, 0]);

  await search('octavia break');
  await press('openModalInList');
  await act(async () => hook().handleTitle('Break'));
  await press('handleSubscription');
  await answerCheck();
  // Only the title was changed; sending the window's initial setting would have given
  // `noNotifications: true`.
  expect(last('UpsertSubscription').input).toMatchObject({ id: 7, title: 'Break', noNotifications: false });
});

it('saves nothing if another user has signed in meanwhile', async () => {
  const { press } = await open();
  await press('openModalInList');
  await press('handleSubscription');
  // The press is still waiting for its check; the user is compared after that wait, before a save
  // would be sent.
  mockIsSameUser = false;
  await found();
  expect(count('UpsertSubscription')).toBe(0);
  // `clearAllMocks` doesn't touch a plain variable, so the tests that follow need it set back.
  mockIsSameUser = true;
});

it('repeats a failed check whether the search is saved', async () => {
  const { hook } = await open();
  await last('SubscriptionExists').lose();
  // Coming back triggers the repeat; `found` then answers the new request, not the lost one.
  mockComeBack();
  await found(7, 'Octavia');
  expect(hook().subscriptionExists).toBe(true);
});

it('renames a saved search without switching its notifications off', async () => {
  const { hook, press } = await open();
  await untilChecked();
  const subscriptionExists = { ...saved(7, 'Octavia'), noNotifications: false };
  await last('SubscriptionExists').answer({ subscriptionExists });
  await press('openModal');
  await act(async () => hook().handleTitle('Octavia break'));
  await press('handleSubscription');
  // The stored `false` becomes `notifications: true` in the window and is negated back to `false`
  // when sent.
  expect(last('UpsertSubscription').input).toMatchObject({ id: 7, noNotifications: false });
});

it('never replaces or deletes the saved search of a previous query', async () => {
  const { hook, press } = await open();
  await found(7, 'Octavia');
  await search('kodiaq');
  await press('openModalInList');
  // Record 7 belongs to 'octavia'. Once the query has changed, the header press must open the
  // window instead of deleting it.
  expect([hook().visibility, count('DeleteSubscription')]).toEqual([true, 0]);
  await act(async () => hook().handleTitle('Kodiaq roșu'));
  await press('handleSubscription');
  // the late check must not replace the typed title
  await found();
  expect(last('UpsertSubscription').input).toMatchObject({ id: null, title: 'Kodiaq roșu' });
});

it('shows why a save was refused, but not in the window of another search', async () => {
  const { hook, press } = await open();
  await found(7, 'Octavia');
  await press('openModal');
  expect(hook().subscriptionData.title).toBe('Octavia');
  await press('handleSubscription');
  expect(last('UpsertSubscription').input.id).toBe(7);
  // The server did answer, with a refusal, so the window stays open and shows the message.
  await last('UpsertSubscription').answer({ upsertSubscription: null }, [{ message: limitError }]);
  expect(hook().visibility).toBe(true);
  expect(hook().subscriptionData.err.graphQLErrors[0]?.message).toBe(limitError);

  await press('handleSubscription');
  await press('closeModal');
  await search('kodiaq');
  await found();
  await press('openModal');
  await last('UpsertSubscription').answer({ upsertSubscription: saved(7, 'Octavia') });
  // The late success may close only the window it was sent from, not the one opened since for
  // 'kodiaq'.
  expect(hook().visibility).toBe(true);
});

it('checks a save whose answer was lost before saving again', async () => {
  const { hook, press } = await open();
  await found();
  await press('openModal');
  await press('handleSubscription');
  await last('UpsertSubscription').lose();
  // A lost answer doesn't tell whether the server saved, so the save keeps running until a check
  // has ended.
  expect([hook().visibility, hook().isSaving]).toEqual([true, true]);
  await found(7, 'octavia');
  expect([hook().visibility, hook().isSaving, hook().subscriptionExists]).toEqual([false, false, true]);

  await press('openModal');
  await press('handleSubscription');
  await last('UpsertSubscription').lose();
  // The record existed before this save, so its presence proves nothing: its title isn't the one
  // sent, and the save counts as failed.
  await found(7, 'fabia');
  expect([hook().visibility, !!hook().subscriptionData.err.networkError]).toEqual([true, true]);
  await press('handleSubscription');
  expect([hook().isSaving, last('UpsertSubscription').input.id]).toEqual([true, 7]);
});

it('shows a failed save in an alert if its window was closed meanwhile', async () => {
  const { press } = await open();
  await found();
  await press('openModal');
  await press('handleSubscription');
  await press('closeModal');
  await last('UpsertSubscription').lose();
  // The check finds nothing saved, so the save did fail; with its window closed, only an alert can
  // show that.
  await found();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('remembers a successful save while the check fails', async () => {
  const { hook, press } = await open();
  await last('SubscriptionExists').lose();
  await press('openModal');
  await found();
  await press('handleSubscription');
  await last('UpsertSubscription').answer({ upsertSubscription: saved(7, 'octavia') });
  await untilChecked();
  await last('SubscriptionExists').lose();
  // The failed check gives no answer, so the record from the save's own answer must be kept.
  expect([hook().isSaving, hook().subscriptionExists]).toEqual([false, true]);
  await press('openModalInList');
  expect(last('DeleteSubscription').input).toEqual({ id: 7 });
});

it('deletes a saved search from the header at once', async () => {
  const { hook, press } = await open();
  await found(7, 'Octavia');
  await press('openModalInList');
  await press('openModalInList');
  expect([count('DeleteSubscription'), last('DeleteSubscription').input]).toEqual([1, { id: 7 }]);
  await last('DeleteSubscription').answer({ deleteSubscription: true });
  await found();
  expect([hook().visibility, hook().subscriptionExists]).toEqual([false, false]);
});

it('shows a failed deletion, unless the search is gone', async () => {
  const { hook, press } = await open();
  await found(7, 'Octavia');
  await press('openModalInList');
  await last('DeleteSubscription').lose();
  await found(7, 'Octavia');
  expect([hook().isDeleting, hook().subscriptionExists]).toEqual([false, true]);
  expect(showAlert).toHaveBeenCalledTimes(1);

  await press('openModalInList');
  await last('DeleteSubscription').lose();
  // Nothing is stored any more, so the lost deletion needs no message and the number of alerts
  // stays at one.
  await found();
  expect([hook().isDeleting, hook().subscriptionExists]).toEqual([false, false]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('asks a visitor to sign in', async () => {
  await expireSignIn();
  const { press } = await open({});
  await press('openModal');
  await press('openModalInList');
  expect(openRoute).toHaveBeenCalledTimes(2);
  // Not even the check is sent for a visitor.
  expect(asked).toEqual([]);
});
