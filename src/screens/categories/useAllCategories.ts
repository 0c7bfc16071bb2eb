/*
 * Loads the category tree and turns a press on a category into a new search. A press hands the
 * category to the filters, opens the subcategory screen and then records the click, in that order.
 */
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import type { CategoryChoice } from '@/components/rows/CategoriesSelector';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { openRoute } from '@/routes/openRoute';
import { beginSearch } from '@/state/filters';

export function useAllCategories(analyticLocation: string = AnalyticsLocationsEnum.CATEGORY_PAGE) {
  const { data, error, loading, refetch } = api.categories.GetCategoriesTree({
    variables: { input: {} },
    fetchPolicy: 'no-cache',
  });

  /** Starts a search in the category. Other filters stay until the next screen changes them. */
  const handleNavigate = (node?: CategoryChoice) => {
    // The onboarding passes the first category of the list, which is missing if the list is empty.
    if (!node) return;
    // The filters get a shallow copy, so that replacing a field there can't change the loaded
    // tree.
    beginSearch({ category: { ...node } });
    openRoute(ScreenNamesEnum.FILTERS_SELECT_SUBCATEGORY);
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.CATEGORY_CLICK,
      {
        location: analyticLocation,
        category: Number(node.id),
        subcategory: null,
      },
      true,
    );
  };

  // `categories` is undefined while loading and after a failure, so callers have to check it.
  return { categories: data?.categoryTree?.categories, handleNavigate, error, refetch, loading };
}
