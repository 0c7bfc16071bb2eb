import { useApolloClient } from '@apollo/client';
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useTrackingId } from '@/account/useTrackingId';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { sendWaitingAnew } from '@/api/client/waitingQueries';
import { useIsConnected } from '@/platform/reachability';
import type { FeedRow } from './infinity/rows';
import { refreshHome, repeatFailedRequests } from './refresh';

const REFRESH_TIME = 1000;

export function useHomePage() {
  const client = useApolloClient();
  const isConnected = useIsConnected();
  const askForTrackingId = useTrackingId();
  const [refreshing, setRefreshing] = useState(false);
  const scrollRef = useRef<FlashListRef<FeedRow>>(null);
  const searchRef = useRef<View>(null);
  const categoriesRef = useRef<View>(null);

  useScrollToTop(scrollRef);
  usePageViewAnalytics(AnalyticsLocationsEnum.HOME);

  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current) {
      // answers that were on their way when the network went have been lost
      sendWaitingAnew();
      repeatFailedRequests(client);
    }
    wasConnected.current = isConnected;
  }, [isConnected, client]);

  const handleRefresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      refreshHome(client);
      askForTrackingId().catch(() => {});
      setRefreshing(false);
    }, REFRESH_TIME);
  };

  return { refreshing, handleRefresh, scrollRef, searchRef, categoriesRef };
}
