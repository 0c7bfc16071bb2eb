import { settings } from '@/platform/settings';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};

// a script that is part of a page ends at its first closing tag, whatever the literal says
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * Signs the user in to the page at `address`: only that page's origin and the account service's get the cookie, so
 * that a followed link can't carry the sign-in elsewhere. The text holds the sign-in and must not be logged.
 *
 * It runs in every page, and on Android maybe after scripts of the page. A function that such a script has replaced
 * could read its caller's text: until the page is known, call none. Nobody can replace `location`.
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
