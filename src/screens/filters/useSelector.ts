import { type Filter, FilterType } from '@/config/schemaTypes';
import { useShownSearch } from '@/state/shownSearch';
import { featureTitles, optionTitles } from './chosenTitles';

/** The titles of the options chosen in a filter, as one text. */
export function useSelector(item: Filter) {
  const { filters } = useShownSearch();
  const chosen = filters.find(({ filterId }) => filterId === item.id)?.features ?? [];
  const titlesOf = item.type === FilterType.FilterTypeOptions ? optionTitles : featureTitles;

  return titlesOf(item, chosen).join(', ');
}
