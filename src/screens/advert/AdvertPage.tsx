/*
 * Lays out the advert's page: the header and call bar over a scroll view with the gallery, status,
 * price and lower blocks. `useAdvertScroll` links these parts: its props go to the scroll view,
 * the lower blocks report their layout to it, and it returns the header's state and whether
 * recommendations may appear. `rules` decides which blocks the user gets. The settings button of
 * the header and the promotion in the lower blocks open the same modal through `onPressSettings`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Slider } from '@/adverts/gallery/Slider';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Buttons } from '@/components/buttons/Buttons';
import { HeaderLayer } from '@/components/screen/HeaderLayer';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import { HEADER_HEIGHT } from '@/hooks/useHidingHeader';
import { useIsPainted } from '@/hooks/useIsPainted';
import { AdSettingsModal } from '@/ownAdverts/AdSettingsModal';
import { pinnedBar } from '@/platform/pinnedBar';
import { selectAdverts } from '@/state/paidServices';
import { useContactsButtons } from './contacts/useContactsButtons';
import type { FullAdvert } from './data/fullAdvert';
import type { AdvertPageData } from './data/useAdViewData';
import { AdFavorite } from './favorite/AdFavorite';
import { PageHeader } from './header/PageHeader';
import { LowerBlocks } from './LowerBlocks';
import type { PageRules } from './pageRules';
import { AdStatus } from './status/AdStatus';
import { OverLimitNotice } from './status/OverLimitNotice';
import { AdInfo } from './summary/AdInfo';
import type { PriceEntry } from './summary/pricesInCurrencies';
import { useAdvertScroll } from './useAdvertScroll';

type Props = { ad: FullAdvert; advert: AdvertPageData; rules: PageRules; prices: PriceEntry[] };

/** All blocks of an advert that the user may see. */
export function AdvertPage({ ad, advert, rules, prices }: Props) {
  // The lower blocks wait for this, so the gallery and the price are drawn without them first.
  const isPainted = useIsPainted();
  const [openActions, setOpenActions] = useState(false);
  const { header, isRecommendedVisible, onLowerBlocksLayout, scrollProps } = useAdvertScroll(rules.noMedia);
  // `onPressPhone` is a factory: it takes the place of the press for analytics and returns the
  // handler.
  const { onPressPhone, buttons } = useContactsButtons(advert);
  const { isOwnAd, isForeignPublic, noMedia } = rules;
  // without an owner the seller's account is gone, and with it the contacts
  const hasSeller = isOwnAd !== undefined;

  // The modal is mounted only after this press, so the advert is already selected when it first
  // renders.
  const onPressSettings = () => {
    selectAdverts([advert.id]);
    setOpenActions(true);
  };

  // Built once and placed in one of two spots: inside the scroll view where `pinnedBar` exists,
  // otherwise beside it. `box-none` lets touches next to the buttons reach the content below.
  const callBar = hasSeller && isForeignPublic && (
    <CallBar pointerEvents="box-none" style={pinnedBar?.(CALL_BAR_HEIGHT)}>
      <Buttons buttons={buttons} />
    </CallBar>
  );

  // The space at the end depends on the media first and then on the owner: 120 without media, even
  // for an own advert, otherwise 0 for the owner and 60 for others, whose call bar would cover the
  // last block.
  return (
    <Screen>
      {hasSeller && (
        <HeaderLayer {...header}>
          <PageHeader
            ad={ad}
            rules={rules}
            onPressSettings={onPressSettings}
            onPressShare={advert.onPressShare}
          />
        </HeaderLayer>
      )}
      {!pinnedBar && callBar}
      <Content {...scrollProps} $noMedia={noMedia} testID="ad-page">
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
        {/* placed here so that the Tab key reaches it before the recommended adverts */}
        {pinnedBar && callBar}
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
        <View style={{ height: noMedia ? 120 : isOwnAd ? 0 : 60 }} />
      </Content>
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

// the space at the end is a view, not padding: a pinned bar can't enter padding
const Content = styled.ScrollView.attrs<{ $noMedia: boolean }>(({ $noMedia }) => ({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, paddingTop: $noMedia ? HEADER_HEIGHT : 0 },
}))`
  flex: 1;
`;

/**
 * Lifts the gallery, with the favorite button in it, over the blocks drawn after it wherever they
 * overlap.
 */
const GalleryBox = styled.View`
  z-index: 2;
`;

/**
 * Used both for `pinnedBar` and for the bar's own style, so the two heights can't drift apart.
 */
const CALL_BAR_HEIGHT = 70;

/**
 * Outside the scroll view the bar comes before the content, which would be painted over it without
 * the `z-index`.
 */
const CallBar = styled.View`
  position: absolute;
  z-index: 5;
  bottom: 0;
  width: 100%;
  height: ${CALL_BAR_HEIGHT}px;
  justify-content: center;
  padding: 0 16px;
`;
