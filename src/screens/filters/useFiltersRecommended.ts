import { useReactiveVar } from '@apollo/client';
import { useMemo } from 'react';
import { promotedAds } from '@/adverts/promoted/promotedAds';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { Booster_Placement } from '@/config/schemaTypes';
import { filtersLocalState } from '@/state/filters';

/** Promoted adverts of the subcategory, each in a chunk of its own. */
export function useFiltersRecommended(location?: string) {
  const { category, subcategory } = useReactiveVar(filtersLocalState);
  const { chunks, chunksLoading, handleTokenRegisterImpression } = useBoosters({
    variables: {
      chunkSize: 1,
      limit: 12,
      placement: Booster_Placement.CategoryRecommendations,
      filter: { categoryId: category.id, subcategoryIds: subcategory.id ? [subcategory.id] : undefined },
    },
  });
  const ads = useMemo(() => promotedAds(chunks), [chunks]);

  const handleRegisterImpression = (position: number) => {
    const token = ads[position]?.impressionToken;
    if (token) handleTokenRegisterImpression(token);
  };

  return {
    subcategoryId: subcategory.id,
    ads,
    loading: chunksLoading,
    analyticsLocation: location as AnalyticsLocationsEnum | undefined,
    handleRegisterImpression,
  };
}
