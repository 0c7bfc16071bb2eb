import { ApolloLink } from '@apollo/client';

/**
 * A request may name in its context the field that it can't do without, as `{ needs: 'categoryTree' }`. An answer that
 * leaves it empty is a failure then: it can be asked for again, and the cache keeps nothing of it. Elsewhere null is an
 * answer like others: nobody has saved this search.
 */
export const neededLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const { needs } = operation.getContext();
    const isEmpty = needs && !answer.errors?.length && answer.data?.[needs] == null;
    if (isEmpty) throw new Error(`An answer without ${needs}`);
    return answer;
  }),
);
