import { useSearchedCategory } from '@/search/useSearchedCategory';
import { useShownSearch } from '@/state/shownSearch';

/** The searched subcategory. The title from the search is shown at once: a row that appears later would move the filters. */
export function useGetCategory() {
  useSearchedCategory();
  const { subcategory } = useShownSearch();
  return subcategory.title ? subcategory : undefined;
}
