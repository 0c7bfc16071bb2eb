/*
 * Drives `useCachedPages` inside a real navigator and Apollo client, with the server's part played
 * by hand. The last link answers nothing by itself: it files each request in `questions`, and the
 * test later answers or fails it, so a test decides what happens while a request is pending.
 * `open` mounts the hook and returns helpers that read its latest result or act on it. The helpers
 * that cause updates run in `act` and have to be awaited before the rows are compared. The client,
 * `questions` and `gone` are shared by the helpers and replaced before each test; two tests swap
 * the link for a service that answers at once.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  from,
  fromPromise,
  gql,
  InMemoryCache,
  Observable,
  useQuery,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { typePolicies } from '@/api/client/cachePolicies';
import { changesLink, outdate } from '@/api/client/changes';
import { useCachedPages } from './useCachedPages';

type Answer = { cabinetAds?: { ads: { id: string }[] | null; total: number | null } };
/**
 * `asked` is the tab and the offset, with the page length added when it differs from `SIZE`: "all
 * 3" is the page after three rows, "all 0 to 5" a renewal of five rows in one request.
 */
type Question = {
  asked: string;
  answer: (ids: string | null, total?: number) => Promise<void>;
  fail: () => Promise<void>;
};

const OWN_ADVERTS = gql`
  query OwnAdverts($input: Input) {
    cabinetAds(input: $input) {
      ads {
        id
      }
      total
    }
  }
`;

/**
 * Well below the batch of ten rows in `appendInBatches`, so ordinary pages are added in one batch.
 */
const SIZE = 3;
let questions: Question[];
/**
 * Ids that `isUnlisted` reports. The hook's option reads this variable at each call, so a test can
 * assign a new array while the list is mounted.
 */
let gone: string[];
let client: ApolloClient<object>;

/**
 * An empty string gives an empty list, because the one empty id from `split` is left out. `null`
 * gives no list at all, which `loadPages` treats as a failure.
 */
const advertsOf = (ids: string | null, total: number | null) => ({
  __typename: 'Adverts',
  total,
  ads: ids === null ? null : ids.split(' ').flatMap((id) => (id ? { __typename: 'Advert', id } : [])),
});

const link = new ApolloLink(
  ({ variables: { input } }) =>
    new Observable((observer) => {
      const { skip, limit } = input.pagination;
      questions.push({
        asked: `${input.tab} ${skip}${limit === SIZE ? '' : ` to ${limit}`}`,
        answer: (ids, total) =>
          act(async () => {
            // Without a total the answer holds null, so `countRemaining` gives undefined and a
            // shrinking total can't be noticed.
            observer.next({ data: { cabinetAds: advertsOf(ids, total ?? null) } });
            observer.complete();
          }),
        fail: () => act(async () => observer.error(new Error('down'))),
      });
    }),
);

type Screens = { List: undefined; Advert: undefined };
const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();
/**
 * The native stack keeps List mounted beneath Advert, so going there and back changes the focus
 * without opening the list anew. The client is read at render time, which gives each test the one
 * made in `beforeEach`.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="List">{() => children}</Stack.Screen>
        <Stack.Screen name="Advert">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </ApolloProvider>
);

type Props = {
  tab: string;
  trustsCache?: boolean;
  overlapsPages?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
};

const useOwnAdverts = ({ tab, fetchPolicy, ...options }: Props) =>
  useCachedPages(
    useQuery<Answer>(OWN_ADVERTS, {
      variables: { input: { tab, pagination: { skip: 0, limit: SIZE } } },
      fetchPolicy,
    }),
    {
      rowsOf: ({ cabinetAds }) => cabinetAds?.ads,
      idOf: ({ id }) => id,
      isUnlisted: ({ id }) => gone.includes(id),
      totalOf: ({ cabinetAds }) => cabinetAds?.total,
      ...options,
    },
  );

const open = async (initialProps: Props = { tab: 'all' }) => {
  const { result, rerender, unmount } = renderHook(useOwnAdverts, { initialProps, wrapper });
  // Lets the effects of mounting run, so that the first request is in `questions` before a test
  // calls `last()`.
  await act(async () => {});
  return {
    list: () => result.current,
    rows: () => result.current.rows.map(({ id }) => id).join(' '),
    more: () => act(async () => result.current.loadMore()),
    refresh: () => act(async () => void result.current.refresh()),
    // Replaces all props: options such as `trustsCache` don't carry over to the chosen tab.
    choose: (tab: string) => act(async () => rerender({ tab })),
    close: unmount,
  };
};
/**
 * Evicts the adverts themselves, not the list. The list keeps references to them, which the cache
 * skips when it reads.
 */
