import type { ApolloClient } from '@apollo/client';
import { sameUserCheck } from '@/platform/account/session';

/**
 * An answer that comes when somebody else has signed in changes nothing of what they see. What somebody asks past the cache
 * is for them alone, as a search: it never leaves once more in the next person's name, who would find it in their history.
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
