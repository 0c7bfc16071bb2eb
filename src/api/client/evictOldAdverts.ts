import type { ApolloClient, InMemoryCache } from '@apollo/client';
import { whenIdle } from '@/platform/idle';

/** The cache is cleaned up each time so many adverts were opened, and keeps as many of the latest. */
const PAGES = 20;

type Page = { id: string; isOpen: boolean };

let opened = 0;
let pages: Page[] = [];

const evictOldPages = (cache: InMemoryCache) => {
  const kept = pages.filter(({ isOpen }, i) => isOpen || i >= pages.length - PAGES);
  const ids = new Set(kept.map(({ id }) => id));
  for (const { id } of pages)
    if (!ids.has(id)) cache.evict({ fieldName: 'advert', args: { input: { id } }, broadcast: false });
  pages = kept;
  cache.gc({ resetResultCache: true });
};

/**
 * The cache keeps all answers: after an afternoon of adverts it would fill the phone's memory. Returns a function for
 * when the advert's page closes.
 */
export const trackOpenAdvert = ({ cache }: ApolloClient<object>, id: string) => {
  const page = { id, isOpen: true };
  pages.push(page);
  opened += 1;
  if (opened % PAGES === 0) whenIdle(() => evictOldPages(cache as InMemoryCache));
  return () => {
    page.isOpen = false;
  };
};
