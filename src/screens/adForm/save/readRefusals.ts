import type { ApolloError } from '@apollo/client';
import { failureText } from '@/api/alertWhenOffline';
import { currentLanguage } from '@/i18n/i18n';

/** What the server says against an advert, by feature id, or "root" for the whole of it. */
export type SaveErrors = Record<string, { message: string }>;

type Extensions = { field?: string; i18n?: Record<string, string | undefined> };

/** A refusal of what the form doesn't show stands under the form, or nobody would see it. */
export function readRefusals(error: ApolloError, isShown: (featureId: string) => boolean): SaveErrors {
  if (error.graphQLErrors.length === 0) return { root: { message: failureText(error) } };

  return Object.fromEntries(
    error.graphQLErrors.map(({ message, extensions }) => {
      const { field, i18n } = (extensions ?? {}) as Extensions;
      const featureId =
        String(field ?? '')
          .split('.')
          .pop() ?? '';
      return [isShown(featureId) ? featureId : 'root', { message: i18n?.[currentLanguage()] || message }];
    }),
  );
}
