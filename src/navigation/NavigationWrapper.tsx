/*
 * Mounts the navigation container and connects it with the browser's back button, the link that
 * started the app and the permission questions. Whatever needs a working `navigationRef` waits for
 * `onReady` or asks the ref first.
 */
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { onBrowserBack } from '@/platform/browserBack';
import { firstScreenShown, limitFirstScreenWait } from '@/platform/firstScreen';
import { requestNotificationPermission } from '@/platform/notifications';
import { requestTrackingPermission } from '@/platform/tracking';
import { navigationRef, runWaitingNavigation } from '@/routes/navigationRef';
import { NotificationsContainer } from './NotificationsContainer';
import { openFirstLink } from './openLink';
import { reportDeadEnd } from './reportDeadEnd';

/** Asks one question after the other. */
async function askAppPermissionsOnInit() {
  // A failed request is swallowed, so the second question is still asked. The `await` keeps the
  // two system dialogs from overlapping.
  await requestNotificationPermission().catch(() => {});
  await requestTrackingPermission().catch(() => {});
}

const goBack = () => {
  // False tells the caller that nothing was closed here, either because no navigator is mounted
  // yet or because the first screen is in front.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

export function NavigationWrapper({ isDarkMode, children }: { isDarkMode: boolean; children: ReactNode }) {
  // What `onBrowserBack` returns serves as the effect's cleanup.
  useEffect(() => onBrowserBack(goBack), []);
  // Android can close the screens, and a link opens them again, while the rest of the app lives on
  useEffect(() => {
    openFirstLink();
  }, []);

  const onReady = () => {
    runWaitingNavigation();
    limitFirstScreenWait();
    // The questions wait for the first screen, so no system dialog covers the app while it is
    // still loading.
    firstScreenShown.then(askAppPermissionsOnInit);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={isDarkMode ? DarkTheme : DefaultTheme}
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onUnhandledAction={reportDeadEnd}
    >
      <NotificationsContainer />
      {children}
    </NavigationContainer>
  );
}
