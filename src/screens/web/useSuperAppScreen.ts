import { useEffect, useState } from 'react';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';
import { getUserSecureCookie } from '@/platform/account/auth';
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
    /** Nothing until the sign-in is known: the first page is loaded signed in, or not at all. */
    autoLoginFunctionStringified:
      secureCookie === undefined ? undefined : signInScript(secureCookie, address, cookieProps),
  };
}

/** The account client's cookie text: nothing while it is read, empty when there is none. */
export function useSecureCookie() {
  const [secureCookie, setSecureCookie] = useState<string>();

  useEffect(() => {
    getUserSecureCookie().then(
      (cookie) => setSecureCookie(cookie ?? ''),
      () => setSecureCookie(''),
    );
  }, []);

  return secureCookie;
}
