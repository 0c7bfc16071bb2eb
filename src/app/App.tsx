/*
 * Starts the app in two steps. Reading the module already creates the API client, begins to load
 * what the first screen needs and registers listeners for links, notifications and quick actions.
 * `App` then renders nothing until that preparation resolves, and hands its result to `Providers`,
 * which nests the contexts around the navigation stack. Other work waits until the first screen
 * has been shown: the image cache, the feature flags and the components in `Watchers`.
 */
import { ApolloProvider } from '@apollo/client';
import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { StatusBar } from 'expo-status-bar';
import { startTransition, useEffect, useRef, useState } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { growthbook, loadFeatureFlags } from '@/analytics/growthbook';
import { createApolloClient } from '@/api/client/createApolloClient';
import { lazyPart } from '@/components/lazyPart';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { IS_IOS } from '@/config/device';
import { CONTENT_PROJECT_ID, NOTIFICATIONS_CONFIG, SUPPORTED_LANGS } from '@/config/services';
import { useIsFirstScreenShown } from '@/hooks/useIsFirstScreenShown';
import { i18n } from '@/i18n/i18n';
import { MyStack } from '@/navigation/MyStack';
import { NavigationWrapper } from '@/navigation/NavigationWrapper';
import { listenToNotifications } from '@/navigation/NotificationsContainer';
import { listenToLinks } from '@/navigation/openLink';
import { AuthProvider } from '@/platform/account/AuthProvider';
import { startErrorReports, withErrorReports } from '@/platform/errorReporter';
import { firstScreenShown } from '@/platform/firstScreen';
import { clearImageCache } from '@/platform/imageCache';
import { initialMetrics } from '@/platform/initialMetrics';
import { styleNavigationBar } from '@/platform/navigationBar';
import { keepSplashScreen } from '@/platform/splashScreen';
import { setSystemTheme } from '@/platform/systemTheme';
import { BottomBarPositionContext, UserPreferenciesContext } from '@/state/contexts';
import { createAuthClientTheme } from '@/theme/createAuthClientTheme';
import { darkTheme, lightTheme } from '@/theme/themes';
import { AuthLoadingProvider } from './AuthLoadingProvider';
import { FavoritesChecker } from './FavoritesChecker';
import { FirebaseProvider } from './FirebaseProvider';
import { prepareStart, type Start } from './prepareStart';
import { listenToQuickActions } from './quickActions';
import { ShortcutsSetter } from './ShortcutsSetter';
import { UserTrackingId } from './UserTrackingId';
import { UserWatcher } from './UserWatcher';
import { usePreferences } from './usePreferences';

/**
 * The names must match exports of `lazyExports`, since that module supplies the lazy parts.
 */
const HardUpdateModal = lazyPart('HardUpdateModal');
const UpdatesChecker = lazyPart('UpdatesChecker');
const ActionQueueWatcher = lazyPart('ActionQueueWatcher');

// The calls from here to the listeners run once, when the module is read, and not at each mount.
keepSplashScreen();
startErrorReports();
listenToQuickActions();

/**
 * The preparation and `usePreferences` get this same client, so the answers fetched ahead belong
 * to the client that the first rendering starts with.
 */
const firstClient = createApolloClient();
const preparing = prepareStart(firstClient);
listenToLinks();
listenToNotifications();

export const App = withErrorReports(function App() {
  const [start, setStart] = useState<Start>();

  // No rejection is handled here because `prepareStart` has a fallback for a failed theme, font or
  // request. It waits at most 100 ms for the home screen's contents, but for the theme and the
  // first fonts as long as they take.
  useEffect(() => {
    // a transition lets the first answers arrive while the screens are rendered
    preparing.then((prepared) => startTransition(() => setStart(prepared)));
  }, []);

  // While this is null, `AuthLoadingProvider` isn't mounted either, and so its effect can't hide
  // the splash screen yet.
  return start ? <Providers {...start} /> : null;
});

function Providers({ theme: storedTheme }: Start) {
  // The stored theme is 'system' when none could be read. `ApolloProvider` below has to get the
  // client that the hook returns, not `firstClient`.
  const { preferences, client } = usePreferences(firstClient, storedTheme);
  const { appTheme = 'system', isDarkMode } = preferences;
  const bottomBar = useRef<View>(null);
  const theme = isDarkMode ? darkTheme : lightTheme;
  // The instance is passed explicitly because this component stands above `I18nextProvider`. The
  // hook renders again when the language changes, which gives `AuthProvider` the new `lang`.
  const { i18n: translations } = useTranslation(undefined, { i18n });

  useEffect(() => {
    firstScreenShown.then(() => {
      clearImageCache();
      loadFeatureFlags();
    });
  }, []);

  // React takes what the arrow returns as the effect's clean-up, so `styleNavigationBar` must
  // return a function or nothing.
  useEffect(() => styleNavigationBar(isDarkMode), [isDarkMode]);
  useEffect(() => setSystemTheme(appTheme), [appTheme]);

  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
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
                        {/* a visitor's first recommendations need the id */}
                        <UserTrackingId />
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
}

/** They render nothing at first, so they are mounted after the first screen. */
function Watchers() {
  // Until then no effect of these components runs: the favourites, for example, are requested only
  // after the first screen.
  if (!useIsFirstScreenShown()) return null;

  return (
    <>
      {IS_IOS && <ShortcutsSetter />}
      {/* texts and versions come from the servers, and no other boundary would catch an invalid one */}
      <ErrorBoundary place="hard update">
        <HardUpdateModal />
      </ErrorBoundary>
      <UserWatcher />
      <FavoritesChecker />
      <ActionQueueWatcher />
      <ErrorBoundary place="update offer">
        <UpdatesChecker />
      </ErrorBoundary>
    </>
  );
}
