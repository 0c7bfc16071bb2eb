import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { superAppPages } from '@/config/superApps';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';

export function useApps() {
  const { currentUser } = useAuth();

  const handleNavigateToApp = (appName: string, index: number) => {
    openRoute(ScreenNamesEnum.SUPER_APPS_SCREEN, { appName });
    addAnalyticsEvent(AnalyticsEventsEnum.HOME_PLACEMENT_ORVANI_SITES, {
      custom_user_id: currentUser?.id,
      index,
      query: appName,
    });
  };

  return { superAppPages, handleNavigateToApp };
}
