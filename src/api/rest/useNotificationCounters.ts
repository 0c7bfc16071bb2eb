import { useQuery } from '@apollo/client';
import { sendWaitingAnew } from '@/api/client/waitingQueries';
import { useAuth } from '@/platform/account/auth';
import { GET_UNREAD_MESSAGES_COUNT } from './chat';
import { GET_UNREAD_NOTIFICATIONS_COUNT } from './notifications';

/** A number sent as text would be put together with the other one. */
const countOf = (value: unknown) => Math.max(Number(value) || 0, 0);

/** How much is unread. One caller polls; all read the same answers. */
export function useNotificationCounters({ pollInterval }: { pollInterval?: number } = {}) {
  const { isLogined, currentUser } = useAuth();
  const options = { variables: { token: currentUser?.token ?? '' }, skip: !isLogined, pollInterval };
  const notifications = useQuery(GET_UNREAD_NOTIFICATIONS_COUNT, options);
  const messages = useQuery(GET_UNREAD_MESSAGES_COUNT, options);

  const refetchOf = (query: { refetch(): Promise<unknown> }, name: string) => async () => {
    if (!isLogined) return;
    // a poll's answer that is on its way doesn't know yet what has changed
    sendWaitingAnew(({ operationName }) => operationName === name);
    // the next poll asks again after a failure
    await query.refetch().catch(() => {});
  };

  return {
    notificationsCounter: countOf(notifications.data?.unreadNotificationsCount?.unreadCounter),
    messagesCounter: countOf(messages.data?.unreadMessagesCount?.unreadCounter),
    notificationsRefetch: refetchOf(notifications, 'GetUnreadNotificationsCount'),
    messagesRefetch: refetchOf(messages, 'GetUnreadMessagesCount'),
  };
}
