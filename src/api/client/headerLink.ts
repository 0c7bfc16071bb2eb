/*
 * Builds the headers of a request from the app's fixed values, the chosen backend, the user's
 * token and the current language. The token is read anew for each request. If reading it throws,
 * the failure is reported and the request goes out without token headers.
 */
import { setContext } from '@apollo/client/link/context';
import { backendHosts, HostsName } from '@/config/backends';
import { SOURCE } from '@/config/device';
import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser, getUserToken } from '@/platform/account/auth';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { reportFailure } from './failureReports';
import { captureLogOut } from './signInCheck';

const appHeaders = {
  'Application-Tavlo-OS-Type': device.systemName,
  'Application-Tavlo-Version': device.appVersion,
  'Application-Tavlo-Id': ['iOS', 'iPadOS', 'watchOS'].includes(device.systemName)
    ? settings.IOS_APP_ID
    : settings.ANDROID_APP_ID,
  'Application-Tavlo-Framework-Type': 'react',
};

const readToken = async () => {
  try {
    // `||` lets an empty token in memory fall through to `getUserToken`. Its `await` is needed:
    // without it, a rejection would escape the `catch`.
    return (await getInMemoryUser())?.token || (await getUserToken());
  } catch (error) {
    reportFailure(SentryCustomEventsEnum.SECURE_STORE_ERROR, error);
    return undefined;
  }
};

/** Sets all headers, and drops those that the caller put into the context. */
export const headerLink = setContext(async ({ variables }, { logOut }) => {
  const backend = backendHosts[(variables?.host as HostsName) ?? HostsName.default];
  const token = await readToken();
  captureLogOut(logOut);

  // Later entries win, so a backend can override an app header of the same name.
  return {
    headers: {
      ...appHeaders,
      ...backend.headers,
      ...(token && { [backend.authHeaderName]: token }),
      source: SOURCE,
      ...(token && { auth: token }),
      lang: currentLanguage(),
    },
  };
});
