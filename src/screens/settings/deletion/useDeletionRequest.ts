/*
 * Sends the request to delete the account and, once it is known to have worked, leaves the screen
 * for the deletion status. `send` hands `request` to `run` together with a check, which asks the
 * service for the status, and a failure handler. A 403 answer leads to an alert that offers to log
 * out and sign in again, after which the same user returns to the request.
 */
import { type ApolloError, type ServerError, useApolloClient } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { afterSignIn } from '@/account/requireSignIn';
import { SEND_DELETE_ACCOUNT_REQUEST } from '@/api/rest/accountRequests';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { currentSession } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { openRoute, returnToRoute } from '@/routes/openRoute';
import { deletionStatusOf } from './deletionStatus';

const { MAIN_TABS, PROFILE_TAB, SETTINGS, ACCOUNT_DELETION_REQUEST, ACCOUNT_DELETION_STATUS } =
  ScreenNamesEnum;

/** The service demands a new sign-in before it accepts the request. */
const isForbidden = ({ networkError }: ApolloError) =>
  (networkError as ServerError | null)?.statusCode === 403;

/** Requests the deletion of the signed-in user's account. */
export function useDeletionRequest() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { currentUser, logOut } = useAuth();
  const leaveScreen = useLeaveScreen();
  const isMounted = useIsMounted();
  const { run, isRunning } = useOneRequest();
  // `status` addresses the same query in the cache and on the network. `context` is kept apart, as
  // only the calls to the service take it.
  const { context, ...status } = deletionStatusOf(currentUser?.id);

  const request = async () => {
    const { data } = await client.mutate({
      mutation: SEND_DELETE_ACCOUNT_REQUEST,
      context,
      // the settings then open the status, even if their own query fails
      update: (cache, answer) => {
        const made = answer.data?.deleteAccount;
        if (made) cache.writeQuery({ ...status, data: { deletionAccountRequest: made } });
      },
    });
    return data?.deleteAccount;
  };

  const signInAgain = () => {
    // Read before `logOut`: when `resume` runs, the session may belong to someone else.
    const formerId = currentUser?.id;
    const resume = () => {
      // another user hasn't requested a deletion
      if (currentSession().currentUser?.id === formerId)
        openRoute([MAIN_TABS, PROFILE_TAB, ACCOUNT_DELETION_REQUEST]);
    };
    logOut({ silent: true, callback: () => afterSignIn(resume) });
  };

  const showFailure = (error: ApolloError) => {
    // Other errors get no alert here, and neither does a 403 that arrives after the screen has
    // closed.
    if (!isForbidden(error) || !isMounted.current) return;
    showAlert('', t('need_sign_in_to_use'), [
      { text: 'OK', onPress: signInAgain },
      { text: t('cancel'), style: 'cancel' },
    ]);
  };

  const send = async () => {
    const check = {
      refresh: () => client.query({ ...status, context, fetchPolicy: 'network-only' }),
      // Looks only into the cache, so it sees what `refresh` or the mutation's `update` has put
      // there. A missing entry counts as not done.
      isDone: () => !!client.readQuery(status)?.deletionAccountRequest?.accountId,
    };
    const done = await run(request, { check, showFailure });
    // Without a result, or with a late one, the user stays where they are.
    if (!done || done.isLate) return;
    leaveScreen(() => {
      returnToRoute(SETTINGS);
      openRoute(ACCOUNT_DELETION_STATUS);
    });
  };

  return { send, isSending: isRunning };
}
