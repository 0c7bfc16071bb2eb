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
    /** Nothing until the sign-in is known: the first page is loaded signed in, or not at all. */
    autoLoginFunctionStringified:
      secureCookie === undefined ? undefined : signInScript(secureCookie, address, cookieProps),
  };
}

/**
 * The account client's cookie text: nothing while it is read, empty when there is none. A visitor's page is signed in once
 * they are; what somebody reads after a sign-in stays as it is when they have to sign in again.
 */
export function useSecureCookie() {
  const personId = useAuth().currentUser?.id;
  const [secureCookie, setSecureCookie] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each person has a cookie of their own
  useEffect(() => {
    const take = (cookie = '') => setSecureCookie((held) => held || cookie);
    getUserSecureCookie().then(take, () => take());
  }, [personId]);

  return secureCookie;
}
