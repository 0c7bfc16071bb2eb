import { ApolloProvider } from '@apollo/client';
import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { growthbook, loadFeatureFlags } from '@/analytics/growthbook';
import { createApolloClient } from '@/api/client/createApolloClient';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import { IS_IOS } from '@/config/device';
import { CONTENT_PROJECT_ID, NOTIFICATIONS_CONFIG, SUPPORTED_LANGS } from '@/config/services';
import { useIsDrawn } from '@/hooks/useIsDrawn';
import { i18n } from '@/i18n/i18n';
import { MyStack } from '@/navigation/MyStack';
import { NavigationWrapper } from '@/navigation/NavigationWrapper';
import { AuthProvider } from '@/platform/account/AuthProvider';
import { startErrorReports, withErrorReports } from '@/platform/errorReporter';
import { clearImageCache } from '@/platform/imageCache';
import { styleNavigationBar } from '@/platform/navigationBar';
import { prefetchHome } from '@/screens/home/requests';
import { BottomBarPositionContext, UserPreferenciesContext } from '@/state/contexts';
import { createAuthClientTheme } from '@/theme/createAuthClientTheme';
import { darkTheme, lightTheme } from '@/theme/themes';
import { AuthLoadingProvider } from './AuthLoadingProvider';
import { FavoritesChecker } from './FavoritesChecker';
import { FirebaseProvider } from './FirebaseProvider';
import { PersonWatcher } from './PersonWatcher';
import { listenToQuickActions } from './quickActions';
import { ShortcutsSetter } from './ShortcutsSetter';
import { UserTrackingId } from './UserTrackingId';
import { HardUpdateModal } from './updates/HardUpdateModal';
import { UpdatesChecker } from './updates/UpdatesChecker';
import { loadFonts, useAppFonts } from './useAppFonts';
import { usePreferences } from './usePreferences';

startErrorReports();
listenToQuickActions();

// on their way before anything is drawn, so that the first screen opens with its contents
const fonts = loadFonts();
const firstClient = createApolloClient();
prefetchHome(firstClient).catch(() => {});

export const App = withErrorReports(function App() {
  const areFontsSettled = useAppFonts(fonts);
  const { preferences, client } = usePreferences(firstClient);
  const { appTheme, isDarkMode } = preferences;
  const bottomBar = useRef<View>(null);
  const theme = isDarkMode ? darkTheme : lightTheme;
  const { i18n: translations } = useTranslation(undefined, { i18n });

  useEffect(() => {
    clearImageCache();
    loadFeatureFlags();
  }, []);

  useEffect(() => styleNavigationBar(isDarkMode), [isDarkMode]);

  if (!areFontsSettled || !appTheme) {
    return (
      <ThemeProvider theme={theme}>
        <LoadingIndicator size="small" />
      </ThemeProvider>
    );
  }

  return (
    <SafeAreaProvider>
      <StatusBar style={isDarkMode ? 'light' : 'dark'} />
      <ThemeProvider theme={theme}>
        <NavigationWrapper isDarkMode={isDarkMode}>
          <ApolloProvider client={client}>
            <FirebaseProvider>
              <GrowthBookProvider growthbook={growthbook}>
                <I18nextProvider i18n={i18n}>
                  <AuthProvider
                    projectId={CONTENT_PROJECT_ID}
                    lang={translations.language ?? 'ro'}
                    supportedLangs={SUPPORTED_LANGS}
                    theme={createAuthClientTheme(theme)}
                    notifications={NOTIFICATIONS_CONFIG}
                    enableMultiAccounting
                  >
                    <AuthLoadingProvider>
                      <UserPreferenciesContext.Provider value={preferences}>
                        <BottomBarPositionContext.Provider value={bottomBar}>
                          <MyStack />
                        </BottomBarPositionContext.Provider>
                        <Watchers />
                      </UserPreferenciesContext.Provider>
                    </AuthLoadingProvider>
                  </AuthProvider>
                </I18nextProvider>
              </GrowthBookProvider>
            </FirebaseProvider>
          </ApolloProvider>
        </NavigationWrapper>
      </ThemeProvider>
    </SafeAreaProvider>
  );
});

/** They draw nothing at first, so the first screen goes before them. */
function Watchers() {
  if (!useIsDrawn()) return null;

  return (
    <>
      {IS_IOS && <ShortcutsSetter />}
      <HardUpdateModal />
      <PersonWatcher />
      <FavoritesChecker />
      <UpdatesChecker />
      <UserTrackingId />
    </>
  );
}
