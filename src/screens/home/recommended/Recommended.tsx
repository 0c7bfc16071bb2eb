/*
 * Draws the recommended block of the home screen from the result of useBoostAndRecAds, which comes
 * in as props. It chooses between an error, skeletons, an empty page and cards. The first drawing
 * is limited to what fits on the screen; once loading ends, the block marks the first screen as
 * shown, and the remaining cards can follow.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { PageArea } from '@/components/screen/PageArea';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { UniqTestIdEnum } from '@/components/testIds';
import { useIsFirstScreenShown } from '@/hooks/useIsFirstScreenShown';
import { markFirstScreenShown } from '@/platform/firstScreen';
import { BlockTitle } from '../BlockTitle';
import { hasTypename } from '../hasTypename';
import type { useBoostAndRecAds } from './useBoostAndRecAds';

const CARD_SPACE = 124;
const SPACE_ABOVE = 350;

/** How many cards to render: at first those on the screen, and all of them after the first drawing. */
function useRenderedCards(all: number) {
  const isFirstScreenShown = useIsFirstScreenShown();
  const { height } = useWindowDimensions();
  // With a height of 844, (844 - 350) / 124 is 3.98, so four cards are drawn at first, or fewer if
  // there are fewer.
  return isFirstScreenShown ? all : Math.min(all, Math.ceil((height - SPACE_ABOVE) / CARD_SPACE));
}

export type RecommendedProps = ReturnType<typeof useBoostAndRecAds>;

export function Recommended({ ads, loading, error, refetch, isRepeating }: RecommendedProps) {
  const skeletons = useRenderedCards(12);

  useEffect(() => {
    // Also runs after an error or an empty answer, since the rest of the screen waits for this
    // mark too.
    if (!loading) markFirstScreenShown();
  }, [loading]);

  const content = () => {
    // Comes before the loading check, so while the error is set a retry shows on the error page
    // instead of skeletons. With rows at hand the error is not shown here.
    if (!ads.length && error) {
      return (
        <PageArea>
          <ErrorPage error={error} refetch={refetch} loading={isRepeating} />
        </PageArea>
      );
    }
    if (loading) return <SkeletonPreloader type="ad" count={skeletons} />;
    if (!ads.length) {
      return (
        <PageArea>
          <EmptyPage text="empty_list" />
        </PageArea>
      );
    }

    // A component of its own, because its hook may not be called in only some branches of
    // `content`.
    return <Entries ads={ads} />;
  };

  return (
    <Block>
      <TitleRow>
        <BlockTitle text="recomendations" />
      </TitleRow>
      {content()}
    </Block>
  );
}

function Entries({ ads }: Pick<RecommendedProps, 'ads'>) {
  const cards = useRenderedCards(ads.length);

  return ads.slice(0, cards).map((entry, index) => {
    const { ad, clickToken } = entry;
    // A skipped entry still uses up its index, so the test ids can have gaps.
    if (!ad) return null;
    return (
      <Place key={ad.id + index} testID={`${UniqTestIdEnum.HOME.RECOMMENDED_ADS}${index}`}>
        <AdListItem
          ad={ad}
          cardType="horizontal"
          adType={hasTypename('Booster_Booster', entry) ? 'booster' : 'recommended'}
          clickToken={clickToken}
          index={index}
          analyticsLocation={AnalyticsLocationsEnum.RECOMMENDED_HOME}
        />
      </Place>
    );
  });
}

const Block = styled.View`
  margin: 16px;
`;

const TitleRow = styled.View`
  margin-bottom: 16px;
`;

const Place = styled.View`
  margin-bottom: 8px;
`;
