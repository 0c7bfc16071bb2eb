/*
 * Renders the stack inside one tab, with its routes taken from `tabRoutes`. Visitors get the
 * public routes, signed-in users also the others; a tab without public routes shows visitors an
 * invitation to sign in instead of a stack.
 */
import { SignInInvitation } from '@/account/SignInInvitation';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { useSessionKey } from '@/platform/account/sessionScope';
import { type TabName, type TabRoutes, tabRoutes } from './routes';
import { createStack, stackScreens, useStackOptions } from './stackScreens';

/**
 * Shared by all tabs, but each `TabStack` mounts its own navigator and so has its own history.
 */
const Stack = createStack();

function TabStack({ tab }: { tab: TabName }) {
  const { isLogined } = useAuth();
  const sessionKey = useSessionKey();
  const options = useStackOptions();
  const { always, signedIn = [] }: TabRoutes = tabRoutes[tab];

  // only the messages tab has nothing to show to visitors
  if (!always.length && !isLogined) return <SignInInvitation />;

  return (
    <Stack.Navigator screenOptions={options}>
      {stackScreens(Stack, always, sessionKey)}
      {isLogined && stackScreens(Stack, signedIn, sessionKey, 'closes')}
    </Stack.Navigator>
  );
}

/**
 * These components are created once, outside of rendering: a function written inline in the
 * navigator would be a new component each time, and its stack would be mounted anew.
 */
export const HomeStackScreens = () => <TabStack tab={ScreenNamesEnum.HOME_TAB} />;
export const MessagesStackScreens = () => <TabStack tab={ScreenNamesEnum.MESSAGES_TAB} />;
export const NotificationsStackScreens = () => <TabStack tab={ScreenNamesEnum.NOTIFICATIONS_TAB} />;
export const ProfileStackScreens = () => <TabStack tab={ScreenNamesEnum.PROFILE_TAB} />;
