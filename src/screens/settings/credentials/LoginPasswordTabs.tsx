import { OfPerson } from '@/account/OfPerson';
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { useBackButton } from '@/hooks/useBackButton';
import { SettingsTabsComponent } from '../ownData/SettingsTabsComponent';
import { PasswordScreen } from './PasswordScreen';
import { UsernameScreen } from './UsernameScreen';

const Username = () => (
  <OfPerson>
    <UsernameScreen onPressCancel={useBackButton()} />
  </OfPerson>
);

const Password = () => (
  <OfPerson>
    <PasswordScreen onPressCancel={useBackButton()} />
  </OfPerson>
);

const tabs: TabScreen[] = [
  { route: Route.USERNAME_SETTINGS, title: 'username', screen: Username },
  { route: Route.PASSWORD_SETTINGS, title: 'password', screen: Password },
];

export const LoginPasswordTabs = () => <TabScreens tabs={tabs} TabBar={SettingsTabsComponent} />;
