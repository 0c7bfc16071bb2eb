import { createContext, useContext } from 'react';
import { accountService, clientSettings, isExpired } from './service';
import { changeSession, currentSession, currentSignIn, latestChoiceCheck, restoreSession } from './session';
import type { AccountUser, Auth } from './types';
import type { ConnectedSignIn } from './vault';

/** The signed-in user, as far as the running app knows. */
export const getInMemoryUser = async (): Promise<AccountUser | undefined> => currentSession().currentUser;

/** The stored token. */
export const getUserToken = async (): Promise<string | undefined> => {
  await restoreSession();
  return currentSession().currentUser?.token;
};

/** The user's data, or nothing once the token is no longer valid. Any other failure tells nothing of the token. */
export const getUserInfo = async (): Promise<AccountUser | undefined> => {
  const asked = currentSession().currentUser;
  if (!asked) return undefined;
  // an answer about somebody who has left since says nothing about who is signed in now
  const hasLeft = () => currentSession().currentUser?.token !== asked.token;
  try {
    return { ...asked, ...(await accountService.user(asked.token)) };
  } catch (error) {
    if (hasLeft()) return asked;
    if (isExpired(error)) return undefined;
    throw error;
  }
};

/** A cookie text whose value stands between its first two double quotes. */
export const getUserSecureCookie = async (): Promise<string | undefined> => {
  await restoreSession();
  return currentSignIn()?.secureCookie;
};

const logOut: Auth['logOut'] = async ({ expired, allAccounts, callback } = {}) => {
  if (expired) {
    await changeSession({ type: 'expired' });
  } else {
    // a pending switch of accounts mustn't sign the user in again
    latestChoiceCheck();
    const { connected, currentId = '' } = currentSession();
    const userIds = allAccounts ? connected.map(({ user }) => user.id) : [currentId];
    await changeSession({ type: 'left', userIds });
  }
  callback?.();
};

/** Without an answer the known data stays. */
const refetchUser = async () => {
  const asked = currentSignIn();
  const user = asked?.token && (await accountService.user(asked.token).catch(() => undefined));
  // what was saved meanwhile is newer
  const isNewest = currentSession().connected.includes(asked as ConnectedSignIn);
  if (user && isNewest) await changeSession({ type: 'updated', user });
};

const selectConnectedAccount: Auth['selectConnectedAccount'] = async (login) => {
  const isLastChoice = latestChoiceCheck();
  const signIn = currentSession().connected.find(({ user }) => user.login === login);
  if (!signIn?.token) return { success: false, reason: 'expired' };
  try {
    const user = await accountService.user(signIn.token);
    const isHeld = currentSession().connected.some((held) => held.user.id === signIn.user.id);
    if (!isLastChoice() || !isHeld) return { success: false };
    // a proxy's own answer, which says nothing about the account
    if (user.id !== signIn.user.id) return { success: false, reason: 'no_internet' };
    await changeSession({ type: 'switched', user });
    return { success: true };
  } catch (error) {
    if (!isLastChoice()) return { success: false };
    return { success: false, reason: isExpired(error) ? 'expired' : 'no_internet' };
  }
};

const removeConnectedAccount: Auth['removeConnectedAccount'] = async (login) => {
  const removed = currentSession().connected.find(({ user }) => user.login === login);
  if (removed) await changeSession({ type: 'left', userIds: [removed.user.id] });
};

/** The same functions for the app's whole life: some callers keep the first that they get. */
export const authActions = {
  logOut,
  refetchUser,
  setLang: (lang: string) => {
    clientSettings.lang = lang;
  },
  selectConnectedAccount,
  removeConnectedAccount,
};

export const AuthContext = createContext<Auth>({
  isLogined: false,
  isInitialDataLoading: false,
  connectedAccounts: [],
  ...authActions,
});

export const useAuth = () => useContext(AuthContext);
