/*
 * Plays the presses of a button against a server that the test answers by hand, so that a second
 * press, a closed window or another user can come between a request and its outcome. `press`
 * renders the hook and returns the controls for this. A failure shows up either as the hook's
 * `failure` or as a call of the mocked alert.
 */
import { ApolloError } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { GraphQLError } from 'graphql';
import { languageReady } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { useOneRequest } from './useOneRequest';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

beforeAll(() => languageReady);
beforeEach(() => jest.mocked(showAlert).mockClear());

const offline = new ApolloError({ networkError: new TypeError('Network request failed') });
const refused = new ApolloError({ graphQLErrors: [new GraphQLError('Unauthorized')] });

function press(place?: string) {
  const hook = renderHook(({ at }: { at?: string }) => useOneRequest(at), {
    initialProps: { at: place },
  });
  // Belongs to the latest request, and is missing until one has been sent.
  let settle: { answer(answer: unknown): void; fail(error: Error): void } | undefined;
  const request = jest.fn(
    () => new Promise<unknown>((resolve, reject) => (settle = { answer: resolve, fail: reject })),
  );
  // Returns before the request is settled, so the test can act in between. `outcome` waits inside
  // `act`, so that the drawing after the answer is done before anything is compared.
  const run = (options?: Parameters<typeof hook.result.current.run>[1]) => {
    let outcome: ReturnType<typeof hook.result.current.run>;
    act(() => {
      outcome = hook.result.current.run(request, options);
    });
    return { outcome: () => act(() => outcome) };
  };
  return { ...hook, request, run, server: () => settle };
}

const alerts = () => jest.mocked(showAlert).mock.calls.length;

it('ignores further presses until the answer', async () => {
  const { run, request, result, server } = press();
  const first = run();
  // Without a place, `undefined` itself is the key under which the first request is running, so
  // the second press ends before it sends anything.
  expect(await run().outcome()).toBeUndefined();
  expect([request.mock.calls.length, result.current.isRunning]).toEqual([1, true]);

  server()?.answer('done');
  expect(await first.outcome()).toEqual({ answer: 'done', isLate: false });
  run();
  expect(request).toHaveBeenCalledTimes(2);
});

it('treats an empty answer as a failure, and shows it at the place of the press', async () => {
  const { run, server, result, rerender } = press('window 1');
  const first = run();
  server()?.answer(null);
  expect(await first.outcome()).toBeUndefined();
  expect([!!result.current.failure, alerts()]).toEqual([true, 0]);

  // Another window must not open with the failure of the previous one: the text is emptied as soon
  // as the place changes.
  rerender({ at: 'window 2' });
  expect(result.current.failure).toBe('');
});

it.each([
  ['closed the window', ({ rerender }: ReturnType<typeof press>) => rerender({ at: undefined })],
  ['left the screen', ({ unmount }: ReturnType<typeof press>) => unmount()],
])('reports a late outcome after the user has %s', async (_case, leave) => {
  // The request keeps the place of its press. Both ways of leaving make it late, so its failure
  // goes to an alert instead of a window that nobody sees.
  const failing = press('window');
  const failed = failing.run();
  leave(failing);
  failing.server()?.fail(refused);
  await failed.outcome();
  expect(alerts()).toBe(1);

  const working = press('window');
  const done = working.run();
  leave(working);
  working.server()?.answer(true);
  expect(await done.outcome()).toEqual({ answer: true, isLate: true });
});

it.each([undefined, jest.fn()])(
  'neither reports nor checks a request of the previous user',
  async (showFailure) => {
    const { run, server, result } = press('window');
    const refresh = jest.fn();
    const sent = run({ showFailure, check: { refresh, isDone: () => false } });
    // The user is noted when the request is sent, so this sign-in has to come after `run` and
    // before the answer. `offline` is an error that otherwise leads to a look, as the last table
    // shows.
    await signInAs({ id: 'ion' });
    server()?.fail(offline);
    await sent.outcome();
    await expireSignIn();
    expect([alerts(), result.current.failure]).toEqual([0, '']);
    expect([refresh.mock.calls.length, showFailure?.mock.calls.length ?? 0]).toEqual([0, 0]);
  },
);

// The user changes in both rows; `signsIn` alone decides whether the answer is returned.
it.each([
  [false, undefined],
  [true, { answer: 'done', isLate: false }],
])(
  'returns an outcome to another user only if the request has signed them in: %s',
  async (signsIn, outcome) => {
    const { run, server } = press();
    const sent = run({ signsIn });
    await signInAs({ id: 'ion' });
    server()?.answer('done');
    expect(await sent.outcome()).toEqual(outcome);
    await expireSignIn();
  },
);

const brokenAfterwards = new ApolloError({ graphQLErrors: [new GraphQLError('Internal server error')] });

// After the case's name come the error, what `isDone` says, the expected number of looks, and
// whether the request counts as done. In the last row `isDone` says true, but a refusal is a clear
// answer: there is no look, and it stays a failure.
it.each([
  ['lost answer, and it has worked', offline, true, 1, true],
  ['lost answer, and it has not worked', offline, false, 1, false],
  ['error of the gateway, and it has worked', brokenAfterwards, true, 1, true],
  ['refusal', refused, true, 0, false],
])('checks whether a request has worked after a %s', async (_case, error, isDone, looks, hasWorked) => {
  const { run, server } = press();
  // The look itself fails too. Its error must not replace the outcome: `isDone` still decides, and
  // a request that hasn't worked gives one alert, not two.
  const refresh = jest.fn(() => Promise.reject(new Error('of the look')));
  const sent = run({ check: { refresh, isDone: () => isDone } });
  server()?.fail(error);
  expect(!!(await sent.outcome())).toBe(hasWorked);
  expect([refresh.mock.calls.length, alerts()]).toEqual([looks, hasWorked ? 0 : 1]);
});
