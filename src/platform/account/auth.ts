import { createContext, useContext } from 'react';
import { accountService, clientSettings, isExpired } from './service';
import { changeSession, currentSession, currentSignIn, latestChoiceCheck, restoreSession } from './session';
import type { AccountUser, Auth } from './types';
import type { ConnectedSignIn } from './vault';

/** The signed-in user, without waiting for the stored sign-ins to be read. */
export const getInMemoryUser = async (): Promise<AccountUser | undefined> => currentSession().currentUser;

/** The signed-in user's token, once the stored sign-ins have been read. */
export const getUserToken = async (): Promise<string | undefined> => {
  await restoreSession();
  return currentSession().currentUser?.token;
};

/** The user's data; undefined if the token is no longer valid. Rejects if the service can't tell. */
export const getUserInfo = async (): Promise<AccountUser | undefined> => {
  const asked = currentSession().currentUser;
  if (!asked) return undefined;
  // if the user has signed out or switched accounts since, the answer isn't about the current user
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

/** Loads the current user's data. After a failure the known data stays. */
const refetchUser = async () => {
  const asked = currentSignIn();
  const user = asked?.token && (await accountService.user(asked.token).catch(() => undefined));
  // data that was saved meanwhile is newer than this answer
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
    // the answer comes from a proxy, not from the account service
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

/** Stable references: some callers keep the first ones that they get. */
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
