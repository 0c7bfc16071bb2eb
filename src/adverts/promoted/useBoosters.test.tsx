/*
 * Runs the hook against a link that answers each operation itself and logs it in `sent`. A token
 * holds the number of its request and the index of its chunk, such as "3.0", so a test can tell
 * which answer is shown and which impression was reported. Impression reports are requests too and
 * use up numbers. Tests steer the answers through `size`, `delay` and `ads`, which are reset
 * before each test.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Ad_Source, Ad_State, Booster_Placement } from '@/config/schemaTypes';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { useBoosters } from './useBoosters';

type Request = [operation: string, input: { placement?: string; token?: string }];

let sent: Request[];
/** How many chunks the next answers hold. */
let size: number;
/**
 * While this is set, answers wait until it resolves.
 */
let delay: Promise<void> | undefined;
let ads: { ad: { id: string } }[];

const link = new ApolloLink(({ operationName, variables: { input } }) => {
  sent.push([operationName, input]);
  // Read after the push, so the first request has the number 1.
  const number = sent.length;
  const chunks = Array.from({ length: size }, (_, i) => ({ token: `${number}.${i}`, ads }));
  return new Observable((observer) => {
    Promise.resolve(delay).then(() => {
      // One answer holds the fields of both operations, so the link needn't tell them apart.
      observer.next({ data: { boostersRandomChunks: { chunks }, registerBoosterImpressions: { id: '1' } } });
      observer.complete();
    });
  });
});

const open = (options: Parameters<typeof useBoosters>[0]) => {
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContainer>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </NavigationContainer>
  );
  return renderHook(() => useBoosters(options), { wrapper }).result;
};

const impressions = () =>
  sent.filter(([name]) => name === 'RegisterBoosterImpression').map(([, { token }]) => token);
/**
 * Leaves 20 ms for answers and the renders they cause. Expectations that nothing more was sent
 * would prove little without this wait.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

beforeEach(() => {
  sent = [];
  size = 1;
  delay = undefined;
  ads = [];
});

const restricted = [1187, 1150, 1226, 1233];
const placement = Booster_Placement.AdsListHeader;

it('loads a placement at once, and reports an impression for each single chunk', async () => {
  const onCompletedAction = jest.fn();
  const filter = { categoryId: 5, excludedCategoryIds: [1] };
  // The source and the excluded categories are chosen to differ from what is sent, which shows
  // that the hook replaces them.
  const variables = { placement, source: Ad_Source.AdSourceIos, filter };
  const boosters = open({ variables, autoSendImpression: true, onCompletedAction });
  await waitFor(() => expect(boosters.current.chunks).toHaveLength(1));

  expect(sent[0]).toEqual([
    'GetBoostersChunks',
    {
      placement,
      source: Ad_Source.AdSourceAndroid,
      filter: { categoryId: 5, excludedCategoryIds: restricted, excludedSubcategoryIds: restricted },
    },
  ]);
  expect(impressions()).toEqual(['1.0']);

  await act(() => boosters.current.refetchBoosters());
  await settled();
  // The first impression was request 2, so the refetch is request 3 and its chunk has the token
  // "3.0".
  expect(impressions()).toEqual(['1.0', '3.0']);

  // Neither two chunks nor none count as seen, so the impressions stay at two. `onCompletedAction`
  // skips just the empty answer, which leaves three calls: first load, first refetch and the
  // answer with two chunks.
  size = 2;
  await act(() => boosters.current.refetchBoosters());
  size = 0;
  await act(() => boosters.current.refetchBoosters());
  await settled();
  expect(impressions()).toHaveLength(2);
  expect(onCompletedAction).toHaveBeenCalledTimes(3);
  expect(boosters.current.chunks).toEqual([]);
});

it('requests nothing without a placement, when skipped, or before a lazy request', async () => {
  for (const options of [
    {},
    { variables: { placement }, skip: true },
    { variables: { placement }, isLazy: true },
  ])
    expect(open(options).current.chunks).toEqual([]);
  await settled();
  expect(sent).toEqual([]);
});

it('sends a lazy request unchanged, and keeps the previous chunks until the next ones arrive', async () => {
  const boosters = open({ isLazy: true, autoSendImpression: true });
  const onCompleted = jest.fn();
  const ask = (input: object) => {
    // `void` discards the promise, so `act` stays synchronous and doesn't wait for an answer that
    // a test holds back.
    act(() => void boosters.current.executeBoosters({ variables: { input }, onCompleted }));
    return settled();
  };
  const input = { placement, filter: { excludedCategoryIds: [1] } };
  await ask(input);
  // Unlike the eager request, this one gets no source, and its excluded category 1 stays.
  expect(sent[0]).toEqual(['GetBoostersChunks', input]);
  expect(impressions()).toEqual(['1.0']);
  expect(onCompleted).toHaveBeenCalledTimes(1);

  let release = () => {};
  // Holds the next answer back until `release` runs, so that the state in between can be examined.
  delay = new Promise((resolve) => {
    release = resolve;
  });
  await ask({ placement: Booster_Placement.SearchHeader });
  expect(boosters.current.chunksLazyLoading).toBe(true);
  expect(boosters.current.chunks).toMatchObject([{ token: '1.0' }]);
  release();
  await settled();
  // Request 2 was the impression of "1.0", hence "3.0" for the second answer.
  expect(boosters.current.chunks).toMatchObject([{ token: '3.0' }]);
  expect(impressions()).toEqual(['1.0', '3.0']);

  act(() => {
    // Index 0 reports its token again, although that was already done automatically. Index 1 has
    // no chunk and sends nothing.
    boosters.current.handleRegisterImpression(0);
    boosters.current.handleRegisterImpression(1);
  });
  await settled();
  expect(impressions()).toEqual(['1.0', '3.0', '3.0']);
});

it('applies changes that other screens make to own adverts', async () => {
  ads = [{ ad: { id: '7' } }, { ad: { id: '8' } }];
  const boosters = open({ variables: { placement } });
  await waitFor(() => expect(boosters.current.chunks).toHaveLength(1));
  act(() => {
    // A hidden advert stays in its chunk with the new state, while a removed one leaves it.
    announceOwnAdverts({ ids: ['7'], state: Ad_State.AdStateHidden });
    announceOwnAdverts({ ids: ['8'], state: Ad_State.AdStateRemoved });
  });
  expect(boosters.current.chunks[0]?.ads).toEqual([{ ad: { id: '7', state: Ad_State.AdStateHidden } }]);

  // Changes belong to the answer they were made on, so a new answer is shown just as the server
  // sends it.
  await act(() => boosters.current.refetchBoosters());
  expect(boosters.current.chunks[0]?.ads).toEqual(ads);
});