const remove = (...ids: string[]) =>
  act(async () => {
    for (const id of ids) client.cache.evict({ id: `Advert:${id}` });
    // the client tells its queries a moment later
    await new Promise((resolve) => setTimeout(resolve));
  });
const asked = () => questions.map((question) => question.asked).join(', ');
const last = () => questions.at(-1)!;

beforeEach(() => {
  // Frames come as soon as pending promises are handled, so all batches of a page are added within
  // the `act` that answers it. With real frames the rows would appear after the assertions.
  jest.spyOn(window, 'requestAnimationFrame').mockImplementation((draw) => {
    Promise.resolve(0).then(draw);
    return 0;
  });
  questions = [];
  gone = [];
  client = new ApolloClient({
    cache: new InMemoryCache({ typePolicies }),
    link: from([changesLink, link]),
  });
});

it('loads one page at a time after the loaded rows, and shows each row once', async () => {
  const { list, rows, more } = await open();
  expect([asked(), list().isLoading]).toEqual(['all 0', true]);
  // The end is reached while the first page is pending. It is remembered, and the answer below
  // sends "all 3" without another call.
  await more();
  await last().answer('1 2 3');
  expect([rows(), list().isLoading]).toEqual(['1 2 3', false]);

  await more();
  await more();
  // Row 3 comes twice. The screen gets it once, but the cache holds five rows, and the offset
  // counts those: the next request is "all 5", not "all 4".
  await last().answer('3 4');
  expect(rows()).toBe('1 2 3 4');
  await more();
  await last().fail();
  expect([rows(), list().nextFailure?.message, list().error]).toEqual(['1 2 3 4', 'down', undefined]);

  // An empty page has to leave the array itself unchanged, not just its content, or the screen
  // would render its rows again for nothing.
  const before = list().rows;
  await more();
  await last().answer('');
  await more();
  expect(asked()).toBe('all 0, all 3, all 5, all 5');
  expect([list().isComplete, list().rows === before]).toEqual([true, true]);
});

it('continues after a page of loaded rows, which new rows have pushed down', async () => {
  const { list, rows, more } = await open();
  await last().answer('4 5 6');
  await more();
  // Every row is already loaded, so the page isn't added. `loadNext` renews the three loaded rows
  // first ("all 0") and then asks for "all 3" again, this time without another renewal.
  await last().answer('4 5 6');
  expect([rows(), last().asked]).toEqual(['4 5 6', 'all 0']);
  await last().answer('1 2 3');
  // the client tells its queries a moment after the change
  await waitFor(() => expect([rows(), last().asked]).toEqual(['1 2 3', 'all 3']));
  await last().answer('4 5 6');
  expect([rows(), list().isComplete]).toEqual(['1 2 3 4 5 6', false]);
});

// With totals, 6 - 3 leaves three rows after the first answer, but 5 - 3 only two after the next:
// a loaded row is gone. With overlapping pages the request starts at 2 instead of 3, and its first
// row should be the loaded 3 but is 4.
it.each<[string, Props, string, number | undefined]>([
  ['the total shrinks', { tab: 'all' }, '5 6', 5],
  ['the last loaded row is missing', { tab: 'all', overlapsPages: true }, '4 5 6', undefined],
])('drops rows that another phone has removed, and skips none: %s', async (_, props, page, total) => {
  const { list, rows, more } = await open(props);
  await last().answer('1 2 3', total && total + 1);
  await more();
  const next = last().asked;
  // without row 2 the others have moved up
  await last().answer(page, total);
  expect([last().asked, list().isLoadingMore]).toEqual(['all 0', true]);
  await last().answer('1 3 4', total);
  expect(last().asked).toBe(next);
  await last().answer(page, total);
  expect(rows()).toBe('1 3 4 5 6');
});

