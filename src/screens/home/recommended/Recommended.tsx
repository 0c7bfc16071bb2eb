import { memo } from 'react';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import EmptyPage from '@/components/EmptyPage';
import ErrorPage from '@/components/ErrorPage';
import { SkeletonPreloader } from '@/components/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';
import { useIsDrawn } from '@/components/useIsDrawn';
import { AdListItem } from '@/screens/cards/gateway/AdListItem';
import { BlockTitle } from '../BlockTitle';
import { isOfType } from '../isOfType';
import { useBoostAndRecAds } from './useBoostAndRecAds';

/** The block opens with these; the others follow as soon as that has been drawn. */
const CARDS_IN_SIGHT = 4;

export const Recommended = memo(function Recommended() {
  const { ads, loading, error, refetch, isRepeating } = useBoostAndRecAds();
  const isDrawn = useIsDrawn();

  const content = () => {
    if (!ads.length && error) {
      return (
        <PageArea>
          <ErrorPage error={error} refetch={refetch} loading={isRepeating} />
        </PageArea>
      );
    }
    if (loading) return <SkeletonPreloader type="ad" count={isDrawn ? 12 : CARDS_IN_SIGHT} />;
    if (!ads.length) {
      return (
        <PageArea>
          <EmptyPage text="empty_list" />
        </PageArea>
      );
    }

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
});

function Entries({ ads }: Pick<ReturnType<typeof useBoostAndRecAds>, 'ads'>) {
  const isDrawn = useIsDrawn();

  return (isDrawn ? ads : ads.slice(0, CARDS_IN_SIGHT)).map((entry, index) => {
    const { ad, clickToken } = entry;
    if (!ad) return null;
    return (
      <Place key={ad.id + index} testID={`${UniqTestIdEnum.HOME.RECOMMENDED_ADS}${index}`}>
        <AdListItem
          ad={ad}
          cardType="horizontal"
          adType={isOfType('Booster_Booster', entry) ? 'booster' : 'recommended'}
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

// the kit's pages fill what they are given, and a scrolling list gives nothing
const PageArea = styled.View`
  height: 300px;
`;

const Place = styled.View`
  margin-bottom: 8px;
`;
