/*
 * Renders the four tabs, each with a stack of its own, and puts off mounting the covered ones at
 * the start. `lazy` is true at first, so a tab mounts only when it is visited. When the first
 * screen has been shown and `HEAD_START` has passed, the state turns `lazy` off and the remaining
 * tabs mount unseen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { startTransition, useEffect, useState } from 'react';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { tabPageLayout } from '@/components/tabs/TabPage';
import { ScreenNamesEnum } from '@/config/screenNames';
import { firstScreenShown } from '@/platform/firstScreen';
import { tabBar } from '@/platform/readingOrder';
import {
  HomeStackScreens,
  MessagesStackScreens,
  NotificationsStackScreens,
  ProfileStackScreens,
} from './TabStack';
import { BottomMyTabsBar } from './tabBar/BottomMyTabsBar';

const Tabs = createBottomTabNavigator();

/** Milliseconds after the first rendering of the home screen in which the other tabs don't load. */
const HEAD_START = 1500;

export function MyTabs() {
  const [isStartOver, setIsStartOver] = useState(false);

  // the covered tabs load their data in advance, but after the visible one
  useEffect(() => {
    // A transition can be interrupted, so mounting several tabs at once doesn't hold up a tap that
    // comes meanwhile.
    firstScreenShown.then(() => setTimeout(() => startTransition(() => setIsStartOver(true)), HEAD_START));
  }, []);

  // With `fullHistory` a tab visited twice counts twice: after home, messages, home, profile,
  // going back leads to home, messages, home.
  return (
    <ScreenPressGuard>
      <Tabs.Navigator
        backBehavior="fullHistory"
        screenOptions={{ headerShown: false, lazy: !isStartOver, tabBarPosition: tabBar.position }}
        screenLayout={tabPageLayout}
        tabBar={(props) => <BottomMyTabsBar {...props} />}
      >
        <Tabs.Screen name={ScreenNamesEnum.HOME_TAB} component={HomeStackScreens} />
        <Tabs.Screen name={ScreenNamesEnum.MESSAGES_TAB} component={MessagesStackScreens} />
        <Tabs.Screen name={ScreenNamesEnum.NOTIFICATIONS_TAB} component={NotificationsStackScreens} />
        <Tabs.Screen name={ScreenNamesEnum.PROFILE_TAB} component={ProfileStackScreens} />
      </Tabs.Navigator>
    </ScreenPressGuard>
  );
}
