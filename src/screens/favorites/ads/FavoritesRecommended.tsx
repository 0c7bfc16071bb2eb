/*
 * Shows a carousel of up to six promoted adverts and passes their impressions back to the hook
 * that loaded them. It takes no props, so memo keeps it from rendering again just because the list
 * around it does.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AdsCarousel } from '@/adverts/carousel/AdsCarousel';
import { usePromotedCarousel } from '@/adverts/promoted/usePromotedCarousel';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Booster_Placement } from '@/config/schemaTypes';

/**
 * Kept outside the component, so the hook receives the same object on each render.
 */
const wanted = { placement: Booster_Placement.CabinetFavoritesHeader, limit: 6 };

/** Promoted adverts above the favourites. */
export const FavoritesRecommended = memo(function FavoritesRecommended() {
  const { t } = useTranslation();
  const { ads, loading, hasFailed, handleRegisterImpression } = usePromotedCarousel(wanted);
  // A failure hides the whole block, but a new attempt after one shows the carousel again as
  // loading.
  if (hasFailed && !loading) return null;

  return (
    <Block>
      <AdsCarousel
        AdCard={AdListItem}
        ads={ads}
        title={t('similar')}
        loading={loading}
        analyticsLocation={AnalyticsLocationsEnum.RECOMMENDED_FAVORITES}
        sendImpressionAction={handleRegisterImpression}
      />
    </Block>
  );
});

const Block = styled.View`
  padding: 0 16px 16px;
`;
