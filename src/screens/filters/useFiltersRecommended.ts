/*
 * Asks for up to 12 promoted adverts that fit the shown search and returns the carousel's own
 * result together with the caller's analytics location.
 */
import { usePromotedCarousel } from '@/adverts/promoted/usePromotedCarousel';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { Booster_Placement } from '@/config/schemaTypes';
import { useShownSearch } from '@/state/shownSearch';

/** Promoted adverts of the subcategory. */
export function useFiltersRecommended(location?: string) {
  const { category, subcategory } = useShownSearch();
  // Without a subcategory the list of ids is left undefined, so it never holds an empty id.
  const carousel = usePromotedCarousel({
    limit: 12,
    placement: Booster_Placement.CategoryRecommendations,
    filter: { categoryId: category.id, subcategoryIds: subcategory.id ? [subcategory.id] : undefined },
  });

  return {
    ...carousel,
    analyticsLocation: location as AnalyticsLocationsEnum | undefined,
  };
}
