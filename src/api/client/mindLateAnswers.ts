import type { ApolloClient, InternalRefetchQueryDescriptor } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { notePerson } from '@/platform/account/session';
import { sendWaitingAnew } from './waitingQueries';

/** Of a query that is named, given as its document, or given with its variables. */
function nameOf(asked: InternalRefetchQueryDescriptor) {
  if (typeof asked === 'string') return asked;
  return getOperationName('query' in asked ? asked.query : asked);
}

/** What is asked again after a change would otherwise join a request that left before it, and knows nothing of it. */
const forgetOlder = (include: unknown) => {
  const names = Array.isArray(include) ? include.map(nameOf) : [];
  if (names.length) sendWaitingAnew(({ operationName }) => names.includes(operationName));
};

type Change = { update?: (...args: never[]) => unknown; refetchQueries?: unknown };

const mindful = <Options extends Change>(options: Options): Options => {
  const isSenderHere = notePerson();
  return {
    ...options,
    update: (...args: never[]) => {
      // when somebody else has signed in, it changes nothing of what they see
      if (!isSenderHere()) return;
      options.update?.(...args);
      forgetOlder(options.refetchQueries);
    },
  };
};

/** Keeps answers that come late from undoing what has happened since. */
export function mindLateAnswers<Cache>(client: ApolloClient<Cache>) {
  const { mutate } = client;
  const refetchQueries = client.refetchQueries.bind(client);
  client.mutate = (options) => mutate(mindful(options));
  client.refetchQueries = (options) => {
    forgetOlder(options.include);
    return refetchQueries(options);
  };
  return client;
}
