import { type ApolloClient, ApolloError } from '@apollo/client';
import { advertTitles } from '@/adverts/advertTitles';
import { alertFailure } from '@/api/failures';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import type { Outcome, PendingAction } from './pendingAction';
import { findRemainingIds } from './queueOrder';

/** For a user who has left the action's screens. */
export function alertOutcome(client: ApolloClient<object>, { action, doneIds, error }: Outcome) {
  const { successText, link, ids, title } = action;
  const isPartlyDone = doneIds.length > 0 && doneIds.length < ids.length;
  const names = isPartlyDone ? advertTitles(client.cache, doneIds) : title;
  if (doneIds.length) {
    const open = link && {
      text: i18n.t('display'),
      onPress: () => openRoute(link.route, link.params as never),
    };
    showAlert(
      i18n.t(successText),
      names ?? '',
      open ? [{ text: i18n.t('close'), style: 'cancel' }, open] : [{ text: 'OK' }],
    );
  } else alertFailure((error as ApolloError) ?? new ApolloError({ errorMessage: 'cadastr_error' }), names);
}

const alertNotDone = ({ failureText, title }: PendingAction) =>
  failureText && showAlert(i18n.t(failureText), title, [{ text: 'OK' }]);

/** Unsent actions aren't sent after a restart: the adverts may have been changed on another phone. */
export function alertUnsent(actions: PendingAction[]) {
  for (const action of actions) if (findRemainingIds(actions, action).length) alertNotDone(action);
}

/** For actions whose caller would have shown the outcome, but was closed with the app. */
export const alertRestored = ({ action, doneIds }: Outcome) => {
  if (doneIds.length < action.ids.length) alertNotDone(action);
};
