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
const forSameUser =
  <Failure>(tell: (error: Failure) => void) =>
  () => {
    const isSameUser = sameUserCheck();
    return (error: Failure) => {
      if (isSameUser()) tell(error);
    };
  };

/** Returns a function that alerts when the request got no answer. The caller shows all other failures. */
export const sameUserOfflineAlert = forSameUser((error: Error) => {
  if (isOffline(error)) alertNoNetwork();
});

/** The failure of a request whose answer holds neither a result nor an error. */
export const emptyAnswerError = () => new ApolloError({ errorMessage: 'error' });

/** The failure of an action that the app itself refuses before it sends anything. */
export const refusalError = (message: TextKey) =>
  new ApolloError({ graphQLErrors: [{ message } as GraphQLFormattedError] });

/** The text of a failure: the service's own words, if it has any for people. */
export const failureText = (error: ApolloError) => {
  if (isOffline(error)) return i18n.t('network_failed');
  return textOf(i18n.t, serviceWords(error) || 'error');
};

/**
 * Tells the user that an action has failed. `subject` says which one, for users who may have moved on since. The caller
 * checks that the same user is signed in, or takes `sameUserFailureAlert`.
 */
export const alertFailure = (error: ApolloError, subject = '') => {
  if (isOffline(error)) alertNoNetwork(subject);
  else showAlert(failureText(error), subject, [{ text: 'OK' }]);
};

/** For screens where only an unchanged state shows the failure: it is read out to users of a screen reader. */
export const announceFailure = (error: ApolloError) => announce(failureText(error));

/** Returns a function that alerts for any failure. */
export const sameUserFailureAlert = forSameUser((error: ApolloError) => alertFailure(error));
