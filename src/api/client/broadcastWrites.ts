import { type ApolloClient, gql } from '@apollo/client';

const NOTHING = gql`query Nothing { __typename }`;

/**
 * Updates the screens after writes with `broadcast: false`. Any write broadcasts all previous ones, also this one,
 * which changes nothing.
 */
export const broadcastWrites = (client: ApolloClient<object>) =>
  client.writeQuery({ query: NOTHING, data: { __typename: 'Query' } });
