/*
 * Loads the category tree for the home screen and gives it the first few categories, with two ways
 * onward: the list of all categories, or a search for one of them. A press on a category writes to
 * the search state, then opens the route, then records the click. A retry uses the repeat that the
 * home blocks share, so it also covers other blocks that failed.
 */
import { useApolloClient } from '@apollo/client';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { CategoryTreeQuery } from '@/graphql/generated';
import { openRoute } from '@/routes/openRoute';
import { beginSearch } from '@/state/filters';
import { repeatFailedRequests } from '../refresh';
import { categoriesRequest } from '../requests';

export type HomeCategory = NonNullable<NonNullable<CategoryTreeQuery['categoryTree']>['categories']>[number];

const SHOWN_CATEGORIES = 5;

export function useHomeCategories() {
  const client = useApolloClient();
  const { data, loading, error } = api.categories.CategoryTree(categoriesRequest);

  /** Keeps the rest of the search, which the next screen replaces. */
  const handleNavigateToCategory = (category: HomeCategory) => {
    // The category is in the search state before the route opens, as the route call passes nothing
    // but the screen name.
    beginSearch({ category });
    openRoute(ScreenNamesEnum.FILTERS_SELECT_SUBCATEGORY);
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.CATEGORY_CLICK,
      {
        location: AnalyticsLocationsEnum.MAIN_MENU_MOBILE,
        category: Number(category.id),
        subcategory: null,
      },
      true,
    );
  };

  return {
    categories: data?.categoryTree?.categories?.slice(0, SHOWN_CATEGORIES) ?? [],
    loading,
    error,
    // Takes the client, not this query, so any failed home request is repeated along with the
    // tree.
    retry: () => repeatFailedRequests(client),
    handleNavigateToAllCategories: () => openRoute(ScreenNamesEnum.ALL_CATEGORIES),
    handleNavigateToCategory,
  };
}
