import type { ApolloCache } from '@apollo/client';
import { gql } from '@/graphql/gql';
import { i18n } from '@/i18n/i18n';

const TITLE = gql`
  fragment OwnAdvertTitle on Advert {
    title
  }
`;

/** An advert's title, if the client's cache has it. */
export const advertTitle = (cache: ApolloCache<object>, id: string) =>
  cache.readFragment<{ title?: string }>({
    id: cache.identify({ __typename: 'Advert', id }),
    fragment: TITLE,
  })?.title;

const MOST_NAMED = 3;

/** Names adverts in a message: the first titles, then the number of the others. */
export function advertTitles(cache: ApolloCache<object>, ids: string[]) {
  const titles = ids.slice(0, MOST_NAMED).map((id) => `„${advertTitle(cache, id) || id}”`);
  const others = ids.length - titles.length;
  return titles.join(', ') + (others ? ` ${i18n.t('and_others', { others })}` : '');
}
