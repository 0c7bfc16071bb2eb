/*
 * Sorts a pressed address into a kind of target without opening anything; `openMessageLink` acts
 * on the result. The order of the checks matters: the warning comes first, then the browser for
 * pages without a path on the site, then the screens.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { ownServiceDomains } from '@/config/backends';
import { sitePagePath } from '@/routes/sitePagePath';
import { plainText } from '../../plainText';

type LinkTarget =
  | { kind: 'warning'; domain: string }
  | { kind: 'browser' }
  | { kind: 'article'; address: string }
  | { kind: 'rules' }
  | { kind: 'reviews'; login: string }
  | { kind: 'advert'; id: string };

/** The service and the message's text may write the same address differently. */
const normalized = (url: string) =>
  plainText(url)
    .toLowerCase()
    .replace(/^https?:\/\//, '')
    .replace(/\/$/, '');

const isSuspect = (url: string, { direction, suspectUrl }: ChatMessage) =>
  direction !== 'outgoing' &&
  !!suspectUrl?.some((verdict) => verdict?.suspect && normalized(verdict.url).includes(normalized(url)));

const domainOf = (url: string) => /^https?:\/\/([^/?#]*)/i.exec(url)?.[1] ?? '';

/** What a link in a message opens. Only pages of the marketplace have screens in the app. */
export function linkTarget(url: string, message: ChatMessage): LinkTarget {
  if (isSuspect(url, message)) return { kind: 'warning', domain: domainOf(url) };

  // The query goes before the trailing slashes: "/42/?ref=x" becomes "/42/" and then "/42". In the
  // reverse order the slash would stay and the last segment would be empty.
  const path = sitePagePath(url)
    ?.replace(/[?#].*/, '')
    .replace(/\/+$/, '');
  if (!path || ownServiceDomains.some((domain) => url.includes(domain))) return { kind: 'browser' };

  const segments = path.split('/');
  const last = segments.at(-1) ?? '';
  // Articles and profiles are matched before the number at the end, or "/blog/how-to/12" would
  // open advert 12.
  const article = /\/blog\/(.+)/.exec(path)?.[1];
  if (article) return { kind: 'article', address: article };
  if (segments.includes('rules')) return { kind: 'rules' };
  const login = /\/profile\/([^/]+)/.exec(path)?.[1];
  if (login) return { kind: 'reviews', login };
  // Digits with at least one that isn't zero: "42" passes, "0" and "4x4" don't.
  return /^0*[1-9]\d*$/.test(last) ? { kind: 'advert', id: last } : { kind: 'browser' };
}
