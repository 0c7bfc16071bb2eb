import type { ApolloClient } from '@apollo/client';
import { notePerson } from '@/platform/account/session';

/** An answer that comes when somebody else has signed in changes nothing of what they see. */
export function mindLateAnswers<Cache>(client: ApolloClient<Cache>) {
  const { mutate } = client;
  client.mutate = (options) => {
    const isSenderHere = notePerson();
    return mutate({
      ...options,
      update: (...args) => {
        if (isSenderHere()) options.update?.(...args);
      },
    });
  };
  return client;
}
