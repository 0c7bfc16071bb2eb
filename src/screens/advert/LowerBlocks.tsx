/*
 * Draws the blocks under the price, from the promotion and the price offer down to the
 * recommendations. Most of them depend on the rules: whose advert it is, whether it is public and
 * how far the user has scrolled. The characteristics, the author and the recommendations each have
 * a boundary of their own, so an error while rendering one of them doesn't take the others down.
 */
import { useRef } from 'react';
import type { View, ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { CustomAdmixerBanner } from '@/adverts/advertising/CustomAdmixerBanner';
import { EXPERIMENT_HALVIC_SUBCATEGORY_ID } from '@/adverts/cards/gateway/constants';
import { AdPromote } from '@/adverts/cards/shared/AdPromote';
import type { ScrollableRef } from '@/components/onboarding/useOnboarding';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import { AdAuthor } from './author/AdAuthor';
import { ButtonBox } from './ButtonBox';
import { AdCharacteristics } from './characteristics/AdCharacteristics';
import { useGroupsFeatures } from './characteristics/displayGroups';
import { AdComplaint } from './complaint/AdComplaint';
import type { AdvertPageData } from './data/useAdViewData';
import { AdDescription } from './description/AdDescription';
import { AdBid } from './offer/AdBid';
import type { PageRules } from './pageRules';
import { AdProfileOtherAds } from './recommended/AdProfileOtherAds';
import { AdRecommendations } from './recommended/AdRecommendations';
import { AdOnboarding } from './region/AdOnboarding';
import { AdRegion } from './region/AdRegion';
import { Halvic } from './vehicleCheck/Halvic';

type Props = {
  advert: AdvertPageData;
  rules: PageRules;
  /** The user has scrolled down far enough. */
  isRecommendedVisible: boolean;
  /**
   * Goes to the outer view, so the parent learns the position and size of all the blocks together.
   */
  onLayout: ViewProps['onLayout'];
  /**
   * The ref of the parent's scroll view, passed on to the onboarding.
   */
  scrollRef: ScrollableRef;
  /**
   * The parent has already bound the analytics location, so the handler takes no arguments.
   */
  onPressPhone: () => void;
  onPressSettings: () => void;
};

/** The blocks below the first screen, which are drawn later. */
export function LowerBlocks({
  advert,
  rules,
  isRecommendedVisible,
  onLayout,
  scrollRef,
  onPressPhone,
  onPressSettings,
}: Props) {
  // Shared by two siblings: `AdRegion` receives it for its view and `AdOnboarding` uses it to
  // refer to that view. Both are drawn only with an address, and the onboarding also needs a map
  // that can be opened.
  const regionRef = useRef<View>(null);
  const { address, mapCanBeOpened, handleExpandMap } = advert;
  // Worked out once for three users: the characteristics, the recommendations and the seller's
  // other adverts.
  const { finalGroups } = useGroupsFeatures(advert.controlsFeaturesData);
  // `isOwnAd` is undefined if the advert has no owner, hence the `!!` where a boolean is needed.
  const { isOwnAd, isPublicStatus, isForeignPublic } = rules;

  // On a public advert the owner gets the recommendations at once, while others get them, with the
  // banner, only after `isRecommendedVisible` turns true. An advert that isn't public has neither
  // them nor the author block.
  return (
    <Blocks onLayout={onLayout}>
      {isOwnAd && isPublicStatus && (
        <ButtonBox>
          <AdPromote onPress={onPressSettings} />
        </ButtonBox>
      )}
      {rules.canOfferPrice && <AdBid advert={advert} />}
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
          <AdAuthor advert={advert} isOwnAd={!!isOwnAd} onPressPhone={onPressPhone} />
        </BlockBoundary>
      )}
      {isForeignPublic && <AdComplaint adId={advert.id} />}
      {isPublicStatus && (isOwnAd || isRecommendedVisible) && (
        <BlockBoundary place="advert recommendations">
          <AdRecommendations advert={advert} groupFeatures={finalGroups} />
          <CustomAdmixerBanner admixerId={advert.admixerId} />
          {rules.hasOtherAds && <AdProfileOtherAds advert={advert} groupFeatures={finalGroups} />}
        </BlockBoundary>
      )}
      {!!address && mapCanBeOpened && (
        <AdOnboarding
          regionRef={regionRef}
          scrollRef={scrollRef}
          address={address}
          handleExpandMap={handleExpandMap}
        />
      )}
    </Blocks>
  );
}

const Blocks = styled.View`
  padding: 0 16px;
`;
