import { ScreenNamesEnum } from '@/config/screenNames';
import { currentSession } from '@/platform/account/session';
import { openRoute } from '@/routes/openRoute';

/**
 * Runs the action at once, or after a sign-in with the same screen in front again. Whoever leaves the sign-in resumes
 * nothing. What the action needs to know of the person it has to ask for when it runs.
 */
export function whenSignedIn(action: () => unknown) {
  if (currentSession().currentUser) {
    action();
    return;
  }
  openRoute(ScreenNamesEnum.MULTI_ACCOUNTING, { onCompleted: action });
}

/** For what nobody wants to find done after a sign-in: they are back where they were, and press again. */
export const askToSignIn = () => whenSignedIn(() => {});
