import { isSitePage } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openUrl, returnsOwnLinks } from '@/platform/links';
import { openRoute } from './openRoute';

const allowed = /^(https?|tel|sms|mailto|market|itms-appss?|viber):/i;
// a host's port follows a colon too
const otherScheme = /^[a-z][a-z0-9+.-]*:(?!\d+(?:[/?#]|$))/i;

/** The one way out of the app; addresses come from servers and from people: only pages, contacts and stores open. */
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
    // nothing on the phone opens this address
  }
}
