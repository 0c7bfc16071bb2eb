import { ApolloError } from '@apollo/client';
import { failureText } from '@/api/failures';

/** The errors of a refused advert by feature id, or "root" for the whole advert. */
export type SaveErrors = Record<string, { message: string }>;

/** An error of a feature that the form doesn't show becomes an error of the whole form, or the seller wouldn't see it. */
export function readRefusals(error: ApolloError, isShown: (featureId: string) => boolean): SaveErrors {
  if (error.graphQLErrors.length === 0) return { root: { message: failureText(error) } };

  return Object.fromEntries(
    error.graphQLErrors.map((refusal) => {
      const featureId =
        String(refusal.extensions?.field ?? '')
          .split('.')
          .pop() ?? '';
      const message = failureText(new ApolloError({ graphQLErrors: [refusal] }));
      return [isShown(featureId) ? featureId : 'root', { message }];
    }),
  );
}
