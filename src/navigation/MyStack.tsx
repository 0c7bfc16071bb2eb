/*
 * Builds the outermost stack: a single route during maintenance, otherwise the tabs, the public
 * routes and, for signed-in users, the signed-in ones. Sign-in state, session key and feature flag
 * are read through hooks, so a change in one of them renders the navigator again with another set
 * of routes. The tabs are declared first, which makes them the initial route.
 */
import { useFeatureValue } from '@growthbook/growthbook-react';

import { useTheme } from 'styled-components/native';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import { IS_ANDROID } from '@/config/device';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { useSessionKey } from '@/platform/account/sessionScope';
import { GestureRoot } from '@/platform/GestureRoot';
import { MyTabs } from './MyTabs';
import { publicRoutes, signedInRoutes } from './routes';
import { screenLayout } from './ScreenBoundary';
import { createStack, stackScreens, useStackOptions } from './stackScreens';
import { STATUS_BAR_ANIMATION } from './transitions';

const Stack = createStack();

export function MyStack() {
  const { isLogined } = useAuth();
  const sessionKey = useSessionKey();
  const { statusBarStyle } = useTheme();
  // The fallback is false, so the normal routes are shown as long as the flag has no value.
  const isUnderMaintenance = useFeatureValue<boolean>(GrowthbookFeatureName.appMaintenanceScreen, false);
  // The spread comes first, so both status bar options replace those of the same name from
  // `useStackOptions`; off Android the style is explicitly undefined.
  const options = {
    ...useStackOptions(),
    statusBarAnimation: STATUS_BAR_ANIMATION,
    statusBarStyle: IS_ANDROID ? statusBarStyle : undefined,
  };

  return (
    <GestureRoot style={{ flex: 1 }}>
      <Stack.Navigator screenOptions={options}>
        {isUnderMaintenance ? (
          stackScreens(Stack, [ScreenNamesEnum.MAINTENANCE_WORKS], sessionKey)
        ) : (
          <>
            <Stack.Screen
              name={ScreenNamesEnum.MAIN_TABS}
              component={MyTabs}
              layout={screenLayout}
              options={{ freezeOnBlur: false }}
            />
            {stackScreens(Stack, publicRoutes, sessionKey)}
            {isLogined && stackScreens(Stack, signedInRoutes, sessionKey, 'closes')}
          </>
        )}
      </Stack.Navigator>
    </GestureRoot>
  );
}
