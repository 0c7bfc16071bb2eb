import { ApolloLink } from '@apollo/client';

/**
 * An answer without any data is a failure, though the server doesn't say so. A request may also name in its context the
 * field that it can't do without, as `{ needs: 'categoryTree' }`: an answer that leaves it empty has failed as well. So
 * it can be asked for again, and the cache keeps nothing of it. Elsewhere a field's null is an answer like others:
 * nobody has saved this search.
 */
export const neededLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const { needs } = operation.getContext();
    const isEmpty = !answer.errors?.length && (needs ? answer.data?.[needs] == null : !answer.data);
    if (isEmpty) throw new Error(`An answer without ${needs ?? 'data'}`);
    return answer;
  }),
);
