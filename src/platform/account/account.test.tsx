/*
 * Runs the real provider and account actions against a fake service that replaces `fetch`.
 * `Screens` exposes the current `auth` and records who is signed in after each render, so the
 * tests can compare what an action returns with what the screens show. A test sets `disturb` to
 * fail, delay or change single answers, and so decides in which order competing requests end. Each
 * test starts with two accounts signed in.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AuthProvider } from './AuthProvider';
import { getUserInfo, useAuth } from './auth';
import { changeOwnData, signIn, tryPassword } from './signIn';
import type { Auth } from './types';

const password = 'parola123';

const reply = (status: number, json: unknown) =>
  ({ ok: status < 400, status, json: async () => json }) as Response;
/**
 * The token serves as the id too: `token-of-ana` gives the login `ana`.
 */
const personOf = (token: string) => ({ id: token, login: token.replace('token-of-', '') });

/**
 * Returns undefined to let a request through to the fake service.
 */
type Disturb = (path: string) => Promise<Response> | undefined;
/** What comes between the app and the service. */
let disturb: Disturb = () => undefined;
/**
 * The real `fetch` also rejects with a `TypeError` when there is no connection.
 */
const offline: Disturb = () => Promise.reject(new TypeError('Failed to fetch'));

/**
 * Deleting a token from here makes that sign-in expire: `/user` then answers 401.
 */
const validTokens = new Set<string>();

// `disturb` comes first and can replace any answer. Otherwise `/user` looks at the token in the
// headers, `/sign-in` accepts any password and derives the token from the login, and other paths
// succeed with an empty object.
globalThis.fetch = (async (address: string, { headers, body }: RequestInit = {}) => {
  const path = address.split('/api')[1] ?? '';
  const disturbed = disturb(path);
  if (disturbed) return disturbed;
  const { token = '' } = headers as Record<string, string>;
  if (path === '/user') return validTokens.has(token) ? reply(200, personOf(token)) : reply(401, {});
  if (path !== '/sign-in') return reply(200, {});
  const fresh = `token-of-${JSON.parse(String(body)).login}`;
  validTokens.add(fresh);
  return reply(200, { token: fresh, secureCookie: '', user: personOf(fresh) });
}) as typeof fetch;

let auth: Auth;
const rendered: (string | undefined)[] = [];

function Screens() {
  auth = useAuth();
  // Has no dependencies, so it records after each render. Undefined stands for nobody signed in.
  useEffect(() => {
    rendered.push(auth.currentUser?.login);
  });
  return null;
}

const start = () =>
  render(
    <AuthProvider
      projectId="tavlo"
      lang="ro"
      supportedLangs={['ro', 'ru']}
      theme={{}}
      notifications={{ appId: 'tavlo', projectId: 'tavlo', ignoreUserToken: false }}
      enableMultiAccounting
    >
      <Screens />
    </AuthProvider>,
  );

const logins = () => auth.connectedAccounts.map(({ login }) => login);

beforeEach(async () => {
  disturb = () => undefined;
  start();
  await act(() => signIn('ana', password));
  // The last to sign in is the current user, so tests begin as `ion`, with `ana` connected.
  await act(() => signIn('ion', password));
});
// The session lives outside the components and would otherwise pass its accounts on to the next
// test.
afterEach(() => act(() => auth.logOut({ allAccounts: true })));

it('resolves only when the screens show who is signed in', async () => {
  const seen: unknown[] = [];
  const lastRendered = () => rendered.at(-1);

  await act(async () => {
    await auth.selectConnectedAccount('ana');
    seen.push(lastRendered());
    // The callback must also run only after the screens have rendered the log-out.
    await auth.logOut({ callback: () => seen.push(lastRendered()) });
    await signIn('ion', password);
    seen.push(lastRendered());
  });

  expect(seen).toEqual(['ana', undefined, 'ion']);
  // `ana` was current at the log-out and has left the list. `ion` was still in it, and signing in
  // again adds no duplicate.
  expect(logins()).toEqual(['ion']);
});

it('says why an account could not be chosen, and keeps the current one', async () => {
  const choose = () => act(() => auth.selectConnectedAccount('ana'));

  disturb = offline;
  expect(await choose()).toEqual({ success: false, reason: 'no_internet' });
  disturb = () => undefined;
  validTokens.delete('token-of-ana');
  expect(await choose()).toEqual({ success: false, reason: 'expired' });
  expect(auth.currentUser?.login).toBe('ion');
});

it('keeps the last of two quick choices, and none after a log-out', async () => {
  await act(() => signIn('motors', password));
  const userAnswer = (login: string) => reply(200, personOf(`token-of-${login}`));
  // Holds the open `/user` requests in the order they were sent, so that a test can answer them in
  // another one.
  const waiting: ((response: Response) => void)[] = [];
  disturb = (path) => (path === '/user' ? new Promise((resolve) => waiting.push(resolve)) : undefined);
  const choices = Promise.all([auth.selectConnectedAccount('ana'), auth.selectConnectedAccount('ion')]);
  await act(async () => {
    // The second choice is answered first. The late answer for `ana` must not replace it, and the
    // overtaken choice fails without a reason.
    waiting[1]?.(userAnswer('ion'));
    waiting[0]?.(userAnswer('ana'));
    expect(await choices).toEqual([{ success: false }, { success: true }]);
  });
  expect(auth.currentUser?.login).toBe('ion');

  const late = auth.selectConnectedAccount('ana');
  await act(async () => {
    // The log-out comes between the choice and its answer, which must not sign anybody in again.
    await auth.logOut();
    waiting[2]?.(userAnswer('ana'));
    expect(await late).toEqual({ success: false });
  });
  expect(auth.isLogined).toBe(false);
});

