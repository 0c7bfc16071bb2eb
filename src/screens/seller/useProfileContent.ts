/*
 * Loads a seller's account by the login in the route and holds what the profile page needs around
 * it: the current tab, the scroll position and the refresh. The login leads to the account, and
 * the account's id then drives the jump to the top and the view event. The tab is read from the
 * route and written back there, so no second copy of it can drift. The list must be given
 * scrollViewRef, and the tabs must report their layout through keepTabsOffset, before scrollToTop
 * can reach them.
 */
import { useApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { ReviewsListDocument, ReviewsTopicDocument } from '@/graphql/generated';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useScreenParams } from '@/routes/useScreenParams';
import type { ProfileRow } from './ads/profileRows';
import type { ProfileTab } from './SellerTabs';

export function useProfileContent() {
  const navigation = useNavigation();
  // the tab is a route param, so that a link can change the tab of an open profile
  const { userLogin, screen: focusedMenu = 'ads' } = useScreenParams(ScreenNamesEnum.SELLER_PROFILE);
  const setFocusedMenu = (screen: ProfileTab) => navigation.setParams({ screen } as never);
  const client = useApolloClient();
  const { currentUser } = useAuth();
  const scrollViewRef = useRef<FlashListRef<ProfileRow>>(null);
  const tabsOffset = useRef(0);

  // With notifyOnNetworkStatusChange, loading also turns true during a refetch, not just during
  // the first request.
  const { data, previousData, loading, error, refetch } = api.account_profile.GetAccountByLogin({
    variables: { input: userLogin },
    skip: !userLogin,
    notifyOnNetworkStatusChange: true,
    context: { needs: 'getAccountByLogin' },
  });
  // When the login changes from A to B, data is empty while B loads, so A's profile stays on the
  // page. If B then fails, loading is false and the old profile goes too, so A is not shown under
  // B's login.
  const profileData = (data ?? (loading ? previousData : undefined))?.getAccountByLogin ?? undefined;
  const userId = profileData?.id;
  const isOwnAd = !!userId && userId === currentUser?.userId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link can show another seller on the same page
  useEffect(() => scrollViewRef.current?.scrollToOffset({ offset: 0, animated: false }), [userId]);

  // Reads the latest isOwnAd and userLogin without making them effect dependencies. A change of
  // either alone therefore sends no second event for the same seller.
  const reportView = useEffectEvent(() => {
    if (isOwnAd) return;
    addAnalyticsEvent(AnalyticsEventsEnum.VIEW_PROFILE, {
      login: userLogin,
    });
  });
  useEffect(() => {
    if (userId) reportView();
  }, [userId]);

  // The rejection is swallowed because callers don't await it; the query's error is returned
  // separately.
  const refreshAccount = () => refetch().catch(() => {});

  /** Reloads in the background: the current data stays until the answers arrive. */
  const handleRefresh = () => {
    // The contacts tab has nothing to reload here. The ads tab reloads the account only, and the
    // reviews tab reloads both review queries as well.
    if (focusedMenu === 'contacts' || !userLogin) return;
    if (focusedMenu === 'reviews')
      client.refetchQueries({ include: [ReviewsTopicDocument, ReviewsListDocument] }).catch(() => {});
    refreshAccount();
  };

  return {
    profileData,
    loading,
    error,
    refreshAccount,
    isOwnAd,
    focusedMenu,
    setFocusedMenu,
    scrollViewRef,
    // The offset sits in a ref because it is needed only at the moment of scrolling, and a layout
    // change should not cause a render.
    keepTabsOffset: ({ nativeEvent }: LayoutChangeEvent) => {
      tabsOffset.current = nativeEvent.layout.y;
    },
    /** Scrolls to the tabs, below the seller's data. */
    scrollToTop: () => scrollViewRef.current?.scrollToOffset({ offset: tabsOffset.current, animated: true }),
    handleRefresh,
  };
}
