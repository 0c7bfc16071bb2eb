import { useQuery } from '@apollo/client';
import { GET_UNREAD_MESSAGES_COUNT } from '@/api/rest/chat';
import { GET_UNREAD_NOTIFICATIONS_COUNT } from '@/api/rest/notifications';
import { IS_IOS } from '@/config/device';
import { COUNTERS_FETCH_INTERVAL } from '@/config/limits';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useAuth } from '@/platform/account/auth';

/** The service may send a number as text, which would be concatenated with the other one. */
const countOf = (value: unknown) => Math.max(Number(value) || 0, 0);

/** Polls the numbers of unread notifications and messages. */
export function useNotificationCounters() {
  const { isLogined, currentUser } = useAuth();
  const options = {
    variables: { token: currentUser?.token ?? '' },
    skip: !isLogined,
    pollInterval: COUNTERS_FETCH_INTERVAL,
  };
  const notifications = useQuery(GET_UNREAD_NOTIFICATIONS_COUNT, options);
  const messages = useQuery(GET_UNREAD_MESSAGES_COUNT, options);
  // opening the list marks notifications as read
  useFreshAnswer(notifications.refetch, { queryField: 'unreadNotificationsCount', skip: !isLogined });
  useFreshAnswer(messages.refetch, {
    queryField: 'unreadMessagesCount',
    // an iPhone shows it on the app's icon, and messages are read on screens above the tabs
    whileCovered: IS_IOS,
    skip: !isLogined,
  });

  return {
    notificationsCounter: countOf(notifications.data?.unreadNotificationsCount?.unreadCounter),
    messagesCounter: countOf(messages.data?.unreadMessagesCount?.unreadCounter),
  };
}
