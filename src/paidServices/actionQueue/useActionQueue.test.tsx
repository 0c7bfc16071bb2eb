/*
 * Runs the queue, the hook and the alerts together against a simulated server and a simulated
 * clock. A test opens a small screen, presses its button, changes `state`, `ownPackage` or
 * `isOnline`, and lets time pass. The queue learns the outcome from the answer to `send` or, if
 * that is lost, from `query`. The tests then look at whether the screen moves on, is refreshed, or
 * leaves the message to `showAlert`.
 */
import { type ApolloClient, ApolloError } from '@apollo/client';
import { act } from '@testing-library/react';
import { refusalError } from '@/api/failures';
import { showAlert } from '@/platform/alert';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { phoneStorage } from '@/platform/storage';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import { enqueueAction, type NewAction, restoreQueue } from './sendActions';
import { useActionQueue } from './useActionQueue';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * Jest moves `jest.mock` above the imports and lets its factory use only outer variables whose
 * names start with "mock". The value is read at each call, so a test can change it.
 */
let mockIsCovered = false;
jest.mock('@/hooks/useLeaveScreen', () => ({
  useLeaveScreen: () => (next: () => void) => {
    if (!mockIsCovered) next();
    return true;
  },
}));

/**
 * A failed connection leaves open whether the request has arrived, so the queue has to look at the
 * advert's state.
 */
const lost = new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });
const WAITS = 'AD_STATE_NEED_PAY';
/** The advert's state on the servers. */
let state: string;
let ownPackage: object | undefined;
let isOnline: boolean;

/**
 * Answers from the variables above at the moment of the call, so a test that changes them decides
 * what the queue's next look at the server finds.
 */
const query = async ({ variables }: { variables: { input?: { productsType?: string } } }) => {
  if (!isOnline) throw lost;
  // the gateway's answer for a deleted advert
  if (variables.input?.productsType) throw new ApolloError({ errorMessage: 'ad_not_exist' });
  return { data: { getAdsByIds: { ads: [{ id: '7', state, package: ownPackage }] } } };
};
/**
 * Gives every advert the same title, so 'Ford Focus' in an alert shows that the title was looked
 * up when the action was enqueued.
 */
const cache = { identify: () => 'Advert:7', readFragment: () => ({ title: 'Ford Focus' }) };
const client = { query, cache, refetchQueries: () => [] } as unknown as ApolloClient<object>;

type Queue = ReturnType<typeof useActionQueue>;

/**
 * Hands the hook's latest result to the test through `shown`, which each render fills again.
 */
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

/** Opens a screen that publishes the advert. */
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
      // Two calls in a row act like a double tap, before React can disable the button.
      // `enqueueAction` lists an action before its first `await`, so the second call already finds
      // it pending.
      shown.queue?.enqueue(action);
      shown.queue?.enqueue(action);
    });
  return { press, next, refresh, leave: unmount, isBusy: () => shown.queue?.isBusy };
}

