import { openUrl } from '@/platform/links';

const refused = /^(javascript|data|file|blob):/i;
const hasScheme = /^[a-z][a-z0-9+.-]*:/i;

/** The one way out of the app; addresses come from servers and from people, so scripts and files are refused. */
export async function openExternal(address: string | null | undefined) {
  const url = address?.trim();
  if (!url || refused.test(url)) return;
  try {
    await openUrl(hasScheme.test(url) ? url : `https://${url.replace(/^\/\//, '')}`);
  } catch {
    // nothing on the phone opens this address
  }
}
