/*
 * Puts the e-mail and the phone screen side by side as the two contact tabs. Each wrapper reads
 * editMode from its own route and passes it on as a prop, so the screens don't depend on the
 * route.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { SettingsTabsComponent } from '../ownData/SettingsTabsComponent';
import { EmailScreen } from './EmailScreen';
import { PhoneScreen } from './PhoneScreen';

function Email() {
  const { editMode = false } = useScreenParams(Route.EMAIL);

  return <EmailScreen editMode={editMode} />;
}

/**
 * PhoneScreen leaves navigation to this callback, which forwards its step, and the phone if there
 * is one, to the confirmation route.
 */
function PhoneNumbers() {
  const { editMode = false } = useScreenParams(Route.PHONE_NUMBERS);

  return (
    <PhoneScreen
      editMode={editMode}
      onPhoneConfirm={(params) => openRoute(Route.PHONE_CONFIRMATION, params)}
    />
  );
}

/**
 * Both tabs start in reading mode.
 */
const tabs: TabScreen[] = [
  { route: Route.EMAIL, title: 'email', screen: Email, params: { editMode: false } },
  { route: Route.PHONE_NUMBERS, title: 'phone', screen: PhoneNumbers, params: { editMode: false } },
];

const TabBar = (bar: MaterialTopTabBarProps) => (
  <SettingsTabsComponent {...bar} name="contacts" withEditMode />
);

export const ContactsTabs = () => <TabScreens tabs={tabs} TabBar={TabBar} />;
