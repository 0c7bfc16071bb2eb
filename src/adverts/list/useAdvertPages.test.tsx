/*
 * Drives `useAdvertPages` through paging, refreshes, failures, and changes of subject, language
 * and own adverts. Tests that use `open` answer requests by hand: `askPage` leaves its promise
 * pending and records it in `asked`, so answers can come late or out of order. The indexes of
 * `asked` follow the order of the requests, and one request more or less shifts those after it.
 * The last two tests have pages that answer by themselves, and announce changes of own adverts
 * instead.
 */
import { act, renderHook } from '@testing-library/react';
import { Ad_State } from '@/config/schemaTypes';
import { i18n, languageReady } from '@/i18n/i18n';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { type AdvertPage, useAdvertPages } from './useAdvertPages';

type Page = AdvertPage<string>;
type Question = { loaded: number; answer: (rows: string) => Promise<void>; fail: () => Promise<void> };

let asked: Question[];

const askPage = (loaded: readonly Page[]) =>
  new Promise<Page>((resolve, reject) => {
    asked.push({
      loaded: loaded.length,
      // The filter drops empty words, so a text without words gives a page without rows.
      answer: (rows) => act(async () => resolve({ rows: rows.split(' ').filter(Boolean) })),
      fail: () => act(async () => reject(new Error('down'))),
    });
  });

const open = async (subject = 'cars', keepPreviousData = false) => {
  const { result, rerender } = renderHook(
    (props: { subject: string; skip?: boolean }) => useAdvertPages({ askPage, keepPreviousData, ...props }),
    { initialProps: { subject, skip: false } },
  );
  // Lets the first request go out before a test looks at `asked`.
  await act(async () => {});
  return {
    list: () => result.current,
    rows: () => result.current.rows.join(' '),
    more: () => act(async () => result.current.loadMore()),
    // `void` keeps `act` from waiting for the refresh, which the test answers only later.
    refresh: () => act(async () => void result.current.refresh()),
    // Ends the skip of `close` too, so searching for the same subject opens the list again.
    search: (another: string) => act(async () => rerender({ subject: another, skip: false })),
    close: () => act(async () => rerender({ subject, skip: true })),
  };
};

// The language is part of what the hook lists: if it changed during a test, the list would start
// again and the indexes would shift.
beforeAll(() => languageReady);
beforeEach(() => {
  asked = [];
});

it('loads one page at a time, and keeps the same array until a row is added', async () => {
  const { list, rows, more } = await open();
  expect(list().isLoading).toBe(true);
  // Without a loaded page `loadMore` asks nothing, so the question answered next is still the one
  // for the first page.
  await more();
  await asked[0]!.answer('a b');

  await more();
  await more();
  expect(asked.map(({ loaded }) => loaded)).toEqual([0, 1]);
  await asked[1]!.answer('c');
  expect(rows()).toBe('a b c');

  // A page without rows isn't added after others, so `pages` stays the same and the memo gives
  // back the same rows.
  const before = list().rows;
  await more();
  await asked[2]!.answer('');
  expect(list().rows).toBe(before);
  expect(list().isComplete).toBe(true);
});

it('drops late answers: after a refresh, of another subject, in another language', async () => {
  const { list, rows, more, refresh, search } = await open();
  await asked[0]!.answer('a');
  await more();
  await refresh();
  // A refresh that is already pending isn't asked for twice: the three questions are the first
  // page, the next page and one refresh.
  await refresh();
  expect(asked).toHaveLength(3);
  await asked[2]!.answer('b');
  await asked[1]!.answer('late');
  expect(rows()).toBe('b');

  await more();
  await search('flats');
  expect([rows(), list().isLoading]).toEqual(['', true]);
  await asked[3]!.answer('late');
  expect(rows()).toBe('');
  await act(() => i18n.changeLanguage(i18n.language === 'ro' ? 'ru' : 'ro'));
  // Question 4 was for flats in the former language, question 5 is for flats in the new one.
  await asked[5]!.answer('c');
  await asked[4]!.answer('late');
  expect(rows()).toBe('c');
});

