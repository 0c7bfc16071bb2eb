/*
 * Checks that unsent sign-outs outlive a restart: the first start fails to send two tokens and
 * cancels one, the second sends the other, and the third finds nothing left. `kept` and `service`
 * live outside the reloaded modules, so they carry stored tokens and recorded calls from one start
 * to the next.
 */
import { secureStorage } from '@/platform/secureStorage';

const kept: Record<string, string> = {};
const service = { signOut: jest.fn(async (_token: string): Promise<unknown> => ({})) };

/** Restarts the app with its storage. */
const open = () => {
  jest.resetModules();
  // A reloaded module would otherwise get its own `secureStorage`, without the spies set in
  // `beforeEach`.
  jest.doMock('@/platform/secureStorage', () => ({ secureStorage }));
  jest.doMock('./service', () => ({
    ...jest.requireActual('./service'),
    accountService: service,
  }));
  return require('./pendingSignOuts') as typeof import('./pendingSignOuts');
};

const ended = () => service.signOut.mock.calls.map(([token]) => token);
const rest = () => jest.advanceTimersByTimeAsync(1000);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(secureStorage, 'getItem').mockImplementation(async (key) => kept[key] ?? null);
  jest.spyOn(secureStorage, 'setItem').mockImplementation(async (key, value) => {
    kept[key] = value;
  });
});
afterEach(() => jest.useRealTimers());

it('sends failed sign-outs after a restart, but not for a token that is in use again', async () => {
  service.signOut.mockRejectedValue(new TypeError('Network request failed'));
  const { queueSignOut, cancelSignOut } = open();
  queueSignOut({ token: 'token-of-ana' });
  queueSignOut({ token: 'token-of-ion' });
  // `queueSignOut` returns no promise to await, so this lets its queued steps run.
  await rest();
  await cancelSignOut('token-of-ion');

  service.signOut.mockReset().mockResolvedValue({});
  await open().sendPendingSignOuts();
  await rest();
  expect(ended()).toEqual(['token-of-ana']);

  service.signOut.mockClear();
  await open().sendPendingSignOuts();
  await rest();
  expect(ended()).toEqual([]);
});
