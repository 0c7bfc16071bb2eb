import { openUrl } from '@/platform/links';

const allowed = /^(https?|tel|sms|mailto|market|itms-apps|viber):/i;
// a host's port follows a colon too
const otherScheme = /^[a-z][a-z0-9+.-]*:(?!\d+(?:[/?#]|$))/i;

/** The one way out of the app; addresses come from servers and from people: only pages, contacts and stores open. */
export async function openExternal(address: string | null | undefined) {
  const url = address?.trim();
  if (!url || (!allowed.test(url) && otherScheme.test(url))) return;
  try {
    await openUrl(allowed.test(url) ? url : `https://${url.replace(/^\/\//, '')}`);
  } catch {
    // nothing on the phone opens this address
  }
}
