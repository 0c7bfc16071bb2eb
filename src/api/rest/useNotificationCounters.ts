import { useQuery } from '@apollo/client';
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

  // the next poll asks again after a failure
  const refetchOf = (query: { refetch(): Promise<unknown> }) => async () => {
    if (isLogined) await query.refetch().catch(() => {});
  };

  return {
    notificationsCounter: countOf(notifications.data?.unreadNotificationsCount?.unreadCounter),
    messagesCounter: countOf(messages.data?.unreadMessagesCount?.unreadCounter),
    notificationsRefetch: refetchOf(notifications),
    messagesRefetch: refetchOf(messages),
  };
}
