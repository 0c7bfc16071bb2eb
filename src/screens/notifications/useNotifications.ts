/*
 * Loads the user's notifications page by page and keeps the unread badge in step with them. Both
 * sides meet in the Apollo cache: an answer of the list writes its unread count there, and a badge
 * that grows there makes the list load again. The last known count in previousUnread keeps the two
 * from setting each other off. The list isn't requested until isSeen is true, and the badge is
 * only read from the cache.
 */
import { useApolloClient, useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { outdate } from '@/api/client/changes';
import {
  GET_UNREAD_NOTIFICATIONS_COUNT,
  GET_USER_NOTIFICATIONS,
  type UserNotification,
} from '@/api/rest/notifications';
import { IS_IOS } from '@/config/device';
import { NOTIFICATIONS_PAGE_SIZE } from '@/config/limits';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useAuth } from '@/platform/account/auth';
import { dismissNotifications } from '@/platform/notifications';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Notifications have no ids of their own. */
export const idOf = ({ url, date, subject, body }: UserNotification) => [date, url, subject, body].join();

/** The server marks listed notifications as read: load nothing until the user has opened the screen. */
export function useNotifications({ isSeen }: { isSeen: boolean }) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { i18n } = useTranslation();
  const token = useAuth().currentUser?.token ?? '';
  // not from the cache, where notifications that have been read may still be unread
  const query = useQuery(GET_USER_NOTIFICATIONS, {
    variables: { token, lang: i18n.language, skip: 0, limit: NOTIFICATIONS_PAGE_SIZE },
    fetchPolicy: 'network-only',
    skip: !isSeen,
  });
  const list = useCachedPages(query, {
    // A missing answer stays undefined or null, while an answer without notifications becomes an
    // empty list, so the two can be told apart.
    rowsOf: ({ notificationsResponse }) =>
      notificationsResponse && (notificationsResponse.notifications ?? []),
    idOf,
    hasNext: (_, { notificationsResponse }) => !notificationsResponse?.endReached,
    skip: !isSeen,
  });

  const { data: badge } = useQuery(GET_UNREAD_NOTIFICATIONS_COUNT, {
    variables: { token },
    fetchPolicy: 'cache-only',
  });
  const unread = Number(badge?.unreadNotificationsCount?.unreadCounter) || 0;
  const previousUnread = useRef(unread);
  const refreshIfGrown = useEffectEvent(() => {
    // A growth from 2 to 3 reloads the list, a fall from 3 to 0 doesn't. The number is stored
    // before the early return, so a growth from before the screen was opened isn't made up for
    // later.
    const hasGrown = unread > previousUnread.current;
    previousUnread.current = unread;
    if (!hasGrown || !isSeen) return;
    // With another screen in front the list is marked as outdated and not renewed at once, since a
    // request would mark notifications as read that nobody has looked at.
    if (navigation.isFocused()) list.renew();
    else outdate(['notificationsResponse']);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the badge's number changes
  useEffect(refreshIfGrown, [unread]);

  const answer = query.data?.notificationsResponse;
  useEffect(() => {
    if (!answer) return;
    // Must come before the write: with 5 unread in the answer the badge becomes 5, finds 5 here
    // and doesn't count as grown. Otherwise an answer could set off the next request.
    previousUnread.current = answer.unreadCounter ?? 0;
    // updates the tab's badge without another request
    client.writeQuery({
      query: GET_UNREAD_NOTIFICATIONS_COUNT,
      variables: { token },
      data: {
        unreadNotificationsCount: {
          __typename: 'UnreadNotificationCount',
          unreadCounter: answer.unreadCounter ?? 0,
        },
      },
    });
    if (IS_IOS) dismissNotifications();
  }, [answer, client, token]);

  return list;
}
