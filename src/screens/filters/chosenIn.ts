import { filtersLocalState } from '@/state/filters';

/** What an editor starts from: the filter's values in the search. */
export const chosenIn = (filterId: number) =>
  filtersLocalState().filters.find((entry) => entry.filterId === filterId)?.features ?? [];
