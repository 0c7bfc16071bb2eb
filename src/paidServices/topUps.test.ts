/*
 * Drives `endTopUp` with fake timers against a wallet whose balance is the variable `cash`. A link
 * answers each query with the current value, so a test lets money arrive by assigning 62. `topUps`
 * keeps its count between tests, which is why they compare with a value read beforehand.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { showAlert } from '@/platform/alert';
import { endTopUp, topUps } from './topUps';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

let cash: number;
const walletLink = new ApolloLink(() =>
  Observable.of({ data: { walletResponse: { __typename: 'A', response: { __typename: 'B', cash } } } }),
);
/**
 * The cache starts empty, so the first check, after 500 ms, only sets the balance that later ones
 * must exceed.
 */
const clientOf = () => new ApolloClient({ link: walletLink, cache: new InMemoryCache() });

const end = (topUp: { isPaid?: boolean; isPayerHere?: () => boolean } = {}) =>
  endTopUp(clientOf(), { token: 'token', isPaid: false, isPayerHere: () => true, ...topUp });

/**
 * Each pause starts only after the previous query has answered, so time moves in steps that let
 * promises settle.
 */
const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) await jest.advanceTimersByTimeAsync(1000);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  cash = 12;
});
afterEach(() => jest.useRealTimers());

it('alerts when the money arrives after the card’s page was closed early', async () => {
  const { count } = topUps();
  end();
  expect(topUps()).toEqual({ count: count + 1, isAwaited: true });
  // The first three checks come at about 0.5, 2.5 and 5.5 seconds, after which `isAwaited` drops
  // though checking goes on.
  await pass(7);
  expect(topUps().isAwaited).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();

  cash = 62;
  await pass(90);
  expect(topUps()).toEqual({ count: count + 2, isAwaited: false });
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['Portofelul a fost alimentat']);
});

it('stops checking after another top-up', async () => {
  end();
  await pass(1);
  end({ isPaid: true });
  cash = 62;
  await pass(90);
  expect(topUps().isAwaited).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});

it('shows no alert to another user', async () => {
  const before = topUps();
  end({ isPayerHere: () => false });
  await pass(1);
  cash = 62;
  await pass(90);
  expect(topUps()).toEqual(before);
  expect(showAlert).not.toHaveBeenCalled();
});
