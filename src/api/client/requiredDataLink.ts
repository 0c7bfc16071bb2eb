import { type ApolloError, ApolloLink } from '@apollo/client';

const read = (answer: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], answer);

class MissingDataError extends Error {}

/** Whether the service has answered, and just doesn't have what the request needs. */
export const isMissingData = (error?: ApolloError) => error?.networkError instanceof MissingDataError;

/**
 * An answer without any data is a failure, though the server doesn't say so. A request may also name in its context what
 * it can't do without, as `{ needs: 'categoryTree' }` or, further inside, `{ needs: 'userMessage.messages' }`; of several
 * in a list one is enough. An answer that leaves it empty has failed as well, so it can be asked for again, and the cache
 * keeps nothing of it. Elsewhere a field's null is an answer like others: nobody has saved this search.
 */
export const requiredDataLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const { needs } = operation.getContext();
    if (answer.errors?.length) return answer;
    if (!answer.data) throw new Error('An answer without data');
    if (needs && [needs].flat().every((path) => read(answer.data, path) == null))
      throw new MissingDataError(`An answer without ${needs}`);
    return answer;
  }),
);
