import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useAskAgain } from '@/hooks/useAskAgain';
import { announce } from '@/platform/announce';
import { openRoute } from '@/routes/openRoute';
import { useShownSearch } from '@/state/shownSearch';

/** How many adverts the search finds as it stands. */
export function useGetAdsCounter(analyticsLocation?: string) {
  const { t } = useTranslation();
  const { filters, subcategory, search } = useShownSearch();
  const { data, loading, error, refetch } = api.ads.GetAdsCount({
    variables: { input: { filters, subCategoryId: subcategory.id, query: search.query } },
    // the cache keeps the adverts of the results in the same field
    fetchPolicy: 'no-cache',
    context: { needs: 'searchAds' },
    notifyOnNetworkStatusChange: true,
  });
  useAskAgain(!!error, () => refetch().catch(() => {}));
  const count = data?.searchAds?.count ?? 0;
  const found = `${count} ${t('search_interval', { count, postProcess: 'interval' })}`;
  const isKnown = !loading && !error;

  // whoever hears the app has changed a filter far above the button
  useEffect(() => {
    if (isKnown) announce(found);
  }, [isKnown, found]);

  return {
    // nobody knows how many there are before an answer has come
    adsCount: error ? t('see_all') : found,
    counterLoading: loading,
    handleNavigateToAds: () => openRoute(ScreenNamesEnum.SEARCH_RESULTS, { analyticsLocation }),
  };
}
