import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type RefObject, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';
import { animationEasyInOut } from '@/components/animations';
import { minFiltersForExpand } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { GetFiltersQuery } from '@/graphql/generated';
import { useBackButton } from '@/hooks/useBackButton';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { countApplied } from '@/search/countApplied';
import { getBreadcrumb } from '@/search/getBreadcrumb';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { showSameSearch, useShownSearch } from '@/state/shownSearch';

/** The last answer. Users go back and forth between filters and results: a reopened screen shows it until it has loaded. */
let lastShown: { category: GetFiltersQuery['category']; language: string } | undefined;

export function useFilters() {
  const { t, i18n } = useTranslation();
  const navigation = useNavigation();
  const route = useRoute();
  const goBack = useBackButton();
  const search = useShownSearch();
  const [expanded, setExpanded] = useState(false);

  const { id } = search.subcategory;
  const { data, previousData, loading, error, refetch } = api.filters.GetFilters({
    variables: { input: { id, values: search.filters } },
    // with all models of all brands, writing to the cache and reading after each choice would take seconds
    fetchPolicy: 'no-cache',
    context: { needs: 'category' },
    skip: !id,
  });
  // the previous answer stays while a new one loads, but never the filters of another subcategory
  const lastAnswer = lastShown?.language === i18n.language ? lastShown : undefined;
  const category = [data, previousData, lastAnswer]
    .map((answer) => answer?.category)
    .find((one) => one && one.id === id);
  const remember = useEffectEvent((answer: GetFiltersQuery) => {
    lastShown = { category: answer.category, language: i18n.language };
  });
  useEffect(() => {
    if (data) remember(data);
  }, [data]);
  const totalFilters = category?.filters ?? [];

  const setFilterExpanded = (page: RefObject<ScrollView | null>) => {
    animationEasyInOut();
    if (expanded) page.current?.scrollTo({ y: 0, animated: true });
    setExpanded(!expanded);
  };

  /** Going back and forth between filters and results stacks copies of this screen: closes all of them at once. */
  const navigationBackAction = () => {
    const routes = navigation.getState()?.routes ?? [];
    const isCopy = ({ name, key }: { name: string; key: string }) =>
      name === ScreenNamesEnum.FILTERS && showSameSearch(key, route.key);
    const copies = routes.length - 1 - routes.findLastIndex((one) => !isCopy(one));
    if (copies > 1) navigation.dispatch(StackActions.pop(copies));
    else goBack();
  };

  return {
    breadcrumbs: getBreadcrumb(search, t),
    totalFilters,
    filters: expanded ? totalFilters : totalFilters.slice(0, minFiltersForExpand),
    loading,
    error,
    refetch,
    expanded,
    setFilterExpanded,
    totalAppliedFiltersCount: countApplied(search.filters),
    handleClearFilters: () => patch(filtersLocalState, { filters: [] }),
    navigationBackAction,
  };
}
