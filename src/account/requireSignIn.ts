import { ScreenNamesEnum } from '@/config/screenNames';
import { currentSession } from '@/platform/account/session';
import { openRoute } from '@/routes/openRoute';

/**
 * Runs the action at once, or after a sign-in, with the same screen in front again. It doesn't run if the visitor closes the
 * sign-in. Read the user inside the action: outside it may still be the visitor.
 */
export function afterSignIn(action: () => unknown) {
  if (currentSession().currentUser) {
    action();
    return;
  }
  openRoute(ScreenNamesEnum.MULTI_ACCOUNTING, { onCompleted: action });
}

export const askToSignIn = () => afterSignIn(() => {});

/** Runs the action, or opens the sign-in instead: afterwards the user is back on the same screen, and presses again. */
export function requireSignIn(action: () => unknown) {
  if (currentSession().currentUser) action();
  else askToSignIn();
}