it('opens with the first cached page, and replaces all cached rows by one answer', async () => {
  const first = await open();
  await last().answer('1 2 3');
  await first.more();
  await last().answer('4 5 6');
  first.close();

  const { list, rows, more } = await open();
  expect([rows(), list().isLoading, asked()]).toEqual(['1 2 3', false, 'all 0, all 3, all 0']);
  await last().answer('0 1 2');
  expect(rows()).toBe('0 1 2');
  // An offset of 3 shows that the cached second page is gone too. Had 4 5 6 stayed in the cache
  // behind the new rows, they would have been counted.
  await more();
  expect(last().asked).toBe('all 3');
});

it('can open and be shown again without a request, unless it is empty', async () => {
  const first = await open();
  await last().answer('1 2 3');
  first.close();

  const { rows } = await open({ tab: 'all', trustsCache: true });
  await act(async () => navigation.navigate('Advert'));
  outdate(['cabinetAds']);
  await act(async () => navigation.goBack());
  expect([rows(), asked()]).toEqual(['1 2 3', 'all 0']);
  // Even a list that trusts its cache starts again once its rows are gone, since the server may
  // have more.
  await remove('1', '2', '3');
  expect([rows(), asked()]).toEqual(['', 'all 0, all 0']);
});

it('shows the previous rows until the new list is loaded, and drops late pages of the previous one', async () => {
  const { list, rows, more, choose } = await open();
  await last().answer('1 2 3');
  await more();
  const late = last();
  await choose('hidden');
  expect([rows(), list().isPreviousData, list().isLoading]).toEqual(['1 2 3', true, true]);
  // Answers the page of the tab that was left. It must not reach the cache either: "1 2 3" without
  // 4 is what the first tab shows when it is chosen again.
  await late.answer('4');
  await last().answer('7');
  expect([rows(), list().isPreviousData, list().isLoading]).toEqual(['7', false, false]);
  await choose('all');
  expect([rows(), asked()]).toEqual(['1 2 3', 'all 0, all 3, hidden 0, all 0']);
  await choose('blocked');
  await last().fail();
  expect([rows(), list().isPreviousData, !!list().error]).toEqual(['', false, true]);
});

it('neither skips nor restores rows when rows are removed or refreshed during a request', async () => {
  const { list, rows, more, refresh } = await open();
  await last().answer('1 2 3');
  await more();
  await remove('2');
  // The page was requested at offset 3, but without row 2 the server has 4 at offset 2. Adding 5 6
  // would skip it, so the page is dropped and requested at 2.
  await last().answer('5 6');
  expect(asked()).toBe('all 0, all 3, all 2');
  await last().answer('4 5 6');
  expect(rows()).toBe('1 3 4 5 6');

  await more();
  const late = last();
  await refresh();
  await refresh();
  // The refresh has dropped the pending page but remembers that the end was reached, so this adds
  // nothing. The page is requested at 2 once the refresh has brought two rows.
  await more();
  expect(asked()).toBe('all 0, all 3, all 2, all 5, all 0');
  await last().answer('1 3');
  await late.answer('7 8');
  expect([rows(), list().isRefreshing, last().asked]).toEqual(['1 3', false, 'all 2']);
  await remove('1', '3');
  expect([rows(), list().isLoading]).toEqual(['', true]);
  // Answers "all 2", which was sent when two rows were loaded. None are left, so the answer is
  // dropped and the page is requested from 0.
  await last().answer('');
  expect(last().asked).toBe('all 0');
  await last().answer('');
  expect([list().isComplete, list().isLoading, list().error]).toEqual([true, false, undefined]);
});

