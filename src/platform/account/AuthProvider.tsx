/*
 * Connects the session, which lives outside React, to the screens. `useSyncExternalStore` renders
 * again when the session changes, and its user and connected accounts become the `Auth` value of
 * the context. Mounting restores the stored session and then refetches the user, as does each
 * return of the app to the foreground. Pending sign-outs and the claim on the storage wait until
 * the first screen is shown.
 */
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';
import { captureException } from '@/platform/errorReporter';
import { firstScreenShown } from '@/platform/firstScreen';
import { AuthContext, authActions } from './auth';
import { sendPendingSignOuts } from './pendingSignOuts';
import { clientSettings } from './service';
import { currentSession, markRendered, restoreSession, subscribe } from './session';
import type { Auth } from './types';
import { type NotificationSettings, useDeviceRegistration } from './useDeviceRegistration';
import { claimStorage } from './userScope';

type Props = {
  projectId: string;
  lang: string;
  supportedLangs: string[];
  /** Colours and sizes of the forms for sign-in and account data. */
  theme: object;
  notifications: NotificationSettings;
  enableMultiAccounting: boolean;
  children: ReactNode;
};

const ScreensTheme = createContext<object>({});

export const useScreensTheme = () => useContext(ScreensTheme);

export function AuthProvider({
  projectId,
  lang,
  supportedLangs,
  theme,
  notifications,
  enableMultiAccounting,
  children,
}: Props) {
  const session = useSyncExternalStore(subscribe, currentSession, currentSession);
  const { currentUser, connected, isRestoring } = session;

  // Layout effects run before ordinary ones, so the settings are in place when the effect below
  // starts to restore the session. An unsupported language leaves the earlier `lang` as it was.
  useLayoutEffect(() => {
    Object.assign(clientSettings, { projectId, enableMultiAccounting });
    if (supportedLangs.includes(lang)) clientSettings.lang = lang;
  }, [projectId, enableMultiAccounting, lang, supportedLangs]);

  useEffect(() => {
    // shows the stored user at once, even offline, and then loads newer data
    restoreSession().then(authActions.refetchUser).catch(captureException);
    firstScreenShown.then(sendPendingSignOuts);
  }, []);

  const userId = currentUser?.id;
  useEffect(() => {
    // Depends on the id alone: newer data of the same user doesn't claim the storage again.
    if (userId) firstScreenShown.then(() => claimStorage(userId));
  }, [userId]);

  useEffect(() => {
    // the user may have changed their data on another phone
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') authActions.refetchUser();
    });
    return () => listener.remove();
  }, []);

  // effects of a parent run last: by then all screens have rendered this session
  useEffect(() => markRendered(session), [session]);

  // While the session is being restored, a missing token doesn't yet mean that nobody is signed
  // in.
  useDeviceRegistration(notifications, currentUser?.token, !isRestoring);

  // Keeps the same object when only other props change, such as the theme, so that the users of
  // the context don't render again. `authActions` comes from a module and needs no place among the
  // dependencies.
  const auth = useMemo<Auth>(
    () => ({
      currentUser,
      isLogined: !!currentUser,
      isInitialDataLoading: isRestoring,
      connectedAccounts: connected.map(({ user: { login, avatar } }) => ({ login, avatar })),
      ...authActions,
    }),
    [currentUser, connected, isRestoring],
  );

  return (
    <AuthContext.Provider value={auth}>
      <ScreensTheme.Provider value={theme}>{children}</ScreensTheme.Provider>
    </AuthContext.Provider>
  );
}
