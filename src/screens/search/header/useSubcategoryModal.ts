/*
 * Loads the categories with their counts for the current query and turns a pick into a change of
 * the shared search. Without a query the request is skipped, so there is nothing to list. A pick
 * goes into filtersLocalState, not into state of this hook, and so reaches whatever reads the
 * search there.
 */
import { api } from '@/graphql/api';
import type { CategoriesWithCountersQuery } from '@/graphql/generated';
import { change } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';

type Categories = NonNullable<
  NonNullable<CategoriesWithCountersQuery['categoriesWithCounters']>['categoriesWithCounters']
>;
export type CountedCategory = NonNullable<Categories[number]>;
type CountedSubcategory = NonNullable<NonNullable<CountedCategory['subcategoriesWithCounters']>[number]>;
export type SubcategoryPick = { category: CountedCategory; subcategory: CountedSubcategory };

/**
 * Turns a counted node into the shape that the search state keeps: { id: 5, title: 'Flats' }
 * becomes { id: 5, title: { translated: 'Flats' } }. The counters are left out.
 */
const nodeOf = ({ id, title }: { id: number; title: string | null }) => ({
  id,
  title: { translated: title },
});

export function useSubcategoryModal({ setVisibility }: { setVisibility: (isVisible: boolean) => void }) {
  const { query } = useShownSearch().search;
  const { data, loading, error, refetch } = api.categories.CategoriesWithCounters({
    variables: { input: { query } },
    context: { needs: 'categoriesWithCounters' },
    skip: !query,
  });

  // Sets both levels in one change, so the new subcategory is never stored under the previous
  // category. The query and the other fields are carried over.
  const onPressCategory = ({ category, subcategory }: SubcategoryPick) => {
    change(filtersLocalState, (current) => ({
      ...current,
      category: nodeOf(category),
      subcategory: nodeOf(subcategory),
      // a new object, or the map wouldn't reload its markers
      search: { ...current.search },
    }));
    setVisibility(false);
  };

  return {
    categories: data?.categoriesWithCounters?.categoriesWithCounters,
    loading,
    error,
    refetch,
    onPressCategory,
  };
}
