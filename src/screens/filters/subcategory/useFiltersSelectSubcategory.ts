import { useReactiveVar } from '@apollo/client';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import type { CategoryChoice } from '@/components/rows/CategoriesSelector';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { targetOf } from './targetOf';

export function useFiltersSelectSubcategory() {
  const navigation = useNavigation();
  const search = useReactiveVar(filtersLocalState);
  // a link may search a whole category, which then stands in the place of a subcategory
  const category = search.category.id ? search.category : search.subcategory;
  const { id } = category;
  const { data, loading, error, refetch } = api.categories.GetCategoriesTree({
    variables: { input: { id } },
    fetchPolicy: 'no-cache',
    skip: !id,
  });

  const handleNavigate = (node: CategoryChoice) => {
    // back to the filters that led here, or on to new ones
    navigation.dispatch(
      CommonActions.navigate(
        ScreenNamesEnum.FILTERS,
        { location: AnalyticsLocationsEnum.SUBCATEGORY },
        { pop: true },
      ),
    );
    patch(filtersLocalState, { category, ...targetOf(node), search: { query: '' } });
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
  const hasFailed = !!id && !groups;

  return {
    groups: groups ?? [],
    loading,
    error: error ?? (hasFailed ? { message: '' } : undefined),
    refetch,
    handleNavigate,
  };
}
