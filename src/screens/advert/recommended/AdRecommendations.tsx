/*
 * Requests promoted adverts by the category, subcategory and features of the open advert, turns
 * the chunks into one list and shows it in a carousel. The carousel reports impressions by
 * position, which is translated back into the advert's token before it is registered.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AdsCarousel } from '@/adverts/carousel/AdsCarousel';
import { promotedAds } from '@/adverts/promoted/promotedAds';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { RECOMMENDATIONS_SOURCE } from '@/config/device';
import { Booster_Placement, Booster_PromotedEntityType } from '@/config/schemaTypes';
import { numberFormat } from '@/i18n/i18n';
import type { DisplayGroup } from '../characteristics/displayGroups';
import type { AdvertPageData } from '../data/useAdViewData';
import { useBoostersFeatures } from './useBoostersFeatures';

type Props = {
  advert: Pick<AdvertPageData, 'id' | 'categoryId' | 'subcategoryId' | 'price' | 'currency'>;
  groupFeatures: DisplayGroup[];
};

/** Promoted adverts that resemble this one, one in each chunk. */
export function AdRecommendations({ advert, groupFeatures }: Props) {
  const { t } = useTranslation();
  const { id, categoryId, subcategoryId, price, currency } = advert;
  const { boosterFilterFeatures } = useBoostersFeatures(groupFeatures);
  // The open advert is excluded, since it could match a filter made from its own data. Without a
  // category, or with 0, no request is made.
  const { chunks, chunksLoading, handleTokenRegisterImpression } = useBoosters({
    variables: {
      placement: Booster_Placement.AdFooter,
      chunkSize: 1,
      limit: 9,
      source: RECOMMENDATIONS_SOURCE,
      filter: {
        categoryId,
        subcategoryIds: [Number(subcategoryId)],
        excludeIds: [{ id, type: Booster_PromotedEntityType.Ad_Tavlo }],
        features: boosterFilterFeatures,
      },
    },
    skip: !categoryId,
  });
  // The list stays the same array until `chunks` changes, so other renders don't hand the carousel
  // a new one. The hook has to stay above the early return, because hooks must run in the same
  // order on each render.
  const ads = useMemo(() => promotedAds(chunks), [chunks]);
  if (!ads.length) return null;

  // `position` is an index into `ads`, so the carousel must get this very list in this order, or
  // another advert's token would be registered. A position outside the list, or an advert without
  // a token, registers nothing.
  const registerImpression = (position: number) => {
    const token = ads[position]?.impressionToken;
    if (token) handleTokenRegisterImpression(token);
  };

  // A price of 0 is left out rather than shown as a number.
  return (
    <AdsCarousel
      bigTitle
      title={t('recommended')}
      ads={ads}
      loading={chunksLoading}
      price={price > 0 ? { value: numberFormat(price), unit: currency } : undefined}
      sendImpressionAction={registerImpression}
      customNavType="push"
      analyticsLocation={AnalyticsLocationsEnum.RECOMMENDED_AD}
      AdCard={AdListItem}
    />
  );
}
