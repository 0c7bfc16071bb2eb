import type { NavigationAction } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { currentSession } from '@/platform/account/session';
import { captureMessage } from '@/platform/errorReporter';
import { navigationRef } from '@/routes/navigationRef';
import { needsSignIn } from './routes';

/** Reports a navigation to a route that doesn't exist. For a visitor, the routes of signed-in users don't. */
export function reportDeadEnd({ type, payload }: NavigationAction) {
  const name = (payload as { name?: string } | undefined)?.name ?? '';
  if (!currentSession().currentUser && needsSignIn(name)) return;
  // during maintenance no other route exists
  if (navigationRef.getCurrentRoute()?.name === ScreenNamesEnum.MAINTENANCE_WORKS) return;
  captureMessage(`Navigation leads nowhere: ${type} ${name}`.trim());
}
