import { appDomainPrefix } from '@/config/linking';
import { settings } from '@/platform/settings';

const host = settings.SITE_HOST.replaceAll('.', '\\.');
const sitePage = new RegExp(`^(?:(?:https?://)?(?:m\\.)?${host}|${appDomainPrefix.slice(0, -1)})(/.*)$`, 'i');
// the language is optional; the home page's path has nothing else, and doesn't count
const language = /^\/(?:ro|ru)(?=\/|$)/;

/** The path, with its language, of a link to a page of the marketplace's site. Undefined for any other link. */
export function sitePagePath(url: string) {
  const path = sitePage.exec(url.trim())?.[1];
  return path?.replace(language, '').replace(/^\/+/, '') ? path : undefined;
}
