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

/** Call it before the request. The returned function does nothing once another user has signed in. */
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

/** For an answer that holds neither a result nor an error. */
export const emptyAnswerError = () => new ApolloError({ errorMessage: 'error' });

/** For an action that the app refuses before it sends anything. */
export const refusalError = (message: TextKey) =>
  new ApolloError({ graphQLErrors: [{ message } as GraphQLFormattedError] });

/** The text for the user: the service's message if it is written for users, else a general one. */
export const failureText = (error: ApolloError) => {
  if (isOffline(error)) return i18n.t('network_failed');
  return textOf(i18n.t, serviceWords(error) || 'error');
};

/**
 * Tells the user that an action has failed. `subject` names the action, since the user may be on another screen by now.
 * The caller checks that the same user is signed in, or takes `sameUserFailureAlert`.
 */
export const alertFailure = (error: ApolloError, subject = '') => {
  if (isOffline(error)) alertNoNetwork(subject);
  else showAlert(failureText(error), subject, [{ text: 'OK' }]);
};

/** For screens where only an unchanged state shows the failure: screen readers say it. */
export const announceFailure = (error: ApolloError) => announce(failureText(error));

/** Returns a function that alerts for any failure. */
export const sameUserFailureAlert = forSameUser((error: ApolloError) => alertFailure(error));
