import { settings } from '@/platform/settings';

const hostOf = (address: string) => {
  try {
    return new URL(address).host;
  } catch {
    return '';
  }
};

// a script that is part of a page ends at its first closing tag, whatever the literal says
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * Signs the user in to the page at `address`: only that page's host and the account service's get the cookie, so that
 * a followed link can't carry the sign-in elsewhere. The text holds the sign-in and must not be logged.
 */
export function signInScript(secureCookie: string | undefined, address: string, cookieProps?: string) {
  const value = secureCookie?.split('"')[1];
  if (!value) return 'true;';

  const hosts = [address, settings.ACCOUNT_URL].map(hostOf).filter(Boolean);
  const cookie = `auth="${value}";${cookieProps ?? ''}`;
  return `if (${literal(hosts)}.includes(location.host)) document.cookie = ${literal(cookie)}; true;`;
}
