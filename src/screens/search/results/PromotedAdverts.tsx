import { useEffect } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import type { CardType } from '@/adverts/cards/gateway/useAdListItem';
import type { PromotedAdvert } from '@/adverts/promoted/fetchChunk';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';

type PromotedAdvertsProps = {
  /** Nothing while they are on their way. */
  adverts?: readonly PromotedAdvert[];
  /** Of the first one in the list. */
  position: number;
  /** Given to `onPlaced`, which asks for the adverts. */
  name?: string;
  onPlaced?: (name: string) => void;
  cardType: CardType;
  analyticsLocation: AnalyticsLocationsEnum;
};

/** Two promoted adverts, side by side in the grid. */
export function PromotedAdverts({
  adverts,
  position,
  name,
  onPlaced,
  cardType,
  analyticsLocation,
}: PromotedAdvertsProps) {
  useEffect(() => {
    if (name) onPlaced?.(name);
  }, [name, onPlaced]);

  // one alone takes the whole line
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
            $isWaiting={!adverts}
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

// as high as its card will be
const Place = styled.View<{ $cardType: CardType; $isWaiting: boolean }>`
  ${({ $cardType }) => $cardType === 'vertical' && 'flex: 1;'}
  ${({ $isWaiting, $cardType, theme }) =>
    $isWaiting &&
    `height: ${$cardType === 'vertical' ? GRID_CARD_HEIGHT : theme.cardHeight}px; overflow: hidden;`}
`;
