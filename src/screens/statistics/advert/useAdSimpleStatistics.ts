/*
 * Connects the chosen period with the query for views and prepares the texts around the table. A
 * new period changes `input` and so sends a new request.
 */
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useTranslation } from 'react-i18next';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { openRoute } from '@/routes/openRoute';
import { useStatisticsPeriod } from './useStatisticsPeriod';

/** An advert's views in the chosen period. */
export function useAdSimpleStatistics({ id }: { id: string }) {
  const { isSameDay, picker, input } = useStatisticsPeriod(id);
  const { data, loading, error, refetch } = api.statistics.AdSimple({
    variables: { id, input },
    fetchPolicy: 'network-only',
  });

  // Passes no metric, which makes the day screen show views.
  const navigateToCertainDay = (date: string) => openRoute(ScreenNamesEnum.AD_STATISTIC_DAY, { id, date });

  // One field calls a hook inside this object, which is allowed because it runs on each render
  // without a condition.
  return {
    picker,
    loading,
    error,
    refetch,
    intervals: data?.adsViewsStats?.views ?? [],
    totalPeriodViews: (data?.adsViewsStats?.totalCount ?? 0).toFixed(0),
    sinceRepublicationTextChecked: useSinceRepublicationText(),
    sinceRepublishCounter: data?.adViews?.sinceRepublish,
    openDay: isSameDay ? undefined : navigateToCertainDay,
  };
}

/** A feature flag may replace the text in each language. */
function useSinceRepublicationText() {
  const { t, i18n } = useTranslation();
  const texts = useFeatureValue<Record<string, string>>(
    GrowthbookFeatureName.adStatisticsSinceRepublicationText,
    {},
  );
  // Typed as unknown because the flag's value comes from outside and may not match the declared
  // type. The key must equal the current language exactly, or the translation is used.
  const text: unknown = texts[i18n.language];
  return typeof text === 'string' ? text : t('views_counter_since_republication');
}
