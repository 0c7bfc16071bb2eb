/*
 * Runs useInfinityList on a real Apollo client whose link plays the server: it logs each request
 * and answers 5 ms later with a page of the feed or a chunk of promoted adverts. Variables of the
 * module shape the answers, and they are reset before each test together with the log. `openList`
 * renders the hook, waits for it to come to rest and returns helpers that write the rows as short
 * strings, which the tests compare.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { typePolicies } from '@/api/client/cachePolicies';
import { refreshHome, repeatFailedRequests } from '../refresh';
import { isPromotedPlace } from './feedRows';
import { useInfinityList } from './useInfinityList';

// The calls are counted in the first test, before another test has pressed the button;
// `beforeEach` does not reset them.
jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));

const features =
  'subCategory images price oldPrice carBody carFuel carDrive carTransmission mileage firstPayment pricePerMeter profileStatus booster label frame animation animationAndFrame state isExpired title reseted';
const advert = (id: string) => ({
  __typename: 'Advert',
  ...Object.fromEntries(features.split(' ').map((name) => [name, null])),
  id,
});

/**
 * Gives two full pages of 8 and a last one of 3, so pages with and without promoted adverts both
 * occur.
 */
const TOTAL = 19;
let sent: { name: string; input: Record<string, unknown> }[] = [];
let chunkSize = 2;
let isDown = false;
/**
 * Null imitates an answer without a count.
 */
let count: number | null = TOTAL;
const inputs = (name: string) => sent.filter((request) => request.name === name).map(({ input }) => input);

/** A feed of 19 adverts, and promoted ones with new ids in each answer. */
const gateway = new ApolloLink(({ operationName, variables: { input } }) => {
  // Logged before the answer is chosen, so requests that fail are counted too.
  sent.push({ name: operationName, input });
  // Part of the promoted ids, which makes them differ between answers: the second request in the
  // log gives `p20` and `p21`.
  const requests = sent.length;
  // The slice stops at the end of the feed: `skip` 16 gives 17, 18 and 19.
  const ids = Array.from({ length: TOTAL }, (_, i) => String(i + 1)).slice(input.skip, input.skip + 8);
  const data =
    operationName === 'GetInfinityScrollAds'
      ? {
          infiniteScrollAds: { __typename: 'Feed', ads: ids.map(advert), count, reseted: 'a' },
        }
      : {
          boostersRandomChunks: {
            __typename: 'Chunks',
            chunks: [
              {
                __typename: 'Chunk',
                token: 't',
                ads: Array.from({ length: chunkSize }, (_, i) => ({
                  __typename: 'Booster_Booster',
                  clickToken: 'c',
                  ad: advert(`p${requests}${i}`),
                })),
              },
            ],
          },
        };
  return new Observable((observer) => {
    setTimeout(() => {
      // An error closes the observer, so the two calls after it have no effect.
      if (isDown) observer.error(new Error('down'));
      observer.next({ data });
      observer.complete();
    }, 5);
  });
});

async function openList() {
  // A client for each test, so that no cached answer passes from one to the next.
  const client = new ApolloClient({ link: gateway, cache: new InMemoryCache({ typePolicies }) });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(useInfinityList, { wrapper });
  // `isBusy` also covers the chunk of the last page, so after this its promoted places are no
  // longer waiting.
  const settled = () => waitFor(() => expect(result.current.isBusy).toBe(false));
  // Ids of the promoted adverts in the order of the rows, with `+` for a place that has none.
  // Other rows give an empty array, which `flatMap` drops.
  const promoted = () =>
    result.current.list.rows.flatMap((row) =>
      isPromotedPlace(row) ? (result.current.chunks[row.chunk]?.[row.place]?.id ?? '+') : [],
    );
  // Promoted ids vary, so a filled place is written as `p` and an unfilled one as `+`.
  const rows = () =>
    result.current.list.rows
      .map((row) =>
        isPromotedPlace(row) ? (result.current.chunks[row.chunk]?.[row.place] ? 'p' : '+') : row.id,
      )
      .join(' ');
  // A failed feed has no rows, and waiting for them alone would time out.
  await waitFor(() => expect(rows() || result.current.list.error).toBeTruthy());
  await settled();
  return { result, rows, promoted, settled };
}

