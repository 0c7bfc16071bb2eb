import type { Ads_FiltersValue } from '@/config/schemaTypes';

/** Counts the chosen options. A feature without options, such as a price range, counts as one. */
export const countApplied = (filters: Ads_FiltersValue[]) =>
  filters
    .flatMap(({ features }) => features)
    .reduce((sum, { optionIds }) => sum + (optionIds?.length || 1), 0);
