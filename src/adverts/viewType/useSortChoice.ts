/*
 * Gives the order of the shown search and a function that changes it. The order is read from
 * `useShownSearch`, but written to `filtersLocalState`, after an analytics event that is sent even
 * if the order stays the same.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import type { Ads_Sort } from '@/config/schemaTypes';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';

/** The category of the search, if the caller knows it. */
export type SearchedCategory = {
  categoryId?: number | string | null;
  subcategoryId?: number | string | null;
};

/** The order of the results that the screen shows. */
export function useSortChoice({ categoryId, subcategoryId }: SearchedCategory) {
  const { sort, search } = useShownSearch();

  const chooseSort = (chosen: Ads_Sort) => {
    // Ids are reported as numbers: '270' becomes 270, while a missing id gives NaN and then null.
    addAnalyticsEvent(AnalyticsEventsEnum.SEARCH_FILTERS, {
      location: search.query
        ? AnalyticsLocationsEnum.SEARCH_RESULTS
        : AnalyticsLocationsEnum.SUBCATEGORY_LIST,
      type: chosen,
      category: Number(categoryId) || null,
      subcategory: Number(subcategoryId) || null,
    });
    patch(filtersLocalState, { sort: chosen });
  };

  return { sort, chooseSort };
}
