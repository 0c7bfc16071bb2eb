/*
 * Starts the session module on faked storage and checks whom it restores as the current user and
 * how many accounts stay connected. The cases cover damaged entries, a new installation on an
 * iPhone and storage that can't be read at first. Each start reloads the module, since the session
 * and its restore attempt live in module variables.
 */
import { secureStorage } from '@/platform/secureStorage';
import { phoneStorage } from '@/platform/storage';

const ana = { token: 'token-of-ana', user: { id: '1', login: 'ana' } };
const stored: Record<string, string> = {
  ACCOUNTS: JSON.stringify({ ids: ['1', '2'], currentId: '1' }),
  'ACCOUNT.1': JSON.stringify(ana),
  'ACCOUNT.2': JSON.stringify({ token: 'token-of-ion', user: { id: '2', login: 'ion' } }),
};

/**
 * The mock hands the reloaded module the very object that is spied on. A failed restore is
 * swallowed here, so that a test can look at the state that it leaves.
 */
const startWith = async (read: (key: string) => Promise<string | null>) => {
  jest.spyOn(secureStorage, 'getItem').mockImplementation(read);
  jest.resetModules();
  jest.doMock('@/platform/secureStorage', () => ({ secureStorage }));
  const session: typeof import('./session') = require('./session');
  await session.restoreSession().catch(() => {});
  return session;
};

// The last two columns are the expected login and number of connected accounts. A bad entry costs
// only itself: with `ACCOUNT.1` unusable the other account stays connected, which gives 1, but
// nobody is current. An unreadable list gives 0.
it.each<[string, Record<string, string>, string | undefined, number]>([
  ['nothing stored', {}, undefined, 0],
  ['two accounts', stored, 'ana', 2],
  ['an unreadable list', { ...stored, ACCOUNTS: '{' }, undefined, 0],
  ['an unreadable entry of the other account', { ...stored, 'ACCOUNT.2': 'x' }, 'ana', 1],
  ['an entry without a user', { ...stored, 'ACCOUNT.1': '{}' }, undefined, 1],
  [
    'an entry whose token is no text',
    { ...stored, 'ACCOUNT.1': '{"token":1,"user":{"id":"1"}}' },
    undefined,
    1,
  ],
  ['a list of something else', { ...stored, ACCOUNTS: '{"ids":"1","currentId":{}}' }, undefined, 0],
  ['an entry missing', { ...stored, 'ACCOUNT.1': '' }, undefined, 1],
])('starts with %s', async (_name, texts, login, count) => {
  const { currentSession } = await startWith(async (key) => texts[key] ?? null);

  const { isRestoring, currentUser, connected } = currentSession();
  expect([isRestoring, currentUser?.login, connected.length]).toEqual([false, login, count]);
});

it.each([
  ['the app was installed again', {}, undefined],
  ['it has run before', { isInstalled: 'true' }, 'ana'],
  ['an earlier version has run', { UserTrackingId: '7' }, 'ana'],
])(
  'restores the sign-ins that an iPhone has kept only if %s',
  async (_, plain: Record<string, string>, login) => {
    // `resetModules` in `startWith` drops loaded modules but not these factories, so they can be
    // registered first.
    jest.doMock('@/platform/os', () => ({ OS: 'ios', isWeb: false }));
    jest.doMock('@/platform/storage', () => ({ phoneStorage }));
    jest.spyOn(phoneStorage, 'getItem').mockImplementation(async (key) => plain[key] ?? null);
    const { currentSession } = await startWith(async (key) => stored[key] ?? null);
    expect(currentSession().currentUser?.login).toBe(login);
  },
);

it('stops loading when secure storage is locked, and restores the sign-ins once it opens', async () => {
  let isLocked = true;
  const { currentSession, restoreSession } = await startWith(async (key) => {
    if (isLocked) throw new Error('locked');
    return stored[key] ?? null;
  });
  expect(currentSession()).toMatchObject({ isRestoring: false, currentUser: undefined });

  // The failed read has cleared `restoring`, so the next call reads again instead of returning the
  // old rejection.
  isLocked = false;
  await restoreSession();
  expect(currentSession().currentUser?.login).toBe('ana');
});
