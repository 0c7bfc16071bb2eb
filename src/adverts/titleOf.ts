import type { ApolloCache } from '@apollo/client';
import { gql } from '@/graphql/gql';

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