/**
 * The async variant also lets promises continue between timers, so `pass(0)` is enough to finish
 * work that waits for no time.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The queue's modules aren't loaded anew for each test: `deletedIds` and `restored` in
// `sendActions` keep their contents from one test to the next.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  mockIsCovered = false;
  state = WAITS;
  ownPackage = undefined;
  isOnline = true;
  signInAs({ id: 'ana' });
});

it('sends an action once, even if it is pressed on two screens, and closes the open one after the success', async () => {
  // Resolves to `{}` because an answer of null or undefined would count as an unknown outcome.
  const send = jest.fn(() => new Promise<object>((resolve) => setTimeout(resolve, 5000, {})));
  const first = openScreen(send);
  await first.press();
  // The action lives in the queue and not in the component, so it goes on after the unmount, and
  // the reopened screen takes over its outcome.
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

it('keeps a screen open that shows more adverts than the action included', async () => {
  const first = openScreen(() => new Promise((resolve) => setTimeout(resolve, 5000, {})));
  await first.press();
  first.leave();
  // Only '7' succeeds here while this screen also requires '8', so `reactionTo` gives 'remove
  // done': the screen is refreshed and an alert shows the success.
  const both = openScreen(undefined, undefined, ['7', '8']);
  expect(both.isBusy()).toBe(true);
  await pass(5000);
  expect(both.next).not.toHaveBeenCalled();
  expect(both.refresh).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
});

it('keeps waiting after a lost answer, since the payment may still be made', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  await screen.press();
  await pass(PAYMENT_LIMIT / 2);
  expect(screen.isBusy()).toBe(true);
  // The payment arrives late, within the limit, and the next look at the state has to find it.
  state = 'AD_STATE_PUBLIC';
  await pass(REQUEST_LIMIT);
  expect(screen.next).toHaveBeenCalledTimes(1);
});

it('sends waiting actions after the payment, and blocks other purchases until then', async () => {
  const sent: string[] = [];
  const sendSlowly = (name: string) => async () => {
    sent.push(name);
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return {};
  };
  const screen = openScreen(sendSlowly('publication'));
  await screen.press();
  // These calls aren't awaited, because each promise resolves only after its action has finished.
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
  // The first hiding and the showing are each replaced by a later action and end without a
  // request. Only the last hiding is sent, once the publication is finished.
  expect(sent).toEqual(['publication', 'hiding']);
  const next = openScreen(sendSlowly('package'));
  expect(next.isBusy()).toBe(true);
  // The hiding is still under way, so the purchase is dropped and not queued: it isn't sent after
  // the hiding either.
  await next.press('package');
  await pass(5000);
  expect(next.isBusy()).toBe(false);
  expect(sent).toEqual(['publication', 'hiding']);
});

it('sends no purchase for an advert that is deleted before or while it waits', async () => {
  const send = jest.fn(async () => ({}));
  // Uses an advert of its own, since a deleted id stays in `deletedIds` and would make the queue
  // refuse purchases in the later tests.
  const remove = () =>
    enqueueAction(client, { kind: 'deletion', ids: ['9'], details: undefined, successText: 'thanks', send });
  const buy = () =>
    enqueueAction(client, { kind: 'renewal', ids: ['9'], details: {}, successText: 'thanks', send });
  // The purchase is listed first but pauses at its first `await`, so the deletion is in the list
  // by the time `prepare` looks for later actions that replace it.
  buy();
  remove();
  await pass(0);
  expect(showAlert).toHaveBeenCalledWith('Anunțul este șters', 'Ford Focus', expect.anything());
  await pass(0);
  buy();
  await pass(0);
  expect(send).toHaveBeenCalledTimes(1);
  // Both alerts are about the refused purchases. The deletion, which is the one request sent, has
  // no `showOutcome` and stays silent.
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('finishes a purchase whose outcome can’t be checked because the advert was deleted', async () => {
  state = 'AD_STATE_REMOVED';
  enqueueAction(client, {
    kind: 'labelChange',
    ids: ['7'],
    details: {},
    successText: 'thanks',
    send: () => Promise.reject(lost),
  });
  // Without an end to the checks, the action would stay pending and block the advert for ever.
  await pass(PAYMENT_LIMIT + REQUEST_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(openScreen().isBusy()).toBe(false);
});

it('says that nothing was paid if the user had to sign in again', async () => {
  // `finish` recognizes this error and replaces it with a message that nothing was paid.
  const unauthorized = new ApolloError({ graphQLErrors: [{ message: 'Unauthorized' } as never] });
  const screen = openScreen(() => Promise.reject(unauthorized));
  await screen.press();
  expect(showAlert).toHaveBeenCalledWith(
    expect.stringContaining('Nu s-a plătit nimic'),
    'Ford Focus',
    expect.anything(),
  );
});

/**
 * Here the server has answered, so unlike `lost` no request can still arrive later.
 */
const outOfOrder = new ApolloError({ graphQLErrors: [{ message: 'error' } as never] });
/**
 * The stop takes effect although its answer is lost, which the queue can see from the missing
 * package.
 */
const loseAnswer = async () => {
  ownPackage = undefined;
  throw lost;
};
const half = PAYMENT_LIMIT / 2;

