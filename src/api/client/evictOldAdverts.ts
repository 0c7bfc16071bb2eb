import type { ApolloClient, InMemoryCache } from '@apollo/client';
import { whenIdle } from '@/platform/idle';

/** So many adverts are read before their pages are tidied up, and stay at hand after it. */
const PAGES = 20;

type Page = { id: string; isOpen: boolean };

let opened = 0;
let pages: Page[] = [];

const tidy = (cache: InMemoryCache) => {
  const kept = pages.filter(({ isOpen }, i) => isOpen || i >= pages.length - PAGES);
  const ids = new Set(kept.map(({ id }) => id));
  for (const { id } of pages)
    if (!ids.has(id)) cache.evict({ fieldName: 'advert', args: { input: { id } }, broadcast: false });
  pages = kept;
  cache.gc({ resetResultCache: true });
};

/**
 * The client keeps all that it has ever read: an afternoon of adverts would fill the phone's memory. Returns what the
 * advert's page calls when it closes.
 */
export const trackOpenAdvert = ({ cache }: ApolloClient<object>, id: string) => {
  const page = { id, isOpen: true };
  pages.push(page);
  opened += 1;
  if (opened % PAGES === 0) whenIdle(() => tidy(cache as InMemoryCache));
  return () => {
    page.isOpen = false;
  };
};
