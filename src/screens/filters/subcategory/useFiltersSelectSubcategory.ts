/*
 * Loads the category tree below the searched category and turns a pick into a new search. A pick
 * first brings up the filters screen, then writes the category, the resolved pick and an empty
 * query to the filters state, and last records the click for analytics.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import type { CategoryChoice } from '@/components/rows/CategoriesSelector';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { resolveRedirect } from '@/search/resolveRedirect';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { showSameSearch, useShownSearch } from '@/state/shownSearch';

export function useFiltersSelectSubcategory() {
  const navigation = useNavigation();
  const route = useRoute();
  const search = useShownSearch();
  // a link may search a whole category, which is then stored as the subcategory
  const category = search.category.id ? search.category : search.subcategory;
  const { id } = category;
  const { data, loading, error, refetch } = api.categories.GetCategoriesTree({
    variables: { input: { id } },
    fetchPolicy: 'no-cache',
    skip: !id,
  });

  const handleNavigate = (node: CategoryChoice) => {
    // ignores the second press of a double press
    if (!navigation.isFocused()) return;
    // This is the route right below the focused one. If it shows the filters of the same search,
    // popTo returns to it; otherwise a new filters screen is pushed, so that the filters of
    // another search stay untouched in the stack.
    const below = navigation.getState()?.routes.at(-2);
    const isFromFilters = below?.name === ScreenNamesEnum.FILTERS && showSameSearch(below.key, route.key);
    const open = isFromFilters ? StackActions.popTo : StackActions.push;
    navigation.dispatch(open(ScreenNamesEnum.FILTERS, { location: AnalyticsLocationsEnum.SUBCATEGORY }));
    patch(filtersLocalState, { category, ...resolveRedirect(node), search: { query: '' } });
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.CATEGORY_CLICK,
      {
        location: AnalyticsLocationsEnum.CATEGORY_PAGE,
        category: Number(id),
        subcategory: Number(node.id),
      },
      true,
    );
  };

  const groups = data?.categoryTree?.categories;
  // An answer without a tree counts as a failure even if the query gave no error. Without an id
  // the query is skipped, which leaves an empty list and no failure.
  const hasFailed = !!id && !groups;

  return {
    groups: groups ?? [],
    loading,
    error: error ?? (hasFailed ? { message: '' } : undefined),
    refetch,
    handleNavigate,
  };
}