// The number is the time that the purchase still has to wait. In the fourth row half of the limit
// has passed since the lost stop, so the other half remains. In the fifth row either stop may have
// ended the package, so the second could still arrive and the whole limit counts again.
it.each<[string, (() => Promise<object>)[], number]>([
  ['got lost', [() => Promise.reject(lost)], PAYMENT_LIMIT],
  ['has failed', [() => Promise.reject(outOfOrder)], 0],
  ['has worked, though its answer got lost', [loseAnswer], 0],
  ['got lost, and another one has worked', [() => Promise.reject(lost), async () => ({})], half],
  ['got lost like the next one, and one has worked', [() => Promise.reject(lost), loseAnswer], PAYMENT_LIMIT],
])('delays a purchase that an earlier stop could still end: the stop %s', async (_, stops, wait) => {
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
  // The button is enabled although a lost stop may still arrive. The waiting happens after the
  // press, in `prepare`.
  expect(payment.isBusy()).toBe(false);
  await payment.press('package');
  // Looks one second before the end of the wait and then one second after it. Without a wait, the
  // purchase must have been sent at once.
  await pass(Math.max(0, wait - 1000));
  expect(send).toHaveBeenCalledTimes(wait ? 0 : 1);
  await pass(2000);
  expect(send).toHaveBeenCalledTimes(1);
});

it('names the advert in the alert about a failure if the screen is closed', async () => {
  const screen = openScreen(() => new Promise((_, reject) => setTimeout(reject, 1000, outOfOrder)));
  await screen.press();
  screen.leave();
  await pass(1000);
  expect(showAlert).toHaveBeenCalledWith(expect.any(String), 'Ford Focus', expect.anything());
});

it('reports no success for an advert that was deleted meanwhile', async () => {
  const screen = openScreen(async () => {
    // The advert no longer waits for payment, but that alone must not be taken for a success.
    state = 'AD_STATE_REMOVED';
    throw outOfOrder;
  });
  await screen.press();
  await pass(0);
  expect(screen.next).not.toHaveBeenCalled();
  expect(screen.isBusy()).toBe(false);
});