/** Stands for the other blocks, whose requests are in the client's cache. */
const others = { refetchQueries: () => Promise.resolve([]) } as unknown as ApolloClient<object>;

beforeEach(() => {
  sent = [];
  chunkSize = 2;
  isDown = false;
  count = TOTAL;
});

test('pages follow each other without gaps, each with promoted adverts of its own', async () => {
  const { result, rows, promoted, settled } = await openList();
  expect(rows()).toBe('p p 1 2 3 4 5 6 7 8');
  const first = promoted();

  // a double press loads one page
  act(() => {
    // Both presses happen before the hook renders again, so the second still sees the state of the
    // first.
    result.current.showMore();
    result.current.showMore();
  });
  await waitFor(() => expect(rows()).toBe('p p 1 2 3 4 5 6 7 8 p p 9 10 11 12 13 14 15 16'));
  await settled();
  // The event belongs to the press, not to the page: two presses count although one page was
  // loaded.
  expect(addAnalyticsEvent).toHaveBeenCalledTimes(2);
  expect(promoted().slice(0, 2)).toEqual(first);

  act(() => result.current.showMore());
  // 17 directly after 16 shows that the short page got no promoted places.
  await waitFor(() => expect(rows()).toMatch(/16 17 18 19$/));
  await settled();
  // `skip` counts feed adverts without the promoted ones, so it is 8 and 16, not 10 and 20.
  expect(inputs('GetInfinityScrollAds')).toEqual([
    { limit: 8, skip: 0 },
    { limit: 8, skip: 8, reseted: 'a' },
    { limit: 8, skip: 16, reseted: 'a' },
  ]);
  // the last page is too short for promoted adverts; the second chunk excludes those of the first
  expect(
    inputs('GetBoostersChunks').map(({ filter }) => (filter as { excludeIds: unknown }).excludeIds),
  ).toEqual([[], first.map((id) => ({ id }))]);
});

test('a refresh keeps only the first page', async () => {
  const { result, rows, settled } = await openList();
  act(() => result.current.showMore());
  await waitFor(() => expect(rows()).toMatch(/16$/));
  await settled();

  // The client given here refetches nothing; the feed reloads because the hook registered itself
  // with `joinHomeRefresh`.
  await act(() => refreshHome(others));
  await waitFor(() => expect(rows()).toBe('p p 1 2 3 4 5 6 7 8'));
});

test('a failed feed is retried with the other blocks, a loaded one is not', async () => {
  isDown = true;
  const { rows } = await openList();
  expect(rows()).toBe('');

  isDown = false;
  // The first pass reloads the failed feed. The second finds no error and sends nothing, which
  // leaves two requests: the failed one and its repeat.
  for (let i = 0; i < 2; i += 1) await act(() => repeatFailedRequests(others));
  await waitFor(() => expect(rows()).toBe('p p 1 2 3 4 5 6 7 8'));
  expect(inputs('GetInfinityScrollAds')).toHaveLength(2);
});

test('a chunk of one advert fills one row', async () => {
  chunkSize = 1;
  const { rows } = await openList();
  expect(rows()).toBe('p + 1 2 3 4 5 6 7 8');
});

test('a full page gets promoted adverts also if the count was unknown', async () => {
  // The hook reads a missing count as 0, so it does not expect page two to be full (0 is less than
  // 8 + 8). It asks for the chunk once eight adverts have arrived.
  count = null;
  const { result, rows } = await openList();
  act(() => result.current.showMore());
  await waitFor(() => expect(rows()).toMatch(/ 8 p p 9 10 11 12 13 14 15 16$/));
});
