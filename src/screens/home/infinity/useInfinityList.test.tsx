import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { typePolicies } from '@/api/client/cachePolicies';
import { useInfinityList } from './useInfinityList';

jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));

const features =
  'subCategory images price oldPrice carBody carFuel carDrive carTransmission mileage firstPayment pricePerMeter profileStatus booster label frame animation animationAndFrame state isExpired title reseted';
const advert = (id: string) => ({
  __typename: 'Advert',
  ...Object.fromEntries(features.split(' ').map((name) => [name, null])),
  id,
});

const TOTAL = 19;
let sent: { name: string; input: Record<string, unknown> }[] = [];
let chunkSize = 2;
const inputs = (name: string) => sent.filter((request) => request.name === name).map(({ input }) => input);

/** A feed of 19 adverts, and promoted ones that are new each time. */
const gateway = new ApolloLink(({ operationName, variables: { input } }) => {
  sent.push({ name: operationName, input });
  const requests = sent.length;
  const ids = Array.from({ length: TOTAL }, (_, i) => String(i + 1)).slice(input.skip, input.skip + 8);
  const data =
    operationName === 'GetInfinityScrollAds'
      ? {
          infiniteScrollAds: { __typename: 'Feed', ads: ids.map(advert), count: TOTAL, reseted: 'a' },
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
      observer.next({ data });
      observer.complete();
    }, 5);
  });
});

async function openList() {
  const client = new ApolloClient({ link: gateway, cache: new InMemoryCache({ typePolicies }) });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(useInfinityList, { wrapper });
  const settled = () => waitFor(() => expect(result.current.infinityScrollAdsLoading).toBe(false));
  const rows = () =>
    result.current.infinityScrollAds.map(({ id }) => (id ? id.replace(/^p.*/, 'p') : '+')).join(' ');
  await waitFor(() => expect(rows()).toMatch(/^p/));
  await settled();
  return { client, result, rows, settled };
}

beforeEach(() => {
  sent = [];
  chunkSize = 2;
});

test('pages follow each other without gaps, each with promoted adverts of its own', async () => {
  const { result, rows, settled } = await openList();
  expect(rows()).toBe('p p 1 2 3 4 5 6 7 8');
  const first = result.current.infinityScrollAds.slice(0, 2);

  // two quick presses ask for one page
  act(() => {
    result.current.fetchMore();
    result.current.fetchMore();
  });
  await waitFor(() => expect(rows()).toBe('p p 1 2 3 4 5 6 7 8 p p 9 10 11 12 13 14 15 16'));
  await settled();
  expect(addAnalyticsEvent).toHaveBeenCalledTimes(2);
  expect(result.current.infinityScrollAds.slice(0, 2)).toEqual(first);

  act(() => result.current.fetchMore());
  await waitFor(() => expect(rows()).toMatch(/16 17 18 19$/));
  await settled();
  expect(inputs('GetInfinityScrollAds')).toEqual([
    { limit: 8, skip: 0 },
    { limit: 8, skip: 8, reseted: 'a' },
    { limit: 8, skip: 16, reseted: 'a' },
  ]);
  // one of its own at the start, then one for each page; written-back rows are no page
  expect(inputs('GetBoostersChunks')).toHaveLength(4);
});

test('a refresh leaves the first page alone', async () => {
  const { client, result, rows, settled } = await openList();
  act(() => result.current.fetchMore());
  await waitFor(() => expect(rows()).toMatch(/16$/));
  await settled();

  await act(() => client.refetchQueries({ include: ['GetInfinityScrollAds'] }));
  await waitFor(() => expect(rows()).toBe('p p 1 2 3 4 5 6 7 8'));
});

test('a chunk of one advert fills one row', async () => {
  chunkSize = 1;
  const { rows } = await openList();
  expect(rows()).toMatch(/^p [p+] 1 2 3 4 5 6 7 8$/);
});
