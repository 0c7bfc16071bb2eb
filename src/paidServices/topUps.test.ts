import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { showAlert } from '@/platform/alert';
import { endTopUp, topUps } from './topUps';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

let cash: number;
const walletLink = new ApolloLink(() =>
  Observable.of({ data: { walletResponse: { __typename: 'A', response: { __typename: 'B', cash } } } }),
);
const clientOf = () => new ApolloClient({ link: walletLink, cache: new InMemoryCache() });

const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) await jest.advanceTimersByTimeAsync(1000);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  cash = 12;
});
afterEach(() => jest.useRealTimers());

it('tells who left the page of a card early when its money arrives', async () => {
  const { count } = topUps();
  endTopUp(clientOf(), 'token', false);
  expect(topUps()).toEqual({ count: count + 1, isAwaited: true });
  await pass(7);
  expect(topUps().isAwaited).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();

  cash = 62;
  await pass(90);
  expect(topUps()).toEqual({ count: count + 2, isAwaited: false });
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['Portofelul a fost alimentat']);
});

it('looks no further once another card has paid', async () => {
  endTopUp(clientOf(), 'token', false);
  await pass(1);
  endTopUp(clientOf(), 'token', true);
  cash = 62;
  await pass(90);
  expect(topUps().isAwaited).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});
