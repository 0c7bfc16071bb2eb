import type { Ads_FiltersValue } from '@/config/schemaTypes';

/** Each chosen option counts, and each feature that is chosen without any. */
export const countApplied = (filters: Ads_FiltersValue[]) =>
  filters
    .flatMap(({ features }) => features)
    .reduce((sum, { optionIds }) => sum + (optionIds?.length || 1), 0);
