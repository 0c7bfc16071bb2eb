/*
 * Draws adverts as a horizontal strip of cards or, when loading is set and ads is defined, two
 * skeletons. advertOf and checkAdType turn each item into props for AdCard, so a card needn't know
 * whether its advert came alone or wrapped with a click token. When a card comes into full view,
 * its index goes to handleVisibleItems.
 */
import { useRef } from 'react';
import { Dimensions, FlatList, type ViewToken } from 'react-native';
import styled from 'styled-components/native';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';
import { carouselCardWidth } from './carouselCardWidth';
import { advertOf, type CarouselCard, type CarouselItem, checkAdType } from './carouselItem';

/**
 * Computed once, when the module loads, so a later rotation or resize doesn't change it. A screen
 * 400 wide gives (400 - 80) / 2 = 160.
 */
const CARD_WIDTH = carouselCardWidth(Dimensions.get('screen').width);

/** The side margins of every page with a carousel. */
const PAGE_SIDE = 16;
/**
 * The last card has this margin too, so the list's right padding is only 16 - 8 = 8 and both sides
 * end up with 16.
 */
const CARD_GAP = 8;

/**
 * Kept outside the component because FlatList doesn't support another viewabilityConfig after its
 * first render.
 */
const WHOLLY_VISIBLE = { itemVisiblePercentThreshold: 100 };

type CarouselAdsListProps = {
  ads?: CarouselItem[];
  loading?: boolean;
  handleVisibleItems: (position: number) => void;
  customNavType?: 'navigate' | 'push';
  analyticsLocation?: AnalyticsLocationsEnum;
  AdCard: CarouselCard;
};

export function CarouselAdsList({
  ads,
  loading = false,
  handleVisibleItems,
  customNavType = 'navigate',
  analyticsLocation,
  AdCard,
}: CarouselAdsListProps) {
  // FlatList keeps its first callback, which may have been created before the adverts were loaded
  const latestHandler = useRef(handleVisibleItems);
  latestHandler.current = handleVisibleItems;

  const onViewableItemsChanged = useRef(({ changed }: { changed: ViewToken[] }) => {
    for (const { isViewable, index } of changed) {
      // The changed items include those that have just left view, and their index may be null.
      // Position 0 must pass, hence the comparison with null.
      if (isViewable && index != null) latestHandler.current(index);
    }
  }).current;

  return (
    <Strip>
      {loading && ads ? (
        <SkeletonPreloader type="ad" orientation="vertical" count={2} />
      ) : (
        <FlatList
          horizontal
          testID="carousel-flat-list"
          data={ads}
          showsHorizontalScrollIndicator={false}
          // the list is as wide as the screen
          style={{ marginHorizontal: -PAGE_SIDE }}
          contentContainerStyle={{ paddingLeft: PAGE_SIDE, paddingRight: PAGE_SIDE - CARD_GAP }}
          viewabilityConfig={WHOLLY_VISIBLE}
          onViewableItemsChanged={onViewableItemsChanged}
          keyExtractor={(_, position) => String(position)}
          renderItem={({ item, index }) => (
            <CardBox testID={`${UniqTestIdEnum.CAROUSEL.CAROUSEL_ITEM}${index}`}>
              <AdCard
                {...advertOf(item)}
                adType={checkAdType(item.__typename)}
                cardType="vertical"
                customNavType={customNavType}
                analyticsLocation={analyticsLocation}
                index={index}
              />
            </CardBox>
          )}
        />
      )}
    </Strip>
  );
}

const Strip = styled.View`
  margin-top: 12px;
`;

const CardBox = styled.View`
  width: ${CARD_WIDTH}px;
  max-width: 320px;
  height: 296px;
  margin-right: ${CARD_GAP}px;
`;
