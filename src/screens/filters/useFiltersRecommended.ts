import { useReactiveVar } from '@apollo/client';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { Booster_Placement } from '@/config/schemaTypes';
import { filtersLocalState } from '@/state/filters';

export function useFiltersRecommended(location?: string) {
  const { category, subcategory } = useReactiveVar(filtersLocalState);
  const { chunks, chunksLoading, handleTokenRegisterImpression } = useBoosters({
    variables: {
      // a chunk is seen as a whole, and here each card comes into sight by itself
      chunkSize: 1,
      limit: 12,
      placement: Booster_Placement.CategoryRecommendations,
      filter: { categoryId: category.id, subcategoryIds: subcategory.id ? [subcategory.id] : undefined },
    },
  });

  const ads = chunks.flatMap(
    ({ ads: promoted, token }) =>
      promoted?.flatMap((item) => (item.ad ? { ...item, ad: item.ad, token } : [])) ?? [],
  );

  const handleRegisterImpression = (index: number) => {
    const token = ads[index]?.token;
    if (token) handleTokenRegisterImpression(token);
  };

  return {
    ads,
    loading: chunksLoading,
    analyticsLocation: location as AnalyticsLocationsEnum | undefined,
    handleRegisterImpression,
  };
}
