/*
 * Loads the user's notifications in portions, and the number of unread ones, from the topbar
 * endpoint. Both requests name the user by a token in the query string and add the same app id.
 * Their paths list the arguments one by one, because the service expects the token as auth_token
 * while the field calls it token.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

export type UserNotification = {
  /** HTML, like the subject. */
  body: string | null;
  subject: string | null;
  /** Seconds since 1970. */
  date: number | null;
  image: string | null;
  unread: boolean | null;
  url: string | null;
};

// This app's id at the notification service. The account service's settings have another one.
const APP_ID = '70c4e9b2a1f84d36b5e02c9a8d4f1b63';

/**
 * Paging goes by offset, not by page number: without skip and limit the first 10 notifications are
 * asked for, and skip 10 continues with the eleventh.
 */
export const GET_USER_NOTIFICATIONS: TypedDocumentNode<
  {
    notificationsResponse: {
      notifications: UserNotification[] | null;
      unreadCounter: number | null;
      /** Exists on the phone only. Without `@client` the REST link fills it with null. */
      endReached: boolean | null;
    };
  },
  { token: string; lang: string; skip?: number; limit?: number }
> = gql`
  query GetNotificationsList($token: String!, $lang: String!, $skip: Int = 0, $limit: Int = 10) {
    notificationsResponse(token: $token, lang: $lang, skip: $skip, limit: $limit)
      @rest(
        endpoint: "topbar"
        type: "NotificationsListResponse"
        path: "/api/apps/notifications?auth_token={args.token}&lang={args.lang}&skip={args.skip}&limit={args.limit}&app_id=${APP_ID}"
      ) {
      notifications {
        body
        date
        image
        subject
        unread
        url
      }
      unreadCounter: unread_counter
      endReached
    }
  }
`;

/**
 * Has its own root field and type name, so its counter is cached apart from the one in the list's
 * answer.
 */
export const GET_UNREAD_NOTIFICATIONS_COUNT: TypedDocumentNode<
  { unreadNotificationsCount: { __typename?: string; unreadCounter: number | null } },
  { token: string }
> = gql`
  query GetUnreadNotificationsCount($token: String!) {
    unreadNotificationsCount(token: $token)
      @rest(
        endpoint: "topbar"
        type: "UnreadNotificationCount"
        path: "/api/apps/notifications/unread_counter?auth_token={args.token}&app_id=${APP_ID}"
      ) {
      unreadCounter: unread_counter
    }
  }
`;
