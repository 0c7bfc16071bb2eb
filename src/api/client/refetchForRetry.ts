import type { ApolloClient, DocumentNode, InMemoryCache } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode } from 'graphql';
import { typePolicies } from './cachePolicies';

const rootFieldsOf = (query: DocumentNode) =>
  getMainDefinition(query).selectionSet.selections as readonly FieldNode[];

/** A refetch would leave only the first page of a list. */
const isPagedList = (query: DocumentNode) =>
  rootFieldsOf(query).some(({ name }) => {
    const policy = typePolicies.Query?.fields?.[name.value];
    return typeof policy === 'object' && typeof policy.merge === 'function';
  });

/**
 * For a part of the app that failed while rendering: an answer may be odd. Its own queries have ended with it, so their
 * answers are dropped. The others, of which it may get data as props, are asked again. Lists of covered screens stay.
 */
export async function refetchForRetry(client: ApolloClient<object>) {
  const cache = client.cache as InMemoryCache;
  const watched = new Set(['__typename']);
  for (const { query, variables } of client.getObservableQueries().values())
    for (const field of rootFieldsOf(query))
      watched.add(
        cache.policies.getStoreFieldName({
          typename: 'Query',
          fieldName: field.name.value,
          field,
          variables,
        }),
      );
  cache.modify({
    fields: (value, { storeFieldName, DELETE }) => (watched.has(storeFieldName) ? value : DELETE),
  });

  await client.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ query, options }) =>
      // random adverts would be others
      options.fetchPolicy !== 'cache-only' && !options.context?.isRandom && !isPagedList(query),
  });
}
