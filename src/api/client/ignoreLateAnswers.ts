import type { ApolloClient } from '@apollo/client';
import { sameUserCheck } from '@/platform/account/session';

/**
 * Once another user has signed in, the answer to a mutation of the former user no longer changes the cache. Queries
 * without the cache, such as searches, aren't sent again for the next user: they would appear in that user's history.
 *
 * Replaces methods of the client: check it when the GraphQL client is updated.
 */
export function ignoreLateAnswers<Cache>(client: ApolloClient<Cache>) {
  const { mutate, query } = client;
  client.query = (options) =>
    query(
      options.fetchPolicy === 'no-cache'
        ? { ...options, context: { onlyForSender: true, ...options.context } }
        : options,
    );
  client.mutate = (options) => {
    const isSameUser = sameUserCheck();
    return mutate({
      ...options,
      update: (...args) => {
        if (isSameUser()) options.update?.(...args);
      },
    });
  };
  return client;
}
