import type { ApolloCache } from '@apollo/client';
import { gql } from '@/graphql/gql';
import { i18n } from '@/i18n/i18n';

const TITLE = gql`
  fragment OwnAdvertTitle on Advert {
    title
  }
`;

/** What an advert is called, if the client has met it. */
export const titleOf = (cache: ApolloCache<object>, id: string) =>
  cache.readFragment<{ title?: string }>({
    id: cache.identify({ __typename: 'Advert', id }),
    fragment: TITLE,
  })?.title;

const MOST_NAMED = 3;

/** To tell somebody which of their adverts something is about; there may be hundreds. */
export function namesOf(cache: ApolloCache<object>, ids: string[]) {
  const titles = ids.slice(0, MOST_NAMED).map((id) => `„${titleOf(cache, id) || id}”`);
  const others = ids.length - titles.length;
  return titles.join(', ') + (others ? ` ${i18n.t('and_others', { others })}` : '');
}
