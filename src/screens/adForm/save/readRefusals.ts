import { ApolloError } from '@apollo/client';
import { failureText } from '@/api/failures';

/** What the server says against an advert, by feature id, or "root" for the whole of it. */
export type SaveErrors = Record<string, { message: string }>;

/** A refusal of what the form doesn't show stands under the form, or nobody would see it. */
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
