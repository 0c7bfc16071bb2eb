import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getInMemoryUser, getUserInfo } from '@/platform/account/auth';
import type { Auth } from '@/platform/account/types';
import { clearCookies } from '@/platform/cookies';
import { captureMessage } from '@/platform/errorReporter';
import { NETWORK_FAILED } from '@/platform/fetch';
import { openRoute } from '@/routes/openRoute';
import { reportFailure } from './failureReports';

// both outlive a client: the developer options replace it while the app runs
let logOut: Auth['logOut'] | undefined;
let isChecking = false;

/** The first sign-out function that an operation brings along stays in use. */
export const captureLogOut = (offered?: Auth['logOut']) => {
  logOut ??= offered;
};

// offline, or with the account service down, nobody knows whether the sign-in still holds
const saysNothing = (error: unknown) => {
  const { message, statusCode = 0 } = (error ?? {}) as { message?: string; statusCode?: number };
  return message === NETWORK_FAILED || statusCode >= 500;
};

const hasExpired = async () => {
  try {
    return !(await getUserInfo());
  } catch (error) {
    reportFailure(SentryCustomEventsEnum.TOKEN_VALIDATION_ERROR, error);
    return !saysNothing(error);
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