it('keeps the rows when a page or a refresh fails, and can retry', async () => {
  const { list, rows, more, refresh } = await open();
  await asked[0]!.fail();
  expect(list().error?.message).toBe('down');
  await refresh();
  await asked[1]!.answer('a');
  expect(list().error).toBeUndefined();

  await more();
  await asked[2]!.fail();
  expect([rows(), list().nextFailure?.message]).toEqual(['a', 'down']);
  // The old pages are replaced only when a refresh succeeds, so after this failure `loadMore`
  // still asks for the page after `a`.
  await refresh();
  await asked[3]!.fail();
  expect([rows(), list().isRefreshing, list().error]).toEqual(['a', false, undefined]);
  await more();
  await asked[4]!.answer('b');
  expect([rows(), list().nextFailure]).toEqual(['a b', undefined]);
});

it('can keep showing the previous rows, but never appends to them', async () => {
  const { list, rows, more, refresh, search } = await open('cars', true);
  await asked[0]!.answer('a');
  await more();
  await search('flats');
  await asked[1]!.answer('late');
  expect([rows(), list().isPreviousData, list().isLoading]).toEqual(['a', true, true]);

  await asked[2]!.fail();
  // The row `a` belongs to cars while flats are listed. `loadMore` compares the subjects and asks
  // nothing, which is why three questions remain; otherwise flats would be added to cars.
  await more();
  expect([rows(), list().isPreviousData, list().failure?.message, asked.length]).toEqual([
    'a',
    true,
    'down',
    3,
  ]);
  await refresh();
  await asked[3]!.answer('b');
  expect([rows(), list().isPreviousData, list().failure]).toEqual(['b', false, undefined]);
});

it('shows its previous rows when it is opened again, until the first page is loaded', async () => {
  const { list, rows, close, search } = await open();
  await asked[0]!.answer('a b');
  await close();
  await search('cars');
  // The subject is the one that was loaded before, so its rows stay and the list doesn't count as
  // loading, though question 1 is pending.
  expect([rows(), list().isLoading]).toEqual(['a b', false]);
  await asked[1]!.fail();
  expect([rows(), list().error]).toEqual(['a b', undefined]);
  await close();
  await search('cars');
  // The first page replaces the earlier ones instead of joining them, so `b` is listed once.
  await asked[2]!.answer('b c');
  expect(rows()).toBe('b c');
});

it('applies changes of own adverts, also while a page is being loaded', async () => {
  const adverts = (...ids: string[]) => ids.map((id) => ({ id, state: Ad_State.AdStatePublic }));
  const pages = [adverts('1', '2'), adverts('3')];
  const { result } = renderHook(() =>
    useAdvertPages({ askPage: async ({ length }) => ({ rows: pages[length] ?? [] }) }),
  );
  await act(async () => {});
  await act(async () => {
    // Both changes arrive after the next page is requested and before it is added. The hook reads
    // its pages again when the answer is there; with those from before the request, advert 2 would
    // come back. Advert 9 isn't listed and changes nothing.
    result.current.loadMore();
    announceOwnAdverts({ ids: ['2', '9'], state: Ad_State.AdStateRemoved });
    announceOwnAdverts({ ids: ['1'], state: Ad_State.AdStateHidden });
  });
  expect(result.current.rows).toEqual([{ id: '1', state: Ad_State.AdStateHidden }, ...adverts('3')]);
});

it('updates an edited advert, but only the fields that its list has', async () => {
  const state = Ad_State.AdStatePublic;
  const rows = [{ id: '1', title: 'Golf', price: 5000 }, { id: '2' }];
  const { result } = renderHook(() => useAdvertPages({ askPage: async () => ({ rows }) }));
  await act(async () => {});
  // `mileage` is left out because the row has no such field, and `package` because edits don't
  // copy it. `state` is set on the changed row even though it had none.
  const now = { id: '1', state, title: 'Golf VII', price: 4500, mileage: 9, package: {} };
  act(() => announceOwnAdverts({ ids: ['1'], state, adverts: [now] }));
  expect(result.current.rows).toEqual([{ id: '1', state, title: 'Golf VII', price: 4500 }, { id: '2' }]);
});
