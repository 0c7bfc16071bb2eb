import { useEffect, useState } from 'react';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';
import { getUserSecureCookie, useAuth } from '@/platform/account/auth';
import { signInScript } from './signInScript';

type Arguments = {
  appName?: string;
  /** Attributes of the sign-in cookie. */
  cookieProps?: string;
  /** The page that the screen opens. */
  address: string;
};

export function useSuperAppScreen({ appName = '', cookieProps, address }: Arguments) {
  const secureCookie = useSecureCookie();

  return {
    appName,
    pageTitle: capitalizeFirstLetter(appName),
    /** Undefined until the cookie is read, so that the page isn't loaded before the user is signed in to it. */
    autoLoginFunctionStringified:
      secureCookie === undefined ? undefined : signInScript(secureCookie, address, cookieProps),
  };
}

/**
 * The sign-in cookie: undefined while it is being read, empty if there is none. If a visitor signs in on this screen,
 * the page is signed in, too. After that the cookie stays, so that signing in again doesn't reload the page.
 */
export function useSecureCookie() {
  const userId = useAuth().currentUser?.id;
  const [secureCookie, setSecureCookie] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each user has a different cookie
  useEffect(() => {
    const keepFirst = (cookie = '') => setSecureCookie((previous) => previous || cookie);
    getUserSecureCookie().then(keepFirst, () => keepFirst());
  }, [userId]);

  return secureCookie;
}
