import { useQuery } from '@apollo/client';
import { useAuth } from '@/platform/account/auth';
import { GET_UNREAD_MESSAGES_COUNT } from './chat';
import { GET_UNREAD_NOTIFICATIONS_COUNT } from './notifications';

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
    notificationsCounter: notifications.data?.unreadNotificationsCount?.unreadCounter ?? 0,
    messagesCounter: messages.data?.unreadMessagesCount?.unreadCounter ?? 0,
    notificationsRefetch: refetchOf(notifications),
    messagesRefetch: refetchOf(messages),
  };
}
