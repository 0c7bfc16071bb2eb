import { filtersLocalState } from '@/state/filters';

/** The filter's values in the current search, from which its editor starts. */
export const appliedValues = (filterId: number) =>
  filtersLocalState().filters.find((entry) => entry.filterId === filterId)?.features ?? [];
