import { ApolloLink } from '@apollo/client';

const latest = new Map<string, number>();
let count = 0;

/** Keeps when each operation was last sent or answered: an answer that got lost may have changed something, too. */
export const operationOrderLink = new ApolloLink((operation, forward) => {
  const note = () => latest.set(operation.operationName, ++count);
  note();
  return forward(operation).map((answer) => {
    note();
    return answer;
  });
});

/** This moment, for `hasRunSince`. */
export const currentMoment = () => count;

export const hasRunSince = (names: readonly string[], moment: number) =>
  names.some((name) => (latest.get(name) ?? 0) > moment);