it('keeps the latest choice when a switch, a sign-in or a check is slow', async () => {
  // Holds back the next request to one path and returns the function that answers it. Later
  // requests go through, since `disturb` resets itself on the first match.
  const hold = (held: string) => {
    let answer = (_: Response) => {};
    const response = new Promise<Response>((resolve) => {
      answer = resolve;
    });
    disturb = (path) => {
      if (path !== held) return undefined;
      disturb = () => undefined;
      return response;
    };
    return (json: unknown) => answer(reply(200, json));
  };

  // The choice of `ana` starts before the sign-in of `motors` and is answered after it: the later
  // action wins.
  const answerChoice = hold('/user');
  const choice = auth.selectConnectedAccount('ana');
  await act(() => signIn('motors', password));
  answerChoice(personOf('token-of-ana'));
  expect(await act(() => choice)).toEqual({ success: false });
  expect(auth.currentUser?.login).toBe('motors');

  // Here the sign-in is the slow one. `vlad` still joins the connected accounts, but `ana`, chosen
  // meanwhile, stays current.
  const answerSignIn = hold('/sign-in');
  const late = signIn('vlad', password);
  await act(() => auth.selectConnectedAccount('ana'));
  answerSignIn({ token: 'token-of-vlad', secureCookie: '', user: personOf('token-of-vlad') });
  await act(() => late);
  expect(auth.currentUser?.login).toBe('ana');
  expect(logins()).toContain('vlad');

  // This check begins for `ana` and gets its empty answer when `ion` is already the current user.
  const answerCheck = hold('/user');
  const check = getUserInfo();
  await act(() => auth.selectConnectedAccount('ion'));
  answerCheck(null);
  // nothing would sign the next user out
  expect(await check).toBeDefined();

  // An account removed while its choice is still waiting must not come back with the answer.
  const answerRemoved = hold('/user');
  const removed = auth.selectConnectedAccount('ana');
  await act(() => auth.removeConnectedAccount('ana'));
  answerRemoved(personOf('token-of-ana'));
  expect(await act(() => removed)).toEqual({ success: false });
  expect(auth.currentUser?.login).toBe('ion');
});

it('tells an expired sign-in from a service that does not answer, and keeps its account in the list', async () => {
  // `getUserInfo` must reject when the service can't be reached, and resolve to undefined only
  // when the service refuses the token. Otherwise a lost connection would look like an expired
  // sign-in.
  disturb = offline;
  await expect(getUserInfo()).rejects.toThrow('Network request failed');
  // a hotel's sign-in page
  disturb = async () => ({ ok: true, status: 200, json: () => Promise.reject(new SyntaxError()) }) as never;
  await expect(getUserInfo()).rejects.toThrow('Network request failed');
  disturb = () => undefined;
  validTokens.delete('token-of-ion');
  expect(await getUserInfo()).toBeUndefined();

  // Unlike a plain log-out, an expired one leaves `ion` in the list, where choosing it again
  // reports the reason.
  await act(() => auth.logOut({ expired: true }));
  expect(auth.isLogined).toBe(false);
  expect(logins()).toEqual(['ana', 'ion']);
  expect(await auth.selectConnectedAccount('ion')).toEqual({ success: false, reason: 'expired' });
  expect(JSON.stringify(localStorage)).not.toContain(password);
});

it('accepts a change only if the answer is the signed-in user, and keeps it when an older answer arrives later', async () => {
  const change = () => changeOwnData('names', { firstName: 'Ion', lastName: '' });
  // All three answers have status 200, so the content has to be checked: nothing, an object
  // without a user, and another user's data.
  for (const answer of [null, {}, personOf('token-of-ana')]) {
    disturb = async () => reply(200, answer);
    await expect(change()).rejects.toThrow();
  }
  disturb = async () => reply(200, {});
  await expect(tryPassword('ion', password)).rejects.toThrow();

  let answerRefetch = (_: Response) => {};
  disturb = (path) =>
    path === '/user'
      ? new Promise((resolve) => {
          answerRefetch = resolve;
        })
      : Promise.resolve(reply(200, { ...personOf('token-of-ion'), firstName: 'Ion' }));
  // The refetch is sent before the change but answered after it, with the older name `Vechi`. The
  // name from the change must stay.
  const refetched = auth.refetchUser();
  await act(change);
  await act(async () => {
    answerRefetch(reply(200, { ...personOf('token-of-ion'), firstName: 'Vechi' }));
    await refetched;
  });
  expect(auth.currentUser?.firstName).toBe('Ion');
});
