/*
 * Keeps a draft of one filter's chosen options while the user moves through its pages, and writes
 * it to the search only on apply. The draft starts from the values already applied, and each press
 * replaces it with the result of afterPress. Going back from the first page leaves the screen
 * without applying the draft. The top level of options is loaded here, anew for each search text.
 */
import { useCallback, useState } from 'react';
import type { Filter } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { lightImpact } from '@/platform/haptics';
import { applyFilter } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { appliedValues } from '../appliedValues';
import { afterPress, type OptionPress } from './optionPresses';

export function useFiltersTabs(filter: Filter) {
  const leaveScreen = useLeaveScreen();
  const { subcategory } = useShownSearch();
  // The initializer runs only on the first render, so later changes to the applied filter don't
  // reach the draft.
  const [filters, setFilters] = useState(() => appliedValues(filter.id));
  const [searchLevelQuery, setSearchLevelQuery] = useState('');

  const { data, previousData, loading, error, refetch } = api.filters.GetFeature({
    variables: {
      input: { id: filter.features?.[0]?.id ?? 0, categoryId: subcategory.id, query: searchLevelQuery },
    },
    fetchPolicy: 'no-cache',
    context: { needs: 'feature' },
    notifyOnNetworkStatusChange: true,
  });
  // The last feature stays while another search text loads, so afterPress still has one to work
  // with. The options of the level come from data alone.
  const feature = (data ?? previousData)?.feature;

  const handleSelect = useCallback(
    (press: OptionPress) => {
      lightImpact();
      // The updater form makes two quick presses build on each other instead of both starting from
      // the same list.
      setFilters((current) => afterPress({ filter, filters: current, feature }, press));
    },
    [filter, feature],
  );

  const handleBack = (page: number, goToPreviousPage: () => void) =>
    page === 0 ? leaveScreen() : goToPreviousPage();

  const handleApplyFilters = () =>
    leaveScreen(() => {
      // a level without options would count as an applied filter
      const features = filters.filter(({ optionIds }) => optionIds?.length !== 0);
      applyFilter({ filterId: filter.id, features });
    });

  return {
    filter,
    /** The chosen options, not yet applied. */
    filters,
    feature,
    level: {
      options: data?.feature?.options ?? [],
      loading,
      error,
      refetch,
      searchLevelQuery,
      setSearchLevelQuery,
    },
    handleSelect,
    handleBack,
    handleApplyFilters,
  };
}
