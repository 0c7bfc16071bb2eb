import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { navigationContainerLinking } from '@/config/linking';
import { onBrowserBack } from '@/platform/browserBack';
import { firstDrawing, limitFirstDrawing } from '@/platform/firstDrawing';
import { requestNotificationPermission } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { requestTrackingPermission } from '@/platform/tracking';
import { navigationRef, runWaitingNavigation } from '@/routes/navigationRef';
import { NotificationsContainer } from './NotificationsContainer';
import { openLink } from './openLink';
import { reportDeadEnd } from './reportDeadEnd';

/** One question after the other; iOS asks the first when the push service is set up. */
async function askAppPermissionsOnInit() {
  if (OS === 'android') await requestNotificationPermission().catch(() => {});
  await requestTrackingPermission().catch(() => {});
}

const goBack = () => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

/**
 * Links don't go through the container's own linking: it drops those that arrive before the screens exist, and in
 * the browser it would write all parameters into the page's address.
 */
const useLinks = () =>
  useEffect(() => {
    navigationContainerLinking.getInitialURL().then((url) => {
      if (url) openLink(url);
    });
    return navigationContainerLinking.subscribe(openLink);
  }, []);

export function NavigationWrapper({ isDarkMode, children }: { isDarkMode: boolean; children: ReactNode }) {
  useLinks();
  useEffect(() => onBrowserBack(goBack), []);

  const onReady = () => {
    runWaitingNavigation();
    limitFirstDrawing();
    firstDrawing.then(askAppPermissionsOnInit);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={isDarkMode ? DarkTheme : DefaultTheme}
      documentTitle={{ formatter: () => 'Tavlo' }}
      onReady={onReady}
      onUnhandledAction={reportDeadEnd}
    >
      <NotificationsContainer />
      {children}
    </NavigationContainer>
  );
}
