import { type ApolloClient, ApolloError } from '@apollo/client';
import { act } from '@testing-library/react';
import { refusalError } from '@/api/failures';
import { showAlert } from '@/platform/alert';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { phoneStorage } from '@/platform/storage';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import { enqueueAction, type NewAction, restoreQueue } from './queue';
import { useActionQueue } from './useActionQueue';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

let mockIsCovered = false;
jest.mock('@/hooks/useLeaveScreen', () => ({
  useLeaveScreen: () => (next: () => void) => {
    if (!mockIsCovered) next();
    return true;
  },
}));

const lost = new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });
const WAITS = 'AD_STATE_NEED_PAY';
/** Of the advert, as the servers know it. */
let state: string;
let ownPackage: object | undefined;
let isOnline: boolean;

const query = async ({ variables }: { variables: { input?: { productsType?: string } } }) => {
  if (!isOnline) throw lost;
  // as the gateway does for a deleted advert
  if (variables.input?.productsType) throw new ApolloError({ errorMessage: 'ad_not_exist' });
  return { data: { getAdsByIds: { ads: [{ id: '7', state, package: ownPackage }] } } };
};
const cache = { identify: () => 'Advert:7', readFragment: () => ({ title: 'Ford Focus' }) };
const client = { query, cache, refetchQueries: () => [] } as unknown as ApolloClient<object>;

type Queue = ReturnType<typeof useActionQueue>;

function Screen({
  shown,
  ids = ['7'],
  ...does
}: {
  shown: { queue?: Queue };
  ids?: string[];
  next: () => void;
  refresh: () => Promise<void>;
}) {
  const { next, refresh } = does;
  shown.queue = useActionQueue({ product: 'placement', ids, refresh, afterSuccess: () => ({ next }) });
  return null;
}

/** One of the screens that publish the advert. */
function openScreen(
  send: () => Promise<object> = async () => ({}),
  check?: () => Promise<unknown>,
  ids?: string[],
) {
  const shown: { queue?: Queue } = {};
  const [next, refresh] = [jest.fn(), jest.fn(async () => {})];
  const { unmount } = render(<Screen shown={shown} ids={ids} next={next} refresh={refresh} />, { client });
  const press = (kind: 'publication' | 'package' | 'packageEnd' = 'publication') =>
    act(async () => {
      const action: NewAction<typeof kind, object> = {
        kind,
        ids: ['7'],
        details: undefined as never,
        successText: 'thanks',
        send,
        check,
      };
      shown.queue?.enqueue(action);
      shown.queue?.enqueue(action);
    });
  return { press, next, refresh, leave: unmount, isBusy: () => shown.queue?.isBusy };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  mockIsCovered = false;
  state = WAITS;
  ownPackage = undefined;
  isOnline = true;
  signInAs({ id: 'ana' });
});

