import { isSitePage } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openUrl, returnsOwnLinks } from '@/platform/links';
import { openRoute } from './openRoute';

const allowed = /^(https?|tel|sms|mailto|market|itms-appss?|viber):/i;
// a colon before digits belongs to a port
const otherScheme = /^[a-z][a-z0-9+.-]*:(?!\d+(?:[/?#]|$))/i;

/** Opens an address outside the app. It may come from a server or a user: only pages, contacts and stores are allowed. */
export async function openExternal(address: string | null | undefined) {
  const given = address?.trim();
  if (!given || (!allowed.test(given) && otherScheme.test(given))) return;
  const url = allowed.test(given) ? given : `https://${given.replace(/^\/\//, '')}`;
  if (returnsOwnLinks && isSitePage(url)) {
    openRoute(ScreenNamesEnum.WEB_VIEW, { url, title: 'Tavlo' });
    return;
  }
  try {
    await openUrl(url);
  } catch {
    // no app on the phone opens this address
  }
}
