import type { ComponentType } from 'react';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import type { AdvertSmallFragmentFragment } from '@/graphql/generated';

type PromotedItem = { ad: AdvertSmallFragmentFragment; clickToken?: string | null };

/** An advert itself, or a promoted or recommended one with the token that registers its clicks. */
export type CarouselItem = { __typename?: string } & (AdvertSmallFragmentFragment | PromotedItem);

type CarouselAdType = 'booster' | 'recommended' | 'simple';

/** The props that the carousel passes to each card. */
export type CarouselCardProps = {
  ad: AdvertSmallFragmentFragment;
  adType?: CarouselAdType;
  cardType: 'vertical';
  customNavType: 'navigate' | 'push';
  analyticsLocation?: AnalyticsLocationsEnum;
  index: number;
  clickToken: string | null;
};

export type CarouselCard = ComponentType<CarouselCardProps>;

const AD_TYPES: Record<string, CarouselAdType> = {
  Booster_Booster: 'booster',
  Recommendations_Recommendation: 'recommended',
  Advert: 'simple',
};

export const checkAdType = (typeName?: string): CarouselAdType | undefined => AD_TYPES[typeName ?? ''];

export const advertOf = (item: CarouselItem) =>
  'ad' in item && item.ad
    ? { ad: item.ad, clickToken: item.clickToken ?? null }
    : { ad: item as AdvertSmallFragmentFragment, clickToken: null };
