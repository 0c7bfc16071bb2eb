import type { ApolloClient, DocumentNode, InMemoryCache } from '@apollo/client';
import { typePolicies } from './cachePolicies';
import { rootFieldsOf } from './rootFields';

/** After a refetch only the first page of such a list would be left. */
const isPagedList = (query: DocumentNode) =>
  rootFieldsOf(query).some(({ name }) => {
    const policy = typePolicies.Query?.fields?.[name.value];
    return typeof policy === 'object' && typeof policy.merge === 'function';
  });

/**
 * For a component that threw while rendering, maybe because of an odd answer. Its own queries ended when it was
 * unmounted, so their answers are removed from the cache. Active queries are refetched, since the component may get
 * their data as props. Paged lists stay.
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
      // random adverts would change on the screen
      options.fetchPolicy !== 'cache-only' && !options.context?.isRandom && !isPagedList(query),
  });
}