it('enables the button after a failure only once the screen is refreshed', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  await screen.press();
  // From here on `query` fails too, so the outcome stays unknown and the button disabled, even
  // after twice the limit.
  isOnline = false;
  await pass(2 * PAYMENT_LIMIT);
  expect(screen.isBusy()).toBe(true);
  isOnline = true;
  expect(screen.refresh).not.toHaveBeenCalled();
  await pass(REQUEST_LIMIT);
  // `finish` awaits the refresh before it removes the action, so the button can't be enabled while
  // the screen shows old data.
  expect(screen.refresh).toHaveBeenCalledTimes(1);
  expect(screen.isBusy()).toBe(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('sends nothing if the check fails or another user has signed in', async () => {
  const send = jest.fn(async () => ({}));
  const outdated = openScreen(send, () => Promise.reject(refusalError('thanks')));
  await outdated.press();
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
  outdated.leave();
  // The check passes but changes the user just before the request, which would otherwise be paid
  // by 'ion'.
  await openScreen(send, async () => void signInAs({ id: 'ion' })).press();
  // The return of the first user must not send the request belatedly either.
  act(() => void signInAs({ id: 'ana' }));
  await pass(2 * PAYMENT_LIMIT);
  expect(send).not.toHaveBeenCalled();
});

it('shows the outcome to the user who has closed the screen, not to the next user', async () => {
  const screen = openScreen(() => new Promise((resolve) => setTimeout(resolve, 5000, {})));
  await screen.press();
  screen.leave();
  signInAs({ id: 'ion' });
  await pass(PAYMENT_LIMIT);
  const othersScreen = openScreen();
  // The action belongs to 'ana', so it doesn't disable the button of another user for the same
  // advert.
  expect(othersScreen.isBusy()).toBe(false);
  othersScreen.leave();
  expect(showAlert).not.toHaveBeenCalled();
  // The outcome has been known for a while and is shown as soon as its own user is back.
  act(() => void signInAs({ id: 'ana' }));
  await pass(0);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', 'Ford Focus', expect.anything());
});

it('shows the outcome in an alert if another screen covers this one', async () => {
  mockIsCovered = true;
  const screen = openScreen();
  await screen.press();
  await pass(0);
  expect(screen.next).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
  screen.leave();
  // Closing the covered screen later must not show the same outcome again.
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('ignores answers that were loaded for the next user', async () => {
  const screen = openScreen(() => Promise.reject(lost));
  // the next user doesn't own the advert, and sees it as unpaid
  const ask = jest.spyOn(client, 'query').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return { data: { getAdsByIds: { ads: [{ id: '7', state }] } } } as never;
  });
  await screen.press();
  await pass(PAYMENT_LIMIT);
  const asked = ask.mock.calls.length;
  // Stops within 50 ms after a new question was asked. Its answer takes 100 ms, so the user
  // changes while it is on the way.
  while (ask.mock.calls.length === asked) await pass(50);
  act(() => void signInAs({ id: 'ion' }));
  screen.leave();
  await pass(PAYMENT_LIMIT);
  ask.mockRestore();
  expect(showAlert).not.toHaveBeenCalled();
});

it('reports outcomes after a restart', async () => {
  const stored = () => phoneStorage.getItem('paidWishes');
  // Never settles, so the publication can only finish through the advert's state, and the hiding
  // has to wait.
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
  // The hiding has a `failureText` and is therefore stored before its turn, still with `sentAt` 0.
  // This entry is the model for those below.
  const waiting = JSON.parse((await stored()) ?? '[]').filter(
    ({ kind }: { kind: string }) => kind === 'hiding',
  );
  state = 'AD_STATE_PUBLIC';
  await pass(PAYMENT_LIMIT);

  // Another user stands in for a restart, because `restoreQueue` reads the stored actions only
  // once for each user.
  signInAs({ id: 'vlad' });
  const ofVlad = waiting.map((action: object) => ({ ...action, personId: 'vlad' }));
  const shown = { ...ofVlad[0], key: 'later', kind: 'showing', failureText: 'not_shown' };
  // With a time of sending, the outcome is open and has to be awaited. The entries with 0 were
  // never sent and are reported at once.
  const sent = { ...ofVlad[0], key: 'sent', sentAt: Date.now() };
  await phoneStorage.setItem('paidWishes.vlad', JSON.stringify([sent, ...ofVlad, shown]));
  jest.mocked(showAlert).mockClear();
  await act(() => restoreQueue(client));
  await pass(0);
  // the later action has replaced the first one
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['Nu s-a putut afișa', 'Ford Focus', expect.anything()],
  ]);
  // the sent request may still arrive
  await pass(PAYMENT_LIMIT + REQUEST_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(2);
  // The advert is still public when the limit has passed, so the hiding counts as failed.
  expect(showAlert).toHaveBeenLastCalledWith('Nu s-a putut ascunde', 'Ford Focus', expect.anything());
  expect(await stored()).toBeNull();
});

it('finds the outcome of actions that an earlier version of the app has stored', async () => {
  const action = { key: 'k', kind: 'publication', ids: ['7'], news: 'thanks', personId: 'ion', sentAt: 0 };
  // A stop that was already lost is only remembered until it can no longer arrive. It causes no
  // alert of its own, so the count below stays at one.
  const lostStop = { ...action, key: 's', kind: 'packageEnd', ids: ['8'], sentAt: Date.now(), isStray: true };
  await phoneStorage.setItem('paidWishes.ion', JSON.stringify([action, lostStop]));
  signInAs({ id: 'ion' });
  // Keeps the outcome open long enough to see that the restored action disables the button.
  isOnline = false;
  await act(() => restoreQueue(client));
  const screen = openScreen();
  expect(screen.isBusy()).toBe(true);
  screen.leave();
  state = 'AD_STATE_PUBLIC';
  isOnline = true;
  await pass(REQUEST_LIMIT);
  // The stored entry has no title, so the alert names no advert.
  expect(showAlert).toHaveBeenCalledWith('Vă mulțumim!', '', expect.anything());
  await pass(PAYMENT_LIMIT);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(await phoneStorage.getItem('paidWishes.ion')).toBeNull();
});
