/*
 * Takes two sign-outs through three starts of the app, with `kept` in the place of secure storage.
 * Each start loads the module anew, so a token reaches the next one only if it was stored. The
 * service's `signOut` is faked, but the rule for repeating it is the real one.
 */
import { secureStorage } from '@/platform/secureStorage';

const kept: Record<string, string> = {};
const service = { signOut: jest.fn(async (_token: string): Promise<unknown> => ({})) };

/** The app, opened anew with what it has kept. */
const open = () => {
  jest.resetModules();
  jest.doMock('@/platform/secureStorage', () => ({ secureStorage }));
  jest.doMock('./service', () => ({
    ...jest.requireActual('./service'),
    accountService: service,
  }));
  return require('./endings') as typeof import('./endings');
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

it('ends on the server what was left without network, also after the app was closed, but no token that is used again', async () => {
  // A `TypeError` is no `AccountServiceError`, so it counts as worth repeating and the tokens stay
  // stored.
  service.signOut.mockRejectedValue(new TypeError('Network request failed'));
  const { endSignIn, keepSignedIn } = open();
  endSignIn({ token: 'token-of-ana' });
  endSignIn({ token: 'token-of-ion' });
  await rest();
  await keepSignedIn('token-of-ion');

  // The reset also forgets the calls of the first start, so `ended()` lists only those made after
  // it.
  service.signOut.mockReset().mockResolvedValue({});
  await open().endLeftSignIns();
  await rest();
  expect(ended()).toEqual(['token-of-ana']);

  service.signOut.mockClear();
  await open().endLeftSignIns();
  await rest();
  expect(ended()).toEqual([]);
});
