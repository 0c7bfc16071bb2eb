import type { ApolloClient } from '@apollo/client';
import { sameUserCheck } from '@/platform/account/session';

/**
 * The answer to a mutation doesn't change the cache once another user has signed in. A query past the cache, such as a search,
 * isn't sent again in the next user's name: it would appear in their history.
 */
export function mindLateAnswers<Cache>(client: ApolloClient<Cache>) {
  const { mutate, query } = client;
  client.query = (options) =>
    query(
      options.fetchPolicy === 'no-cache'
        ? { ...options, context: { staysWithAsker: true, ...options.context } }
        : options,
    );
  client.mutate = (options) => {
    const isSenderHere = sameUserCheck();
    return mutate({
      ...options,
      update: (...args) => {
        if (isSenderHere()) options.update?.(...args);
      },
    });
  };
  return client;
}
