import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useRetry } from '@/hooks/useRetry';
import { announce } from '@/platform/announce';
import { openRoute } from '@/routes/openRoute';
import { useShownSearch } from '@/state/shownSearch';

/** The number of results for the current search. */
export function useGetAdsCounter(analyticsLocation?: string) {
  const { t } = useTranslation();
  const { filters, subcategory, search } = useShownSearch();
  const { data, loading, error, refetch } = api.ads.GetAdsCount({
    variables: { input: { filters, subCategoryId: subcategory.id, query: search.query } },
    // in the cache this answer would replace the results, which are in the same field
    fetchPolicy: 'no-cache',
    context: { needs: 'searchAds' },
    notifyOnNetworkStatusChange: true,
  });
  useRetry(!!error, () => refetch().catch(() => {}));
  const count = data?.searchAds?.count ?? 0;
  const countText = `${count} ${t('search_interval', { count, postProcess: 'interval' })}`;
  const isKnown = !loading && !error;

  // for screen readers: the button with the new count is far below the changed filter
  useEffect(() => {
    if (isKnown) announce(countText);
  }, [isKnown, countText]);

  return {
    // without an answer the count is unknown
    adsCount: error ? t('see_all') : countText,
    counterLoading: loading,
    handleNavigateToAds: () => openRoute(ScreenNamesEnum.SEARCH_RESULTS, { analyticsLocation }),
  };
}
