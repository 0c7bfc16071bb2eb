/*
 * Draws one row of new adverts: a card, or a skeleton of the same height while a promoted advert
 * is awaited. A placeholder that is no longer awaited draws nothing, so it leaves no gap in the
 * list.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { SkeletonPreloader } from '@/components/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';
import { isPlaceholder, isPromoted, type NewAdvert } from './rows';

type NewAdvertRowProps = { ad: NewAdvert; index: number; isPromotedAwaited: boolean };

/**
 * `memo` compares the props shallowly, so a row skips drawing only while `ad` remains the same
 * object.
 */
export const NewAdvertRow = memo(function NewAdvertRow({ ad, index, isPromotedAwaited }: NewAdvertRowProps) {
  // Both states share this id, so the row can be found before and after it is filled.
  const testID = `${UniqTestIdEnum.HOME.INFINIT_ADS}${index}`;

  if (isPlaceholder(ad)) {
    return isPromotedAwaited ? (
      <Waiting testID={testID}>
        <SkeletonPreloader type="ad" count={1} />
      </Waiting>
    ) : null;
  }

  return (
    <Place testID={testID}>
      <AdListItem
        ad={ad}
        cardType="horizontal"
        adType={isPromoted(ad) ? 'booster' : 'simple'}
        analyticsLocation={AnalyticsLocationsEnum.INFINITE_HOME}
        index={index}
      />
    </Place>
  );
});

const Place = styled.View`
  padding: 0 16px 8px;
`;

// as high as a card, whose frame lies inside its height
const Waiting = styled(Place)`
  height: ${({ theme }) => theme.cardHeight + 8}px;
  overflow: hidden;
`;
