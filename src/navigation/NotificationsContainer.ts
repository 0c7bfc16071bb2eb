/*
 * Turns an opened push into a navigation, and switches analytics on once notifications are
 * permitted. `listenToNotifications` passes each opened push to `openNotification`, which picks
 * the route by category; routes that need a user go through `openAfterSignIn`. The component draws
 * nothing and only runs the permission check.
 */
import { useEffect } from 'react';
import { analyticsFirebase } from '@/analytics/analytics';
import { AnalyticsItemListNameEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { onSessionEnd } from '@/platform/account/session';
import { firstScreenShown } from '@/platform/firstScreen';
import {
  dismissNotifications,
  hasNotificationPermission,
  onNotificationOpened,
  type PushData,
} from '@/platform/notifications';
import { openRoute } from '@/routes/openRoute';
import { openAfterSignIn } from './openLink';

const {
  MAIN_TABS,
  HOME_TAB,
  MESSAGES_TAB,
  PROFILE_TAB,
  MESSAGES_LIST,
  BLOG,
  NOTIFICATIONS_LIST,
  SUBCATEGORY_AD,
} = ScreenNamesEnum;

/**
 * The text '0' is truthy and needs its own test: 57 and '57' pass, while 0, '0', '' and an object
 * don't.
 */
const isAdvertId = (id: unknown) => !!id && id !== '0' && typeof id !== 'object';

function openNotification({ category, ad_id, user_id }: PushData) {
  // A push of another category matches no case and leads nowhere.
  switch (category) {
    case 'chat': {
      // A missing id becomes '' and not the text 'undefined'; the list then opens without a chat
      // to go to.
      const userId = String(user_id ?? '');
      const chatNotification = userId ? { userId } : undefined;
      openAfterSignIn(() => openRoute([MAIN_TABS, MESSAGES_TAB, MESSAGES_LIST], { chatNotification }));
      break;
    }
    case 'blog':
      openRoute([MAIN_TABS, PROFILE_TAB, BLOG]);
      break;
    case 'notification':
      if (isAdvertId(ad_id)) {
        openRoute([MAIN_TABS, HOME_TAB, SUBCATEGORY_AD], {
          id: String(ad_id),
          analyticsLocation: AnalyticsItemListNameEnum.PUSH,
          openedBy: `push/${ad_id}`,
        });
      } else {
        openAfterSignIn(() => openRoute([MAIN_TABS, PROFILE_TAB, NOTIFICATIONS_LIST]));
      }
  }
}

/** Called at the start, since a push can be tapped before the screens exist. Pushes of a user go when their session ends. */
export const listenToNotifications = () => {
  onSessionEnd(dismissNotifications);
  return onNotificationOpened(openNotification);
};

export function NotificationsContainer() {
  // the user may have granted it in the system's settings
  useEffect(() => {
    // The effect has no dependency list, so the check is repeated after each rendering. A refusal
    // leaves the analytics setting as it is, and a failed check is ignored.
    firstScreenShown.then(hasNotificationPermission).then(
      (isGranted) => {
        if (isGranted) analyticsFirebase.setCollectionEnabled(true);
      },
      () => {},
    );
  });

  return null;
}
