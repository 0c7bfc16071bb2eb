/*
 * Holds the state and refs of the home page and decides when its requests are sent again. That
 * happens when the connection returns and when the user pulls to refresh. The refs go to the page,
 * which attaches them for scrolling and for the tour.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useTrackingId } from '@/account/useTrackingId';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { resendPendingQueries } from '@/api/client/pendingQueries';
import { failureText } from '@/api/failures';
import { useIsConnected } from '@/platform/reachability';
import type { FeedRow } from './infinity/feedRows';
import { refreshHome, repeatFailedRequests } from './refresh';

/**
 * Milliseconds the refresh indicator turns before the requests are sent.
 */
const REFRESH_TIME = 1000;
/** Milliseconds for which the note of a failed refresh is shown. */
const NOTE_TIME = 4000;

export function useHomePage() {
  const client = useApolloClient();
  const isConnected = useIsConnected();
  const askForTrackingId = useTrackingId();
  const [refreshing, setRefreshing] = useState(false);
  const [refreshFailure, setRefreshFailure] = useState('');
  const scrollRef = useRef<FlashListRef<FeedRow>>(null);
  const searchRef = useRef<View>(null);
  const categoriesRef = useRef<View>(null);

  useScrollToTop(scrollRef);
  usePageViewAnalytics(AnalyticsLocationsEnum.HOME);

  // Starts with the current state, so opening the page while online resends nothing; only a change
  // from offline to online does.
  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current) {
      // requests that were pending when the connection was lost get no answer
      resendPendingQueries();
      repeatFailedRequests(client);
    }
    wasConnected.current = isConnected;
  }, [isConnected, client]);

  useEffect(() => {
    if (!refreshFailure) return;
    const timer = setTimeout(() => setRefreshFailure(''), NOTE_TIME);
    // A new text, or leaving the page, cancels the timer of the previous note.
    return () => clearTimeout(timer);
  }, [refreshFailure]);

  // The indicator stops as soon as the requests are sent, without waiting for answers. refreshHome
  // resolves with the error instead of rejecting, and a refresh without one clears the earlier
  // note.
  const handleRefresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      refreshHome(client).then((error) => setRefreshFailure(error ? failureText(error as ApolloError) : ''));
      askForTrackingId().catch(() => {});
      setRefreshing(false);
    }, REFRESH_TIME);
  };

  return { refreshing, refreshFailure, handleRefresh, scrollRef, searchRef, categoriesRef };
}
