/*
 * Puts the username and the password form side by side as two tabs. Each form gets the back
 * button's action for its cancel button.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { useBackButton } from '@/hooks/useBackButton';
import { SettingsTabsComponent } from '../ownData/SettingsTabsComponent';
import { PasswordScreen } from './PasswordScreen';
import { UsernameScreen } from './UsernameScreen';

/**
 * These wrappers exist because useBackButton is a hook and has to be called while a component
 * renders, not in the list of tabs below.
 */
const Username = () => <UsernameScreen onPressCancel={useBackButton()} />;
const Password = () => <PasswordScreen onPressCancel={useBackButton()} />;

const tabs: TabScreen[] = [
  { route: Route.USERNAME_SETTINGS, title: 'username', screen: Username },
  { route: Route.PASSWORD_SETTINGS, title: 'password', screen: Password },
];

const TabBar = (bar: MaterialTopTabBarProps) => <SettingsTabsComponent {...bar} name="login_password" />;

export const LoginPasswordTabs = () => <TabScreens tabs={tabs} TabBar={TabBar} />;
