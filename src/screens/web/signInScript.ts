import { settings } from '@/platform/settings';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};

// browsers end a script at the first closing tag, even within a string
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * Signs the user in to the page at `address`: only that page's origin and the account service's get the cookie, so
 * that a followed link can't carry the sign-in elsewhere. The text holds the sign-in and must not be logged.
 *
 * The script runs in every page, on Android possibly after the page's own scripts. These may have replaced built-in
 * functions, which could then read this text. So it calls no function before it has checked `location`, which pages
 * can't replace.
 */
export function signInScript(secureCookie: string | undefined, address: string, cookieProps?: string) {
  const value = secureCookie?.split('"')[1];
  if (!value) return 'true;';

  const isTrusted = [address, settings.ACCOUNT_URL]
    .map(originOf)
    .filter(Boolean)
    .map((origin) => `location.origin === ${literal(origin)}`)
    .join(' || ');
  const cookie = `auth="${value}";${cookieProps ?? ''}`;
  return `if (${isTrusted}) document.cookie = ${literal(cookie)}; true;`;
}
