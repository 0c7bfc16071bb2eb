import { useReactiveVar } from '@apollo/client';
import { usePromotedStrip } from '@/adverts/promoted/usePromotedStrip';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { Booster_Placement } from '@/config/schemaTypes';
import { filtersLocalState } from '@/state/filters';

/** Promoted adverts of the subcategory. */
export function useFiltersRecommended(location?: string) {
  const { category, subcategory } = useReactiveVar(filtersLocalState);
  const strip = usePromotedStrip({
    limit: 12,
    placement: Booster_Placement.CategoryRecommendations,
    filter: { categoryId: category.id, subcategoryIds: subcategory.id ? [subcategory.id] : undefined },
  });

  return {
    ...strip,
    analyticsLocation: location as AnalyticsLocationsEnum | undefined,
  };
}
