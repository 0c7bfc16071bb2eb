import { useSearchedCategory } from '@/search/useSearchedCategory';
import { useShownSearch } from '@/state/shownSearch';

/** Whoever has just chosen it knows its name: a row that came later would push the filters away. */
export function useGetCategory() {
  useSearchedCategory();
  const { subcategory } = useShownSearch();
  return subcategory.title ? subcategory : undefined;
}
