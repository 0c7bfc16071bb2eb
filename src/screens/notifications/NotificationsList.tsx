/*
 * Shows the notifications of a signed-in user as a paged list, and an invitation to sign in to
 * anyone else. useNotifications supplies the pages and learns through isSeen whether the screen
 * has been focused; the list itself is mounted only after that. The same ref goes to the list and
 * to useScrollToTop, so a press on the active tab scrolls the rows back to the top.
 */
import { useNavigationState, useRoute, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { SignInInvitation } from '@/account/SignInInvitation';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import type { UserNotification } from '@/api/rest/notifications';
import { PagedList } from '@/components/list/PagedList';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { useHasBeenFocused } from '@/hooks/useHasBeenFocused';
import { useAuth } from '@/platform/account/auth';
import { NotificationView } from './NotificationView';
import { idOf, useNotifications } from './useNotifications';

/**
 * Defined outside the component, so that the list gets the same function at each render.
 */
const renderRow = (notification: UserNotification) => <NotificationView notification={notification} />;

export function NotificationsList() {
  usePageViewAnalytics(AnalyticsLocationsEnum.NOTIFICATIONS);
  const scrollRef = useRef<FlashListRef<UserNotification>>(null);
  useScrollToTop(scrollRef);
  const isSeen = useHasBeenFocused();
  const { isLogined } = useAuth();
  // Runs for guests as well, because a hook can't be called conditionally. Only the list below
  // depends on the sign-in.
  const list = useNotifications({ isSeen });
  // a push opens the list above other screens, which need a way back
  const { key } = useRoute();
  // Compares keys and not names, since one stack can hold this screen twice, and only the bottom
  // one goes without a back button.
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="notifications_list" withBack={!isFirst} />
      {!isLogined && <SignInInvitation />}
      {isLogined && isSeen && (
        <PagedList
          list={list}
          renderRow={renderRow}
          keyOf={idOf}
          threshold={0.5}
          gap={10}
          topRoom={16}
          skeletons={<LoadingIndicator size="large" />}
          loadingFooter={<LoadingIndicator size="small" />}
          emptyText="no_notifications"
          showsErrorOverRows
          scrollRef={scrollRef}
        />
      )}
    </SafeAreaViewContainer>
  );
}