it('adds a long page in batches, also when rows are removed or refreshed meanwhile', async () => {
  const frames: FrameRequestCallback[] = [];
  const { list, rows, more, refresh } = await open();
  await last().answer('1 2 3');
  // From here on frames wait for `draw`, which runs those requested so far. A batch needs two
  // draws to be shown, and a third before the next one is written.
  jest.spyOn(window, 'requestAnimationFrame').mockImplementation((draw) => frames.push(draw));
  const draw = () =>
    act(async () => {
      for (const frame of frames.splice(0)) frame(0);
    });
  await more();
  await last().answer('4 5 6 7 8 9 10 11 12 13 14 15');
  await draw();
  await draw();
  expect([rows(), list().isLoadingMore]).toEqual(['1 2 3 4 5 6 7 8 9 10 11 12 13', true]);
  // Row 2 goes between the two batches. Each batch is placed at the row count of that moment, so
  // 14 and 15 follow directly after the twelve rows left.
  await remove('2');
  for (let frame = 0; frame < 3; frame += 1) await draw();
  expect([rows(), list().isLoadingMore]).toEqual(['1 3 4 5 6 7 8 9 10 11 12 13 14 15', false]);

  await more();
  await last().answer('16 17 18 19 20 21 22 23 24 25 26');
  // Ten of the eleven rows are in the cache by now, but not shown. The refresh replaces them, and
  // the batch loop stops before row 26 because its request is no longer current.
  await refresh();
  await last().answer('0 1 3');
  for (let frame = 0; frame < 6; frame += 1) await draw();
  expect([rows(), asked()]).toEqual(['0 1 3', 'all 0, all 3, all 14, all 0, all 3']);
});

it('loads further pages after another query has replaced a complete list by its first page', async () => {
  const { list, rows, more } = await open();
  await last().answer('1 2 3');
  await more();
  await last().answer('4');
  await more();
  await last().answer('');
  expect(list().isComplete).toBe(true);
  // This request isn't the hook's own. The shorter list in the cache has to reopen a list that was
  // complete, or rows after the third could no longer be loaded.
  act(() => void client.reFetchObservableQueries());
  await last().answer('1 2 3');
  await waitFor(() => expect([rows(), list().isComplete]).toEqual(['1 2 3', false]));
  await more();
  expect(last().asked).toBe('all 3');
});

it('stays complete without a request when its only row was removed', async () => {
  const { list, rows, more } = await open();
  await last().answer('1');
  await more();
  await last().answer('');
  // Unlike a list that may go on, a complete one has nothing left to ask for when it becomes
  // empty.
  await remove('1');
  expect([rows(), list().isComplete, asked()]).toEqual(['', true, 'all 0, all 1']);
});

it('keeps rows that the server no longer lists, but leaves them out of the next offset', async () => {
  const { rows, more } = await open();
  await last().answer('1 2 3');
  gone = ['2'];
  await more();
  // The server counts 1 and 3, so its next row is at offset 2. In the cache the page still goes
  // after all three rows, and hidden row 2 stays in place.
  expect(last().asked).toBe('all 2');
  await last().answer('4');
  expect(rows()).toBe('1 2 3 4');
});

it('keeps the rows when a refresh fails, and treats an answer without a list as a failure', async () => {
  const { list, rows, refresh } = await open();
  await last().answer(null);
  expect([rows(), !!list().error]).toEqual(['', true]);
  await refresh();
  await last().answer('1');
  expect([rows(), list().failure]).toEqual(['1', undefined]);
  await refresh();
  await last().fail();
  // `error` is for a list with nothing to show. When old rows remain, the failed refresh is told
  // by `failure` alone.
  expect([rows(), list().error, list().failure?.message]).toEqual(['1', undefined, 'down']);
});

it('shows the rows of a renewal after a failed start', async () => {
  const { list, rows } = await open();
  await last().fail();
  await act(async () => void list().renew());
  await last().answer('1 2');
  expect([rows(), list().error, asked()]).toEqual(['1 2', undefined, 'all 0, all 0']);
});

it('fails once when cached rows may not be shown', async () => {
  const first = await open();
  await last().answer('1 2 3');
  first.close();

  const { rows, list } = await open({ tab: 'all', fetchPolicy: 'network-only' });
  await last().fail();
  // The first "all 0" belongs to the earlier mount, so the failed request was sent once and not
  // repeated.
  expect([rows(), list().error?.message, asked()]).toEqual(['', 'down', 'all 0, all 0']);
});

