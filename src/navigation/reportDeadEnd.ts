import type { NavigationAction } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { currentSession } from '@/platform/account/session';
import { captureMessage } from '@/platform/errorReporter';
import { navigationRef } from '@/routes/navigationRef';
import { needsSignIn } from './routes';

/** A jump that no stack takes up does nothing. Routes come and go with the sign-in: any other such jump is a fault. */
export function reportDeadEnd({ type, payload }: NavigationAction) {
  const name = (payload as { name?: string } | undefined)?.name ?? '';
  if (!currentSession().currentUser && needsSignIn(name)) return;
  // it stands alone as long as it lasts
  if (navigationRef.getCurrentRoute()?.name === ScreenNamesEnum.MAINTENANCE_WORKS) return;
  captureMessage(`Navigation leads nowhere: ${type} ${name}`.trim());
}
