import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAuth } from '@/platform/account/auth';
import { addAnalyticsEvent } from './analytics';
import { AnalyticsEventsEnum, type AnalyticsLocationsEnum } from './events';

/** Reports the screen each time it gains focus, once it is known who is signed in. */
export function usePageViewAnalytics(location: AnalyticsLocationsEnum) {
  const { currentUser, isInitialDataLoading } = useAuth();
  const userId = currentUser?.userId ?? null;

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view is reported for each user
    useCallback(() => {
      if (isInitialDataLoading) return;
      addAnalyticsEvent(AnalyticsEventsEnum.PAGE_VIEWED, { location });
    }, [userId, isInitialDataLoading, location]),
  );
}
