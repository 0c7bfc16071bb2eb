import type { ApolloClient } from '@apollo/client';
import { sameUserCheck } from '@/platform/account/session';

/**
 * The answer to a mutation doesn't change the cache once another user has signed in. A query past the cache, such as a search,
 * isn't sent again in the next user's name: it would appear in their history.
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
