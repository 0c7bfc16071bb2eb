import { useEffect } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import type { CardType } from '@/adverts/cards/gateway/useAdListItem';
import type { PromotedAdvert } from '@/adverts/promoted/fetchChunk';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';

type PromotedAdvertsProps = {
  /** Undefined while they are loading. */
  adverts?: readonly PromotedAdvert[];
  /** The first one's position in the list. */
  position: number;
  /** Only between the results: loads the adverts of this key when they are first rendered. */
  requestPair?: (pairKey: string) => void;
  pairKey?: string;
  cardType: CardType;
  analyticsLocation: AnalyticsLocationsEnum;
};

/** Two promoted adverts, side by side in the grid. */
export function PromotedAdverts({
  adverts,
  position,
  pairKey,
  requestPair,
  cardType,
  analyticsLocation,
}: PromotedAdvertsProps) {
  useEffect(() => {
    if (pairKey) requestPair?.(pairKey);
  }, [pairKey, requestPair]);

  // a single advert takes the full width
  const shownType = adverts?.length === 1 ? 'horizontal' : cardType;

  return (
    <Places $cardType={shownType}>
      {(adverts?.slice(0, 2) ?? [undefined, undefined]).map((advert, place) => {
        const { ad, clickToken } = advert ?? {};
        const index = position + place;
        return (
          <Place
            key={place}
            $cardType={shownType}
            $isLoading={!adverts}
            testID={`${UniqTestIdEnum.SEARCH.SEARCH_BOOSTER}${index}`}
          >
            {!adverts && <SkeletonPreloader type="ad" count={1} orientation={cardType} />}
            {ad && (
              <AdListItem
                ad={ad}
                adType="booster"
                clickToken={clickToken}
                cardType={shownType}
                index={index}
                analyticsLocation={analyticsLocation}
              />
            )}
          </Place>
        );
      })}
    </Places>
  );
}

const Places = styled.View<{ $cardType: CardType }>`
  flex-direction: ${({ $cardType }) => ($cardType === 'vertical' ? 'row' : 'column')};
  gap: 8px;
`;

const GRID_CARD_HEIGHT = 272;

// while loading, as high as its card
const Place = styled.View<{ $cardType: CardType; $isLoading: boolean }>`
  ${({ $cardType }) => $cardType === 'vertical' && 'flex: 1;'}
  ${({ $isLoading, $cardType, theme }) =>
    $isLoading &&
    `height: ${$cardType === 'vertical' ? GRID_CARD_HEIGHT : theme.cardHeight}px; overflow: hidden;`}
`;
