/*
 * Draws a header above a horizontal list of advert cards and reports the positions that come into
 * view. The list calls handleVisibleItems from useCarousel, which drops the positions already
 * reported and passes the others on to sendImpressionAction.
 */
import { View } from 'react-native';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { NoPageSwipe } from '@/components/tabs/NoPageSwipe';
import { CarouselAdsList } from './CarouselAdsList';
import { CarouselHeader, type CarouselPrice } from './CarouselHeader';
import type { CarouselCard, CarouselItem } from './carouselItem';
import { useCarousel } from './useCarousel';

type AdsCarouselProps = {
  ads?: CarouselItem[];
  title?: string;
  bigTitle?: boolean;
  showMoreAdsAction?: () => void;
  price?: CarouselPrice;
  loading?: boolean;
  customNavType?: 'navigate' | 'push';
  analyticsLocation?: AnalyticsLocationsEnum;
  sendImpressionAction?: (position: number) => void;
  /** Draws one advert. */
  AdCard: CarouselCard;
};

export function AdsCarousel({ sendImpressionAction, ...props }: AdsCarouselProps) {
  const { handleVisibleItems } = useCarousel(sendImpressionAction, props.loading);
  // Whatever isn't taken out here goes to CarouselHeader, so a new prop for the list must be named
  // in this line as well as passed below.
  const { ads, loading, customNavType, analyticsLocation, AdCard, ...header } = props;

  return (
    <View testID="carousel">
      <CarouselHeader {...header} />
      <NoPageSwipe>
        <CarouselAdsList
          ads={ads}
          loading={loading}
          customNavType={customNavType}
          analyticsLocation={analyticsLocation}
          AdCard={AdCard}
          handleVisibleItems={handleVisibleItems}
        />
      </NoPageSwipe>
    </View>
  );
}
