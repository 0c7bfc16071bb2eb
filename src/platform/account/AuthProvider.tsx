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
import { endLeftSignIns } from './endings';
import { clientSettings } from './service';
import { currentSession, markRendered, restoreSession, subscribe } from './session';
import type { Auth } from './types';
import { type NotificationSettings, useDeviceRegistration } from './useDeviceRegistration';
import { claimStorage } from './userScope';

type Props = {
  projectId: string;
  lang: string;
  supportedLangs: string[];
  /** Styles of the client's own screens. */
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

  useLayoutEffect(() => {
    Object.assign(clientSettings, { projectId, enableMultiAccounting });
    if (supportedLangs.includes(lang)) clientSettings.lang = lang;
  }, [projectId, enableMultiAccounting, lang, supportedLangs]);

  useEffect(() => {
    // what is stored signs the person in at once, also offline; fresh data follows when the service answers
    restoreSession().then(authActions.refetchUser).catch(captureException);
    firstScreenShown.then(endLeftSignIns);
  }, []);

  const person = currentUser?.id;
  useEffect(() => {
    if (person) firstScreenShown.then(() => claimStorage(person));
  }, [person]);

  useEffect(() => {
    // another phone may have changed the person meanwhile
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') authActions.refetchUser();
    });
    return () => listener.remove();
  }, []);

  // runs after the effects of all screens below
  useEffect(() => markRendered(session), [session]);

  useDeviceRegistration(notifications, currentUser?.token, !isRestoring);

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
