import type { ApolloClient, InMemoryCache } from '@apollo/client';
import { whenIdle } from '@/platform/idle';

const PAGES = 20;

let opened = 0;

/** The client keeps every result that it has ever read: an afternoon of adverts would fill the phone's memory. */
export const tidyAfterPages = ({ cache }: ApolloClient<object>) => {
  opened += 1;
  if (opened % PAGES === 0) whenIdle(() => (cache as InMemoryCache).gc({ resetResultCache: true }));
};
