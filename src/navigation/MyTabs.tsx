import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ScreenNamesEnum } from '@/config/screenNames';
import {
  HomeStackScreens,
  MessagesStackScreens,
  NotificationsStackScreens,
  ProfileStackScreens,
} from './TabStack';
import { BottomMyTabsBar } from './tabBar/BottomMyTabsBar';

const Tabs = createBottomTabNavigator();

export function MyTabs() {
  return (
    <Tabs.Navigator
      backBehavior="fullHistory"
      screenOptions={{ headerShown: false, lazy: false }}
      tabBar={(props) => <BottomMyTabsBar {...props} />}
    >
      <Tabs.Screen name={ScreenNamesEnum.HOME_TAB} component={HomeStackScreens} />
      <Tabs.Screen name={ScreenNamesEnum.MESSAGES_TAB} component={MessagesStackScreens} />
      <Tabs.Screen name={ScreenNamesEnum.NOTIFICATIONS_TAB} component={NotificationsStackScreens} />
      <Tabs.Screen name={ScreenNamesEnum.PROFILE_TAB} component={ProfileStackScreens} />
    </Tabs.Navigator>
  );
}
