/*
 * Turns a saved search into two date texts and two handlers for its row. Running the search fills
 * the shared filters first and opens the results afterwards, because that route gets no params
 * here.
 */
import { Ads_Sort } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { SearchSubscriptionFragmentFragment } from '@/graphql/generated';
import useDateFormat, { useTimeFromNow } from '@/hooks/useDateFormat';
import { isSecondOfDoublePress } from '@/platform/pressHistory';
import { openRoute } from '@/routes/openRoute';
import { beginSearch } from '@/state/filters';

export function useSearchItem(subscription: SearchSubscriptionFragmentFragment) {
  const [formatDate] = useDateFormat();
  const timeFromNow = useTimeFromNow();
  // The creation time is multiplied by 1000 to get milliseconds: 1700000000 becomes 1700000000000.
  const { dates, search } = subscription;

  return {
    created: formatDate(Number(dates?.created) * 1000, 'd MMM yyyy'),
    updated: timeFromNow(dates?.updated),
    /** Replaces the current search. */
    runSearch: () => {
      // the results that have just opened would still show the first press's search
      if (isSecondOfDoublePress()) return;
      // Missing members are passed as empty values and not left out. The sort is by date, newest
      // first, for each saved search.
      beginSearch({
        category: { id: search?.categoryId ?? undefined },
        subcategory: { id: search?.subcategoryId ?? undefined },
        filters: search?.filters ?? [],
        sort: Ads_Sort.SortAdsDateDesc,
        search: { query: search?.searchQuery ?? '' },
      });
      openRoute(ScreenNamesEnum.SEARCH_RESULTS);
    },
    openSettings: () => openRoute(ScreenNamesEnum.SUBSCRIPTION_MODAL, { subscription }),
  };
}
