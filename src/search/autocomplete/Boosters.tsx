/*
 * Shows promoted adverts among the suggestions as horizontal cards. They come from useBoosters in
 * chunks, of which only the first is shown, and a press hands the advert to the callback. The
 * component is memoised, so the caller should keep the chunks and the callback the same between
 * renders, or each keystroke draws the cards again.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import type { CardAdvert } from '@/adverts/cards/gateway/cardAdvert';
import type { useBoosters } from '@/adverts/promoted/useBoosters';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { UniqTestIdEnum } from '@/components/testIds';

type BoosterChunks = ReturnType<typeof useBoosters>['chunks'];

type BoostersProps = {
  boostersChunks: BoosterChunks;
  sendAnalyticEventForBooster: (advert: CardAdvert) => void;
};

export const Boosters = memo(function Boosters({
  boostersChunks,
  sendAnalyticEventForBooster,
}: BoostersProps) {
  // A missing chunk leaves an empty block. An entry without an advert draws nothing but keeps its
  // place in the numbering: if the second of three is missing, the cards have the positions 0 and
  // 2, in the identifiers as in the analytics.
  return (
    <Block>
      {boostersChunks[0]?.ads?.map(
        ({ ad, clickToken }, position) =>
          ad && (
            <Place key={ad.id} testID={`${UniqTestIdEnum.AUTOCOMPLETE.SUGGESTION_BOOSTER}${position}`}>
              <AdListItem
                ad={ad}
                adType="booster"
                clickToken={clickToken}
                cardType="horizontal"
                analyticsLocation={AnalyticsLocationsEnum.BOOSTER_SEARCH_RECOMMEND}
                index={position}
                handlePressOnAd={() => sendAnalyticEventForBooster(ad)}
              />
            </Place>
          ),
      )}
    </Block>
  );
});

const Block = styled.View`
  margin-top: 16px;
`;

const Place = styled.View`
  margin-bottom: 8px;
`;
