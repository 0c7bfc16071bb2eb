/*
 * Runs the hook of the sheet against a real Apollo client whose link records each input and
 * answers without a network. The tests compare what was sent, how often the sheet was closed and
 * which actions were reported. Each `open` builds its own client, cache and hook; the analytics
 * mock is shared and therefore cleared before each test.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { Subscriptions_SubscriptionStatus, type Subscriptions_SubscriptionTavlo } from '@/config/schemaTypes';
import { useSubscriptionModal } from './useSubscriptionModal';

jest.mock('@/analytics/analytics');

const { StatusActive, StatusExpired } = Subscriptions_SubscriptionStatus;
const search = { searchQuery: 'audi', categoryId: 658, subcategoryId: null };
/**
 * Has no `type`, so that member is undefined in the hook's input, and `toEqual` ignores undefined
 * members.
 */
const kept = { id: 7, title: 'Audi', noNotifications: false, status: StatusActive, search };

/** The gateway confirms the change, or answers nothing. */
function open(subscription: Subscriptions_SubscriptionTavlo, hasAnswer = true) {
  const sent: object[] = [];
  const link = new ApolloLink(({ variables: { input } }) => {
    sent.push(input);
    // The null answer carries no GraphQL error, so the hook has to notice by itself that nothing
    // was saved.
    return Observable.of({ data: { upsertSubscription: hasAnswer ? { ...subscription, ...input } : null } });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const close = jest.fn();
  const { result } = renderHook(() => useSubscriptionModal(subscription, close), {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  // `sheet` is a function because `result.current` is replaced at each rendering; a stored value
  // would keep old handlers.
  return { sheet: () => result.current, sent, close };
}

const reported = () => jest.mocked(addAnalyticsEvent).mock.calls.map(([, params]) => params?.action);

beforeEach(() => jest.clearAllMocks());

type Sheet = ReturnType<typeof useSubscriptionModal>;
// Each case holds the words for the test's name, the change, the members that should differ in the
// input and the reported actions in their order.
it.each<[string, (sheet: Sheet) => void, object, string[]]>([
  ['nothing', () => {}, {}, []],
  ['its name, as it was typed', ({ changeTitle }) => changeTitle(' Audi A4 '), { title: ' Audi A4 ' }, []],
  ['its notifications', (sheet) => sheet.switchNotifications(), { noNotifications: true }, ['deactivate']],
  ['itself', (sheet) => sheet.switchActive(), { status: StatusExpired }, ['delete']],
  [
    'both',
    (sheet) => {
      // Both calls belong to the same rendering, so this also proves that the second change
      // doesn't undo the first.
      sheet.switchNotifications();
      sheet.switchActive();
    },
    { noNotifications: true, status: StatusExpired },
    ['deactivate', 'delete'],
  ],
])('saves a search that has changed %s', async (_, change, changed, events) => {
  const { sheet, sent, close } = open(kept);
  act(() => change(sheet()));
  await act(async () => {
    // two presses before the next rendering
    sheet().save();
    sheet().save();
  });
  // The hook doesn't copy `search` into its input, so it is taken out of the expected record.
  const { search: _search, ...record } = kept;
  expect([sent, close.mock.calls.length, reported()]).toEqual([[{ ...record, ...changed }], 1, events]);
});

it('stays open and reports nothing when nothing was saved', async () => {
  const { sheet, close } = open(kept, false);
  // Without a real change the empty report would prove nothing, since an unchanged search reports
  // no action anyway.
  act(() => sheet().switchActive());
  await act(async () => sheet().save());
  expect([close.mock.calls.length, reported(), sheet().isRunning]).toEqual([0, [], false]);
});

it('requires a name until its field is left, and never for a search without one', () => {
  const { sheet } = open(kept);
  // Two spaces count as no name, because the title is trimmed for the check.
  act(() => sheet().changeTitle('  '));
  expect(sheet().hasTitleError).toBe(true);
  act(() => sheet().leaveTitle());
  expect(sheet().hasTitleError).toBe(false);
  expect(open({ ...kept, title: null }).sheet().hasTitleError).toBe(false);
});
