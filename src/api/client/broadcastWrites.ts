import { type ApolloClient, gql } from '@apollo/client';

const NOTHING = gql`query Nothing { __typename }`;

/**
 * Tells the screens at once of what was written with `broadcast: false`. Each write does so for all before it, also one
 * that changes nothing.
 */
export const broadcastWrites = (client: ApolloClient<object>) =>
  client.writeQuery({ query: NOTHING, data: { __typename: 'Query' } });
