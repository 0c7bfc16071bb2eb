import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Ad_State } from '@/config/schemaTypes';
import { languageReady } from '@/i18n/i18n';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { useFoundAdverts } from './useFoundAdverts';

/** What the server finds now, the newest first. */
let adverts: number[];
let skips: number[];
let isOffline = false;
let hasNoList = false;
/** Further than this the server doesn't count. */
let lastSkip: number;

const gateway = new ApolloLink(({ variables }) => {
  const { skip, limit } = variables.input.pagination;
  skips.push(skip);
  if (isOffline) return new Observable((observer) => observer.error(new Error('Network request failed')));
  const first = Math.min(skip, lastSkip);
  const ads = adverts.slice(first, first + limit).map((id) => ({ id: String(id), state: 'AD_STATE_PUBLIC' }));
  return Observable.of({ data: { searchAds: { ads: hasNoList ? null : ads, count: adverts.length } } });
});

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
    ids: () => result.current.rows.map(({ id }) => Number(id)),
    /** As the list does at its end. */
    more: () => {
      if (!result.current.isComplete) act(() => result.current.loadMore());
      return settled();
    },
  };
}

const downFrom = (first: number, length: number) => Array.from({ length }, (_, i) => first - i);

beforeAll(() => languageReady);
beforeEach(() => {
  adverts = downFrom(100, 76);
  skips = [];
  lastSkip = Number.POSITIVE_INFINITY;
});

it('shows each advert once, and stops at the first page that is not full', async () => {
  const { ids, more } = await open();
  await more();
  await more();
  await more();
  expect([ids(), skips]).toEqual([adverts, [0, 30, 60]]);
});

it('ends where a server has only its last page for whatever lies behind', async () => {
  lastSkip = 46;
  const { ids, more } = await open();
  for (let turn = 0; turn < 4; turn++) await more();
  expect([ids(), skips]).toEqual([adverts, [0, 30, 60, 90]]);
});

it('goes on where it was when new adverts have pushed the others down', async () => {
  const { ids, more } = await open();
  adverts = [...downFrom(130, 30), ...adverts];
  await more();
  await more();
  expect([ids(), skips]).toEqual([downFrom(100, 76), [0, 30, 60, 90]]);
});

it('misses none after sellers have removed adverts that were loaded', async () => {
  const { ids, more } = await open();
  const removed = [99, 98, 80];
  adverts = adverts.filter((id) => !removed.includes(id));
  await more();
  await more();
  expect([ids(), skips]).toEqual([downFrom(100, 76), [0, 30, 27, 57]]);
});

it('misses none after own adverts were deleted and hidden', async () => {
  const { ids, more } = await open();
  adverts = adverts.filter((id) => id !== 99 && id !== 98);
  act(() => announceOwnAdverts({ ids: ['99'], state: Ad_State.AdStateRemoved }));
  act(() => announceOwnAdverts({ ids: ['98'], state: Ad_State.AdStateHidden }));
  await more();
  expect([ids().slice(0, 3), ids().length, skips]).toEqual([[100, 98, 97], 59, [0, 28]]);
});

it('shows nothing of the former search once the next one has failed', async () => {
  const { ids, result } = await open();
  isOffline = true;
  act(() => void patch(filtersLocalState, { search: { query: 'bmw' } }));
  await settled();
  isOffline = false;
  expect([ids(), result.current.pages, !!result.current.error]).toEqual([[], [], true]);
  act(() => void patch(filtersLocalState, { search: { query: '' } }));
});

it('takes no list for nothing found only where nothing is counted', async () => {
  hasNoList = true;
  const { ids, result } = await open();
  expect([ids(), !!result.current.error]).toEqual([[], true]);
  adverts = [];
  act(() => void result.current.refresh());
  await settled();
  expect([ids(), !!result.current.error]).toEqual([[], false]);
  hasNoList = false;
});

it('tries a failed search again when somebody searches for the same words', async () => {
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
