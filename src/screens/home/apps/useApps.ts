/*
 * Supplies the configured apps and a press handler that opens the chosen app's screen, then
 * reports the press with the app's name and its position in the strip.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { superAppPages } from '@/config/superApps';
import { openRoute } from '@/routes/openRoute';

export function useApps() {
  const handleNavigateToApp = (appName: string, index: number) => {
    openRoute(ScreenNamesEnum.SUPER_APPS_SCREEN, { appName });
    addAnalyticsEvent(AnalyticsEventsEnum.HOME_PLACEMENT_ORVANI_SITES, {
      index,
      query: appName,
    });
  };

  return { superAppPages, handleNavigateToApp };
}
