import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getInMemoryUser, getUserInfo } from '@/platform/account/auth';
import type { Auth } from '@/platform/account/types';
import { clearCookies } from '@/platform/cookies';
import { captureMessage } from '@/platform/errorReporter';
import { openRoute } from '@/routes/openRoute';
import { reportFailure } from './failureReports';

// both outlive a client: the developer options replace it while the app runs
let logOut: Auth['logOut'] | undefined;
let isChecking = false;

/** The first sign-out function that an operation brings along stays in use. */
export const captureLogOut = (offered?: Auth['logOut']) => {
  logOut ??= offered;
};

const hasExpired = async () => {
  try {
    return !(await getUserInfo());
  } catch (error) {
    reportFailure(SentryCustomEventsEnum.TOKEN_VALIDATION_ERROR, error);
    // any other failure leaves open whether the sign-in still holds
    return (error as { statusCode?: number } | undefined)?.statusCode === 401;
  }
};

/** Signs an expired user out. Requests that fail together start one check. */
export const verifyToken = async (onExpired?: () => void) => {
  if (isChecking) return;
  isChecking = true;
  try {
    const user = await getInMemoryUser();
    const expired = !!user && (await hasExpired());

    if (expired && logOut) {
      await logOut({
        silent: true,
        expired: true,
        callback: () => {
          openRoute(ScreenNamesEnum.SESSION_EXPIRED, { login: user.login });
          captureMessage(SentryCustomEventsEnum.TOKEN_EXPIRED);
          isChecking = false;
        },
      });
    } else {
      if (user) await clearCookies();
      isChecking = false;
    }
    if (expired) onExpired?.();
  } catch (error) {
    reportFailure(SentryCustomEventsEnum.TOKEN_VALIDATION_ERROR, error);
    isChecking = false;
  }
};
