import { ApolloError } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { serviceWords } from '@/i18n/getErrorMessageUser';
import { i18n } from '@/i18n/i18n';
import { type TextKey, textOf } from '@/i18n/textOf';
import { sameUserCheck } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { announce } from '@/platform/announce';
import { isOffline } from '@/platform/fetch';

export const alertNoNetwork = (subject = '') =>
  showAlert(i18n.t('no_network'), [subject, i18n.t('network_failed')].filter(Boolean).join('\n\n'), [
    { text: 'OK' },
  ]);

/** Call it before the request: a failure isn't told to another user who is signed in by then. */
const forAsker =
  <Failure>(tell: (error: Failure) => void) =>
  () => {
    const isAskerHere = sameUserCheck();
    return (error: Failure) => {
      if (isAskerHere()) tell(error);
    };
  };

/** Returns what tells the asker when the request reaches no server; other failures are the caller's to show. */
export const offlineForAsker = forAsker((error: Error) => {
  if (isOffline(error)) alertNoNetwork();
});

/** For an answer that says neither that it has worked nor why not. */
export const unanswered = () => new ApolloError({ errorMessage: 'error' });

/** For what is refused here, before a server could do something else than was asked. */
export const refusal = (message: TextKey) =>
  new ApolloError({ graphQLErrors: [{ message } as GraphQLFormattedError] });

/** What to tell somebody whose wish was refused: the service's own words, if it has any. */
export const failureText = (error: ApolloError) => {
  if (isOffline(error)) return i18n.t('network_failed');
  return textOf(i18n.t, serviceWords(error) || 'error');
};

/**
 * Tells somebody that what they asked for hasn't happened, and for what, where they may have gone on to something else.
 * Who asked is the caller's to check: see `failureForAsker`.
 */
export const alertFailure = (error: ApolloError, subject = '') => {
  if (isOffline(error)) alertNoNetwork(subject);
  else showAlert(failureText(error), subject, [{ text: 'OK' }]);
};

/** For a screen on which a failure shows by what stays as it was: who only hears the app is told. */
export const tellFailure = (error: ApolloError) => announce(failureText(error));

/** Returns what tells the asker of any failure. */
export const failureForAsker = forAsker((error: ApolloError) => alertFailure(error));
