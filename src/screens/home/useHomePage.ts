import { useApolloClient } from '@apollo/client';
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import type { NewAdvert } from './infinity/rows';

const REFRESH_TIME = 1000;

/** By these names the blocks' requests are found; the category tree is as good as fixed. */
const refreshedQueries = ['GetBanners', 'GetHomepageAds', 'GetInfinityScrollAds'];

export function useHomePage() {
  const client = useApolloClient();
  const [refreshing, setRefreshing] = useState(false);
  const scrollRef = useRef<FlashListRef<NewAdvert>>(null);
  const searchRef = useRef<View>(null);
  const categoriesRef = useRef<View>(null);

  useScrollToTop(scrollRef);
  usePageViewAnalytics(AnalyticsLocationsEnum.HOME);

  const handleRefresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      // each block deals with the failure of its own request
      client.refetchQueries({ include: refreshedQueries }).catch(() => {});
      setRefreshing(false);
    }, REFRESH_TIME);
  };

  return { refreshing, handleRefresh, scrollRef, searchRef, categoriesRef };
}
