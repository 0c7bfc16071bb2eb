import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getInMemoryUser, getUserInfo } from '@/platform/account/auth';
import type { Auth } from '@/platform/account/types';
import { clearCookies } from '@/platform/cookies';
import { captureMessage } from '@/platform/errorReporter';
import { openRoute } from '@/routes/openRoute';
import { reportFailure } from './failureReports';

// kept outside of the client, which the developer options replace while the app runs
let logOut: Auth['logOut'] | undefined;

/** Keeps the first sign-out function that an operation has in its context. */
export const captureLogOut = (offered?: Auth['logOut']) => {
  logOut ??= offered;
};

const hasExpired = async () => {
  try {
    return !(await getUserInfo());
  } catch (error) {
    reportFailure(SentryCustomEventsEnum.TOKEN_VALIDATION_ERROR, error);
    // any other failure doesn't tell whether the sign-in is valid
    return (error as { statusCode?: number } | undefined)?.statusCode === 401;
  }
};

const checkSignIn = async (onExpired?: () => void) => {
  const user = await getInMemoryUser();
  const expired = !!user && (await hasExpired());

  if (expired && logOut) {
    const { login } = user;
    await new Promise<void>((resolve, reject) => {
      const callback = () => {
        openRoute(ScreenNamesEnum.SESSION_EXPIRED, { login });
        captureMessage(SentryCustomEventsEnum.TOKEN_EXPIRED);
        resolve();
      };
      logOut?.({ silent: true, expired: true, callback }).catch(reject);
    });
  } else if (user) {
    await clearCookies();
  }
  if (expired) onExpired?.();
};

let running: Promise<void> | undefined;

/**
 * Signs the user out if the sign-in has expired, and resolves when the sheet about it is open. Requests that fail at
 * the same time share one check.
 */
export const verifyToken = (onExpired?: () => void) => {
  running ??= checkSignIn(onExpired)
    .catch((error) => reportFailure(SentryCustomEventsEnum.TOKEN_VALIDATION_ERROR, error))
    .finally(() => {
      running = undefined;
    });
  return running;
};
