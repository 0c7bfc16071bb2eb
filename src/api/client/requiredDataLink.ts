import { type ApolloError, ApolloLink } from '@apollo/client';

const read = (answer: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], answer);

class MissingDataError extends Error {}

/** Whether the service has answered, but without the data that the request needs. */
export const isMissingData = (error?: ApolloError) => error?.networkError instanceof MissingDataError;

/**
 * Fails a request whose answer holds no data, or nothing at the path that the request's context names in `needs`, such
 * as 'categoryTree' or 'userMessage.messages'. Of several paths one value is enough. The screen can then retry, and the
 * answer isn't cached. Without `needs` null is a valid value: for example, this search isn't saved.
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
