import { useRef } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { BlockBoundary } from '@/components/BlockBoundary';
import { Buttons } from '@/components/Buttons';
import { HEADER_HEIGHT } from '@/hooks/useHidingHeader';
import { AdAuthor } from './author/AdAuthor';
import { AdCharacteristics } from './characteristics/AdCharacteristics';
import { useGroupsFeatures } from './characteristics/displayGroups';
import { AdComplaint } from './complaint/AdComplaint';
import { useContactsButtons } from './contacts/useContactsButtons';
import type { FullAdvert } from './data/readAdvert';
import type { AdvertPageData } from './data/useAdViewData';
import { AdDescription } from './description/AdDescription';
import { AdFavorite } from './favorite/AdFavorite';
import { PageHeader } from './header/PageHeader';
import { PictureStrip } from './PictureStrip';
import type { PageRules } from './pageRules';
import { AdInfo } from './price/AdInfo';
import type { PriceEntry } from './price/pricesOf';
import { AdProfileOtherAds } from './recommended/AdProfileOtherAds';
import { AdRecommendations } from './recommended/AdRecommendations';
import { AdOnboarding } from './region/AdOnboarding';
import { AdRegion } from './region/AdRegion';
import { AdStatus } from './status/AdStatus';
import { OverLimitNotice } from './status/OverLimitNotice';
import { useAdvertScroll } from './useAdvertScroll';
import { EXPERIMENT_HALVIC_SUBCATEGORY_ID, Halvic } from './vehicleCheck/Halvic';

type Props = { ad: FullAdvert; advert: AdvertPageData; rules: PageRules; prices: PriceEntry[] };

/** All blocks of an advert that may be shown. */
export function AdvertPage({ ad, advert, rules, prices }: Props) {
  const regionRef = useRef<View>(null);
  const { headerStyle, isRecommendedVisible, scrollProps } = useAdvertScroll();
  const { onPressPhone, buttons } = useContactsButtons(advert);
  const { finalGroups } = useGroupsFeatures(advert.controlsFeaturesData);
  const { isOwnAd, isPublicStatus, isForeignPublic, noMedia } = rules;
  const { address, mapCanBeOpened, handleExpandMap } = advert;
  // a seller who is gone can neither be called nor written to
  const hasSeller = isOwnAd !== undefined;

  return (
    <Screen>
      {hasSeller && (
        <HeaderLayer style={headerStyle} pointerEvents="box-none">
          <PageHeader ad={ad} rules={rules} onPressShare={advert.onPressShare} />
        </HeaderLayer>
      )}
      <Content {...scrollProps} $noMedia={noMedia} $hasCallBar={!isOwnAd} testID="ad-page">
        {!noMedia && (
          <GalleryBox>
            <PictureStrip images={rules.permittedAdImages} videos={advert.videos} />
            {isForeignPublic && <AdFavorite item={ad} inHeader={false} />}
          </GalleryBox>
        )}
        <AdStatus
          status={advert.state}
          moderation={advert.moderation}
          businessExpired={rules.isContentOverLimit}
          isOwnAd={!!isOwnAd}
          isExpired={advert.isExpired}
        />
        {isOwnAd && rules.isContentOverLimit && <OverLimitNotice />}
        <BlockBoundary place="advert price">
          <AdInfo advert={advert} prices={prices} />
        </BlockBoundary>
        <Blocks>
          {!!address && (
            <AdRegion
              address={address}
              handleExpandMap={handleExpandMap}
              regionRef={regionRef}
              mapCanBeOpened={mapCanBeOpened}
            />
          )}
          <AdDescription description={advert.adDescription} />
          {advert.subcategoryId === EXPERIMENT_HALVIC_SUBCATEGORY_ID && <Halvic />}
          <BlockBoundary place="advert characteristics">
            <AdCharacteristics groups={finalGroups} />
          </BlockBoundary>
          {isPublicStatus && (
            <BlockBoundary place="advert author">
              <AdAuthor
                advert={advert}
                isOwnAd={!!isOwnAd}
                onPressPhone={onPressPhone(AnalyticsLocationsEnum.SHOW_PHONE)}
              />
            </BlockBoundary>
          )}
          {isForeignPublic && <AdComplaint adId={advert.id} />}
          {isPublicStatus && (isOwnAd || isRecommendedVisible) && (
            <BlockBoundary place="advert recommendations">
              <AdRecommendations advert={advert} groupFeatures={finalGroups} />
              {rules.hasOtherAds && <AdProfileOtherAds advert={advert} groupFeatures={finalGroups} />}
            </BlockBoundary>
          )}
        </Blocks>
      </Content>
      {hasSeller && isForeignPublic && (
        <CallBar pointerEvents="box-none">
          <Buttons buttons={buttons} />
        </CallBar>
      )}
      {!!address && mapCanBeOpened && (
        <AdOnboarding
          regionRef={regionRef}
          scrollRef={scrollProps.ref}
          address={address}
          handleExpandMap={handleExpandMap}
        />
      )}
    </Screen>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const HeaderLayer = styled(Animated.View)`
  position: absolute;
  z-index: 5;
  top: 0;
  width: 100%;
  height: ${HEADER_HEIGHT}px;
`;

const contentSpace = ({ $noMedia, $hasCallBar }: { $noMedia: boolean; $hasCallBar: boolean }) => {
  if ($noMedia) return { paddingTop: HEADER_HEIGHT, paddingBottom: 120 };
  return { paddingBottom: $hasCallBar ? 60 : 0 };
};

const Content = styled.ScrollView.attrs<{ $noMedia: boolean; $hasCallBar: boolean }>((props) => ({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: contentSpace(props),
}))`
  flex: 1;
`;

const GalleryBox = styled.View`
  z-index: 2;
`;

const Blocks = styled.View`
  padding: 0 16px;
`;

const CallBar = styled.View`
  position: absolute;
  z-index: 5;
  bottom: 0;
  width: 100%;
  height: 70px;
  justify-content: center;
  padding: 0 16px;
`;
