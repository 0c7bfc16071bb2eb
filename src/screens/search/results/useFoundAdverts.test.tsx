/*
 * Runs the results hook against a gateway in memory and compares the ids it shows, its error and
 * the `skip` of the requests it sends. The tests steer the gateway by changing `adverts`,
 * `lastSkip` and the two flags between calls of `open` and `more`. `beforeEach` renews the list,
 * the log and `lastSkip`, but not the flags or the search query: these outlive a test, so a test
 * that changes them has to put them back.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Ad_State } from '@/config/schemaTypes';
import { languageReady } from '@/i18n/i18n';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { useFoundAdverts } from './useFoundAdverts';

/** The server's results, newest first. */
let adverts: number[];
/**
 * The `skip` of each request in the order sent, failed ones included, because the gateway notes it
 * before it looks at `isOffline`.
 */
let skips: number[];
let isOffline = false;
let hasNoList = false;
/** A higher `skip` is answered as if it were this one. */
let lastSkip: number;

const gateway = new ApolloLink(({ variables }) => {
  const { skip, limit } = variables.input.pagination;
  skips.push(skip);
  if (isOffline) return new Observable((observer) => observer.error(new Error('Network request failed')));
  const first = Math.min(skip, lastSkip);
  const ads = adverts.slice(first, first + limit).map((id) => ({ id: String(id), state: 'AD_STATE_PUBLIC' }));
  return Observable.of({ data: { searchAds: { ads: hasNoList ? null : ads, count: adverts.length } } });
});

/**
 * The timer fires after the promise callbacks already queued, and `act` applies the state they
 * set, so a test can read the finished list afterwards.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve)));

async function open() {
  const client = new ApolloClient({ link: gateway, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(useFoundAdverts, { wrapper });
  await settled();
  return {
    result,
    // A function, because `result.current` is replaced with each render.
    ids: () => result.current.rows.map(({ id }) => Number(id)),
    /** Scrolls to the end of the list. */
    more: () => {
      if (!result.current.isComplete) act(() => result.current.loadMore());
      return settled();
    },
  };
}

const downFrom = (first: number, length: number) => Array.from({ length }, (_, i) => first - i);

beforeAll(() => languageReady);
beforeEach(() => {
  // Ids 100 down to 25: two full pages of 30 and a last one of 16.
  adverts = downFrom(100, 76);
  skips = [];
  lastSkip = Number.POSITIVE_INFINITY;
});

// The page at 60 has 16 adverts, fewer than 30, so the list is complete and the third `more` sends
// nothing.
it('shows each advert once, and stops after a page that is not full', async () => {
  const { ids, more } = await open();
  await more();
  await more();
  await more();
  expect([ids(), skips]).toEqual([adverts, [0, 30, 60]]);
});

// The request at 60 is answered from 46: a full page with 14 known adverts and the 16 missing
// ones. Being full, it does not end the list. The request at 90 brings the same page with nothing
// new, and that does.
it('ends if the server keeps answering with its last page', async () => {
  lastSkip = 46;
  const { ids, more } = await open();
  for (let turn = 0; turn < 4; turn++) await more();
  expect([ids(), skips]).toEqual([adverts, [0, 30, 60, 90]]);
});

// With 30 new adverts in front, the page at 30 is exactly the one already loaded, 100 to 71. So
// two calls of `more` need three requests, and the new adverts stay out of the list.
it('continues after the last row if new adverts have moved the others down', async () => {
  const { ids, more } = await open();
  adverts = [...downFrom(130, 30), ...adverts];
  await more();
  await more();
  expect([ids(), skips]).toEqual([downFrom(100, 76), [0, 30, 60, 90]]);
});

// The count falls from 76 to 73. Of the 30 loaded adverts 27 are left on the server, so `skip` 30
// would begin at 67 and lose 70 to 68. Asking again at 27 begins at 70. The removed adverts stay
// in the rows already shown.
it('skips no advert after sellers have removed loaded ones', async () => {
  const { ids, more } = await open();
  const removed = [99, 98, 80];
  adverts = adverts.filter((id) => !removed.includes(id));
  await more();
  await more();
  expect([ids(), skips]).toEqual([downFrom(100, 76), [0, 30, 27, 57]]);
});

// Both adverts have left the server's results, so the next `skip` is 28 instead of 30. Only the
// deleted one leaves the rows, the hidden one stays: 29 rows and 30 new ones make 59.
it('skips no advert after own ones were deleted and hidden', async () => {
  const { ids, more } = await open();
  adverts = adverts.filter((id) => id !== 99 && id !== 98);
  act(() => announceOwnAdverts({ ids: ['99'], state: Ad_State.AdStateRemoved }));
  act(() => announceOwnAdverts({ ids: ['98'], state: Ad_State.AdStateHidden }));
  await more();
  expect([ids().slice(0, 3), ids().length, skips]).toEqual([[100, 98, 97], 59, [0, 28]]);
});

it('hides the previous results once the next search has failed', async () => {
  const { ids, result } = await open();
  isOffline = true;
  act(() => void patch(filtersLocalState, { search: { query: 'bmw' } }));
  await settled();
  isOffline = false;
  expect([ids(), result.current.pages, !!result.current.error]).toEqual([[], [], true]);
  // Puts back the query, which the next tests share.
  act(() => void patch(filtersLocalState, { search: { query: '' } }));
});

// At first the gateway counts 76 results but sends no list, which is an error. With a count of 0,
// the same missing list is just an empty result.
it('treats a missing list as a failure unless the server counts no results', async () => {
  hasNoList = true;
  const { ids, result } = await open();
  expect([ids(), !!result.current.error]).toEqual([[], true]);
  adverts = [];
  act(() => void result.current.refresh());
  await settled();
  expect([ids(), !!result.current.error]).toEqual([[], false]);
  hasNoList = false;
});

// Setting the same empty query still makes a new search object. The first repeat finds a failure
// and asks again, the second finds none and sends nothing, hence two requests in all.
it('retries a failed search when the user searches for the same words', async () => {
  isOffline = true;
  const { ids } = await open();
  const searchAgain = () => {
    act(() => void patch(filtersLocalState, { search: { query: '' } }));
    return settled();
  };
  isOffline = false;
  await searchAgain();
  await searchAgain();
  expect([ids().length, skips]).toEqual([30, [0, 0]]);
});
