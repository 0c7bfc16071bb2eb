import { useState } from 'react';
import styled from 'styled-components/native';
import { Slider } from '@/adverts/gallery/Slider';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Buttons } from '@/components/buttons/Buttons';
import { HeaderLayer } from '@/components/screen/HeaderLayer';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import { HEADER_HEIGHT } from '@/hooks/useHidingHeader';
import { useIsPainted } from '@/hooks/useIsPainted';
import { AdSettingsModal } from '@/ownAdverts/AdSettingsModal';
import { selectAdverts } from '@/state/paidServices';
import { useContactsButtons } from './contacts/useContactsButtons';
import type { FullAdvert } from './data/fullAdvert';
import type { AdvertPageData } from './data/useAdViewData';
import { AdFavorite } from './favorite/AdFavorite';
import { PageHeader } from './header/PageHeader';
import { LowerBlocks } from './LowerBlocks';
import type { PageRules } from './pageRules';
import { AdInfo } from './price/AdInfo';
import type { PriceEntry } from './price/pricesOf';
import { AdStatus } from './status/AdStatus';
import { OverLimitNotice } from './status/OverLimitNotice';
import { useAdvertScroll } from './useAdvertScroll';

type Props = { ad: FullAdvert; advert: AdvertPageData; rules: PageRules; prices: PriceEntry[] };

/** All blocks of an advert that may be shown. */
export function AdvertPage({ ad, advert, rules, prices }: Props) {
  const isPainted = useIsPainted();
  const [openActions, setOpenActions] = useState(false);
  const { header, isRecommendedVisible, onLowerBlocksLayout, scrollProps } = useAdvertScroll();
  const { onPressPhone, buttons } = useContactsButtons(advert);
  const { isOwnAd, isForeignPublic, noMedia } = rules;
  // a seller who is gone can neither be called nor written to
  const hasSeller = isOwnAd !== undefined;

  const onPressSettings = () => {
    selectAdverts([advert.id]);
    setOpenActions(true);
  };

  return (
    <Screen>
      {hasSeller && (
        <HeaderLayer {...header} pointerEvents="box-none">
          <PageHeader
            ad={ad}
            rules={rules}
            onPressSettings={onPressSettings}
            onPressShare={advert.onPressShare}
          />
        </HeaderLayer>
      )}
      <Content {...scrollProps} $noMedia={noMedia} $hasCallBar={!isOwnAd} testID="ad-page">
        {!noMedia && (
          <GalleryBox>
            <Slider
              images={rules.permittedAdImages}
              videos={advert.videos}
              isImagesLimited={!!isOwnAd && rules.isContentOverLimit}
            />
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
        {isPainted && (
          <LowerBlocks
            advert={advert}
            rules={rules}
            onPressSettings={onPressSettings}
            scrollRef={scrollProps.ref}
            isRecommendedVisible={isRecommendedVisible}
            onLayout={onLowerBlocksLayout}
            onPressPhone={onPressPhone(AnalyticsLocationsEnum.SHOW_PHONE)}
          />
        )}
      </Content>
      {hasSeller && isForeignPublic && (
        <CallBar pointerEvents="box-none">
          <Buttons buttons={buttons} />
        </CallBar>
      )}
      {isOwnAd && openActions && (
        <AdSettingsModal
          visibility
          onClose={() => setOpenActions(false)}
          ads={[ad]}
          canShowMultipleAds={false}
          analyticsLocation={AnalyticsLocationsEnum.AD_PAGE}
        />
      )}
    </Screen>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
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

const CallBar = styled.View`
  position: absolute;
  z-index: 5;
  bottom: 0;
  width: 100%;
  height: 70px;
  justify-content: center;
  padding: 0 16px;
`;