it('requests a page without readable rows once', async () => {
  let notifications: (string | null)[] = ['1', '2', '3'];
  let asked = 0;
  const service = async () => {
    asked += 1;
    return { data: { notificationsResponse: { __typename: 'List', notifications } } };
  };
  client.setLink(new ApolloLink(() => fromPromise(service())));
  const query = gql`
    query Notifications($skip: Int, $limit: Int) {
      notificationsResponse(skip: $skip, limit: $limit) {
        notifications
      }
    }
  `;
  const variables = { skip: 0, limit: SIZE };
  const { result } = renderHook(
    () =>
      useCachedPages(
        useQuery<{ notificationsResponse?: { notifications: string[] } }>(query, { variables }),
        {
          rowsOf: ({ notificationsResponse }) => notificationsResponse?.notifications,
          idOf: (id) => id,
        },
      ),
    { wrapper },
  );
  await waitFor(() =>
    expect([result.current.isLoading, result.current.rows]).toEqual([false, ['1', '2', '3']]),
  );

  // Unreadable rows aren't added, so the copy's count stays at 0. The renewal has to stop there,
  // or it would ask for the same offset without end.
  notifications = [null, null];
  asked = 0;
  await act(async () => void result.current.renew());
  await waitFor(() => expect(result.current.isComplete).toBe(true));
  // the renewal, and the first page of what is empty now
  expect([result.current.rows, asked]).toEqual([[], 2]);
});

it('requests nothing after a short page, where that ends the list', async () => {
  let total = 48;
  const asked: string[] = [];
  const service = async ({ skip, limit }: { skip: number; limit: number }) => {
    asked.push(`${skip} to ${limit}`);
    const contacts = Array.from({ length: Math.min(limit, total - skip) }, (_, i) => ({
      contact_user_id: `${skip + i}`,
    }));
    // `endReached` is null in every answer, so a true value can only come from the cache policy
    // when it joins a short page.
    return { data: { userMessageList: { __typename: 'UserMessageList', contacts, endReached: null } } };
  };
  client.setLink(new ApolloLink(({ variables }) => fromPromise(service(variables as never))));
  const query = gql`
    query Conversations($skip: Int, $limit: Int) {
      userMessageList(skip: $skip, limit: $limit) {
        contacts
        endReached
      }
    }
  `;
  type Conversations = {
    userMessageList?: { contacts: { contact_user_id: string }[]; endReached: boolean | null };
  };
  const { result } = renderHook(
    () =>
      useCachedPages(useQuery<Conversations>(query, { variables: { skip: 0, limit: 20 } }), {
        rowsOf: ({ userMessageList }) => userMessageList?.contacts,
        idOf: ({ contact_user_id }) => contact_user_id,
        hasNext: (_, { userMessageList }) => !userMessageList?.endReached,
      }),
    { wrapper },
  );
  // The third page has 48 - 40 = 8 rows of 20, which ends the list. The last `loadMore`, at 48
  // rows, must therefore send nothing.
  for (const held of [20, 40, 48]) {
    await waitFor(() =>
      expect([result.current.isLoadingMore, result.current.rows.length]).toEqual([false, held]),
    );
    await act(async () => result.current.loadMore());
  }
  total = 7;
  // Asks for all 48 loaded rows at once, as that is below the limit per request. Seven rows are a
  // short page, so no request for the other 41 follows.
  await act(() => result.current.renew());
  await waitFor(() => expect(result.current.rows).toHaveLength(7));
  expect(asked).toEqual(['0 to 20', '20 to 20', '40 to 20', '0 to 48']);
});

it('renews all loaded rows when it comes back to the front after a change', async () => {
  const { rows, more } = await open();
  await last().answer('1 2 3');
  await more();
  await last().answer('4 5');
  const leaveAndReturn = async (run?: () => unknown) => {
    await act(async () => navigation.navigate('Advert'));
    run?.();
    await act(async () => navigation.goBack());
  };

  await leaveAndReturn();
  expect(questions).toHaveLength(2);
  const publish = () => {
    // The link reads `input.pagination` of every operation and would throw without it.
    const variables = { input: { pagination: {} } };
    client.mutate({
      mutation: gql`mutation PublishAd($input: Input) { publishAd(input: $input) }`,
      variables,
    });
    // The mutation has landed in `questions` too. It is taken out so that `last()` and the counts
    // below refer to the list's requests.
    questions.pop();
  };
  await leaveAndReturn(publish);
  expect(last().asked).toBe('all 0 to 5');
  await last().answer('0 1 2 3 4');
  await waitFor(() => expect(rows()).toBe('0 1 2 3 4'));
  await leaveAndReturn();
  expect(questions).toHaveLength(3);
});
