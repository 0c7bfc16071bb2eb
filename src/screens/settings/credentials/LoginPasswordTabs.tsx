import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { useBackButton } from '@/hooks/useBackButton';
import { SettingsTabsComponent } from '../ownData/SettingsTabsComponent';
import { PasswordScreen } from './PasswordScreen';
import { UsernameScreen } from './UsernameScreen';

const Username = () => <UsernameScreen onPressCancel={useBackButton()} />;
const Password = () => <PasswordScreen onPressCancel={useBackButton()} />;

const tabs: TabScreen[] = [
  { route: Route.USERNAME_SETTINGS, title: 'username', screen: Username },
  { route: Route.PASSWORD_SETTINGS, title: 'password', screen: Password },
];

export const LoginPasswordTabs = () => <TabScreens tabs={tabs} TabBar={SettingsTabsComponent} />;
