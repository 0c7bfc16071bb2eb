/*
 * Shows what `useProfileOtherAds` provides in the shared carousel. The hook supplies the adverts,
 * the loading state and the handlers for impressions and for opening the whole list; this
 * component adds the title, the card and the analytics location.
 */
import { useTranslation } from 'react-i18next';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AdsCarousel } from '@/adverts/carousel/AdsCarousel';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { type OtherAdsOptions, useProfileOtherAds } from './useProfileOtherAds';

/** Other adverts of a seller with a business plan. */
export function AdProfileOtherAds(options: OtherAdsOptions) {
  const { t } = useTranslation();
  const { renderAds, chunksLoading, handleNavigateToAds, registerImpression } = useProfileOtherAds(options);
  // Without this, the title would stand above an empty carousel, both before the first adverts
  // come and when there are none.
  if (!renderAds.length) return null;

  return (
    <AdsCarousel
      bigTitle
      title={t('sellers_other')}
      ads={renderAds}
      loading={chunksLoading}
      showMoreAdsAction={handleNavigateToAds}
      sendImpressionAction={registerImpression}
      customNavType="push"
      analyticsLocation={AnalyticsLocationsEnum.RELEVANTS_AD}
      AdCard={AdListItem}
    />
  );
}