it('sends one action of all screens, and the open screen goes on when it has worked', async () => {
  const send = jest.fn(() => new Promise<object>((resolve) => setTimeout(resolve, 5000, {})));
  const first = openScreen(send);
  await first.press();
  first.leave();
  const reopened = openScreen(send);
  expect(reopened.isBusy()).toBe(true);
  await reopened.press();
  await pass(5000);
  expect(send).toHaveBeenCalledTimes(1);
  expect(reopened.next).toHaveBeenCalledTimes(1);
  expect(reopened.refresh).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

it('stays on a screen that shows more adverts than the action was for', async () => {
  const first = openScreen(() => new Promise((resolve) => setTimeout(resolve, 5000, {})));
  await first.press();
  first.leave();
  const both = openScreen(undefined, undefined, ['7', '8']);
  expect(both.isBusy()).toBe(true);
  await pass(5000);
  expect(both.next).not.toHaveBeenCalled();
  expect(both.refresh).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
});

it('waits for a slow service, which may still take the money', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  await screen.press();
  await pass(PAYMENT_LIMIT / 2);
  expect(screen.isBusy()).toBe(true);
  state = 'AD_STATE_PUBLIC';
  await pass(REQUEST_LIMIT);
  expect(screen.next).toHaveBeenCalledTimes(1);
});

it('sends what waits for its turn after the payment, and keeps other products from being bought until then', async () => {
  const sent: string[] = [];
  const sendSlowly = (name: string) => async () => {
    sent.push(name);
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return {};
  };
  const screen = openScreen(sendSlowly('publication'));
  await screen.press();
  for (const kind of ['hiding', 'showing', 'hiding'] as const)
    enqueueAction(client, {
      kind,
      ids: ['7'],
      details: undefined,
      successText: 'thanks',
      send: sendSlowly(kind),
    });
  await pass(0);
  expect(sent).toEqual(['publication']);
  screen.leave();
  await pass(5000);
  expect(sent).toEqual(['publication', 'hiding']);
  const next = openScreen(sendSlowly('package'));
  expect(next.isBusy()).toBe(true);
  await next.press('package');
  await pass(5000);
  expect(next.isBusy()).toBe(false);
  expect(sent).toEqual(['publication', 'hiding']);
});

it('sells nothing for an advert that is deleted, before or while the purchase waits', async () => {
  const send = jest.fn(async () => ({}));
  const remove = () =>
    enqueueAction(client, { kind: 'deletion', ids: ['9'], details: undefined, successText: 'thanks', send });
  const buy = () =>
    enqueueAction(client, { kind: 'renewal', ids: ['9'], details: {}, successText: 'thanks', send });
  buy();
  remove();
  await pass(0);
  expect(showAlert).toHaveBeenCalledWith('Anunțul este șters', 'Ford Focus', expect.anything());
  await pass(0);
  buy();
  await pass(0);
  expect(send).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('ends a purchase about which no server answers any more, as the advert was deleted', async () => {
  state = 'AD_STATE_REMOVED';
  enqueueAction(client, {
    kind: 'labelChange',
    ids: ['7'],
    details: {},
    successText: 'thanks',
    send: () => Promise.reject(lost),
  });
  await pass(PAYMENT_LIMIT + REQUEST_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(openScreen().isBusy()).toBe(false);
});

it('tells a person who had to sign in again that nothing was paid', async () => {
  const unauthorized = new ApolloError({ graphQLErrors: [{ message: 'Unauthorized' } as never] });
  const screen = openScreen(() => Promise.reject(unauthorized));
  await screen.press();
  expect(showAlert).toHaveBeenCalledWith(
    expect.stringContaining('Nu s-a plătit nimic'),
    'Ford Focus',
    expect.anything(),
  );
});

const outOfOrder = new ApolloError({ graphQLErrors: [{ message: 'error' } as never] });
const loseAnswer = async () => {
  ownPackage = undefined;
  throw lost;
};
const half = PAYMENT_LIMIT / 2;

it.each<[string, (() => Promise<object>)[], number]>([
  ['got lost', [() => Promise.reject(lost)], PAYMENT_LIMIT],
  ['has failed', [() => Promise.reject(outOfOrder)], 0],
  ['has worked, though its answer got lost', [loseAnswer], 0],
  ['got lost, and another one has worked', [() => Promise.reject(lost), async () => ({})], half],
  ['got lost like the next one, and one has worked', [() => Promise.reject(lost), loseAnswer], PAYMENT_LIMIT],
])('buys nothing that a stop may still end: it %s', async (_, stops, wait) => {
  ownPackage = { state: 'AD_PRODUCT_STATE_ACTIVE' };
  for (const [i, stop] of stops.entries()) {
    if (i > 0) await pass(half);
    const settings = openScreen(stop);
    await settings.press('packageEnd');
    await pass(0);
    settings.leave();
  }
  const send = jest.fn(async () => ({}));
  const payment = openScreen(send);
  expect(payment.isBusy()).toBe(false);
  await payment.press('package');
  await pass(Math.max(0, wait - 1000));
  expect(send).toHaveBeenCalledTimes(wait ? 0 : 1);
  await pass(2000);
  expect(send).toHaveBeenCalledTimes(1);
});

it('names the advert of a failure to whoever has gone on to another', async () => {
  const screen = openScreen(() => new Promise((_, reject) => setTimeout(reject, 1000, outOfOrder)));
  await screen.press();
  screen.leave();
  await pass(1000);
  expect(showAlert).toHaveBeenCalledWith(expect.any(String), 'Ford Focus', expect.anything());
});

it('tells no success of an advert that was deleted meanwhile', async () => {
  const screen = openScreen(async () => {
    state = 'AD_STATE_REMOVED';
    throw outOfOrder;
  });
  await screen.press();
  await pass(0);
  expect(screen.next).not.toHaveBeenCalled();
  expect(screen.isBusy()).toBe(false);
});

it('lets press again what has failed only when the screen knows how things stand', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  await screen.press();
  isOnline = false;
  await pass(2 * PAYMENT_LIMIT);
  expect(screen.isBusy()).toBe(true);
  isOnline = true;
  expect(screen.refresh).not.toHaveBeenCalled();
  await pass(REQUEST_LIMIT);
  expect(screen.refresh).toHaveBeenCalledTimes(1);
  expect(screen.isBusy()).toBe(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('sends nothing that no longer holds, nor with the next user’s sign-in', async () => {
  const send = jest.fn(async () => ({}));
  const outdated = openScreen(send, () => Promise.reject(refusalError('thanks')));
  await outdated.press();
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
  outdated.leave();
  await openScreen(send, async () => void signInAs({ id: 'ion' })).press();
  act(() => void signInAs({ id: 'ana' }));
  await pass(2 * PAYMENT_LIMIT);
  expect(send).not.toHaveBeenCalled();
});

it('tells the end to who has left, and to nobody else', async () => {
  const screen = openScreen(() => new Promise((resolve) => setTimeout(resolve, 5000, {})));
  await screen.press();
  screen.leave();
  signInAs({ id: 'ion' });
  await pass(PAYMENT_LIMIT);
  const othersScreen = openScreen();
  expect(othersScreen.isBusy()).toBe(false);
  othersScreen.leave();
  expect(showAlert).not.toHaveBeenCalled();
  act(() => void signInAs({ id: 'ana' }));
  await pass(0);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
});

it('tells at once what a covered screen can’t lead on from', async () => {
  mockIsCovered = true;
  const screen = openScreen();
  await screen.press();
  await pass(0);
  expect(screen.next).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
  screen.leave();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('takes no answer that was meant for somebody else', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  // the advert isn't theirs: for them it stands as if it had never been paid for
  const ask = jest.spyOn(client, 'query').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return { data: { getAdsByIds: { ads: [{ id: '7', state }] } } } as never;
  });
  await screen.press();
  await pass(PAYMENT_LIMIT);
  const asked = ask.mock.calls.length;
  while (ask.mock.calls.length === asked) await pass(50);
  act(() => void signInAs({ id: 'ion' }));
  screen.leave();
  await pass(PAYMENT_LIMIT);
  ask.mockRestore();
  expect(showAlert).not.toHaveBeenCalled();
});

it('tells after a restart what the app was closed before', async () => {
  const stored = () => phoneStorage.getItem('paidWishes');
  const screen = openScreen(() => new Promise(() => {}));
  await screen.press();
  enqueueAction(client, {
    kind: 'hiding',
    ids: ['7'],
    details: undefined,
    successText: 'hidden',
    failureText: 'not_hidden',
    send: async () => ({}),
  });
  await pass(0);
  const waiting = JSON.parse((await stored()) ?? '[]').filter(
    ({ kind }: { kind: string }) => kind === 'hiding',
  );
  state = 'AD_STATE_PUBLIC';
  await pass(PAYMENT_LIMIT);

  signInAs({ id: 'vlad' });
  const ofVlad = waiting.map((action: object) => ({ ...action, personId: 'vlad' }));
  const shown = { ...ofVlad[0], key: 'later', kind: 'showing', failureText: 'not_shown' };
  const sent = { ...ofVlad[0], key: 'sent', sentAt: Date.now() };
  await phoneStorage.setItem('paidWishes.vlad', JSON.stringify([sent, ...ofVlad, shown]));
  jest.mocked(showAlert).mockClear();
  await act(() => restoreQueue(client));
  await pass(0);
  // the later press has taken the place of the first one
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['Nu s-a putut afișa', 'Ford Focus', expect.anything()],
  ]);
  // what was sent may still arrive
  await pass(PAYMENT_LIMIT + REQUEST_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(showAlert).toHaveBeenLastCalledWith('Nu s-a putut ascunde', 'Ford Focus', expect.anything());
  expect(await stored()).toBeNull();
});

it('finds the outcome of what an earlier version stored before the app was closed', async () => {
  const action = { key: 'k', kind: 'publication', ids: ['7'], news: 'thanks', personId: 'ion', sentAt: 0 };
  const lostStop = { ...action, key: 's', kind: 'packageEnd', ids: ['8'], sentAt: Date.now(), isStray: true };
  await phoneStorage.setItem('paidWishes.ion', JSON.stringify([action, lostStop]));
  signInAs({ id: 'ion' });
  isOnline = false;
  await act(() => restoreQueue(client));
  const screen = openScreen();
  expect(screen.isBusy()).toBe(true);
  screen.leave();
  state = 'AD_STATE_PUBLIC';
  isOnline = true;
  await pass(REQUEST_LIMIT);
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', '', expect.anything());
  await pass(PAYMENT_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(await phoneStorage.getItem('paidWishes.ion')).toBeNull();
});
