import { appDomainPrefix } from '@/config/linking';
import { settings } from '@/platform/settings';

const ownHost = settings.SITE_HOST.replaceAll('.', '\\.');
const ownSite = new RegExp(
  `^(?:(?:https?://)?(?:m\\.)?${ownHost}|${appDomainPrefix.slice(0, -1)})(/.*)$`,
  'i',
);
// the language is optional; a path with nothing else is no page
const language = /^\/(?:ro|ru)(?=\/|$)/;

/** The path, with its language, of a link to a page of the marketplace's site. Undefined for any other link. */
export function ownPagePath(url: string) {
  const path = ownSite.exec(url.trim())?.[1];
  return path?.replace(language, '').replace(/^\/+/, '') ? path : undefined;
}
