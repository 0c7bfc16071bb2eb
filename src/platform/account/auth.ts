import { createContext, useContext } from 'react';
import type { AccountUser, Auth } from './types';

const signedOut: Auth = {
  isLogined: false,
  isInitialDataLoading: false,
  logOut: async (options) => options?.callback?.(),
  refetchUser: async () => {},
  setLang: () => {},
  connectedAccounts: [],
  selectConnectedAccount: async () => ({ success: false, reason: 'expired' }),
  removeConnectedAccount: async () => {},
};

export const AuthContext = createContext<Auth>(signedOut);

export const useAuth = () => useContext(AuthContext);

/** The signed-in user, as far as the running app knows. */
export const getInMemoryUser = async (): Promise<AccountUser | undefined> => undefined;

/** The stored token. */
export const getUserToken = async (): Promise<string | undefined> => undefined;

/** The account service's own answer: nothing, or a failure, once the token is no longer valid. */
export const getUserInfo = async (): Promise<AccountUser | undefined> => undefined;

/** A cookie text whose value stands between its first two double quotes. */
export const getUserSecureCookie = async (): Promise<string | undefined> => undefined;
