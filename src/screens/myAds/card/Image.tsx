/*
 * Chooses what lies over an advert's pictures. A blocked advert gets a dark layer with the reason,
 * any other an overlay if `findOverlayText` returns a text and no animation runs.
 */
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, LayoutAnimationConfig } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { Image as Photo } from '@/adverts/cards/gateway/Image';
import { blockReasonText } from '@/adverts/cards/shared/blockReasons';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';
import { Ad_State } from '@/config/schemaTypes';
import { readTexts } from '@/graphql/featureValues';
import { textOf } from '@/i18n/textOf';
import { isAnimated } from '@/ownAdverts/menuAdvert';
import { type CabinetAdvert, findOverlayText } from './cabinetAdvert';

/** The advert's picture. If buyers can't see the advert, an overlay tells why, except over a paid animation. */
export function Image({ ad }: { ad: CabinetAdvert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const images = readTexts(ad.images?.value);

  // Returns before the animation is considered, so a blocked advert's picture stands still even if
  // one was paid for. Only the first reason is shown.
  if (ad.state === Ad_State.AdStateBlocked) {
    return (
      <>
        <Photo images={images} isAnimationActive={false} />
        <Blocked>
          <Caption weight="bold">{textOf(t, blockReasonText(ad.moderation?.blockReasons?.[0]))}</Caption>
        </Blocked>
      </>
    );
  }

  // One picture can't be animated, so an advert with a single image still gets its overlay.
  const isRunning = isAnimated(ad) && images.length > 1;
  const overlayText = isRunning ? undefined : findOverlayText(ad);
  // The key by advert id mounts the wrapper anew when the card gets another advert, so an overlay
  // present from the start appears without fading. If the text becomes "hidden" later, the
  // overlay's own key mounts it anew and it fades in over 1.5 seconds.
  return (
    <>
      <Photo images={images} isAnimationActive={isRunning} />
      {/* the overlay fades in only if the advert is hidden while the card is shown */}
      <LayoutAnimationConfig key={ad.id} skipEntering>
        {overlayText && (
          <Overlay key={overlayText} entering={overlayText === 'hidden' ? FadeIn.duration(1500) : undefined}>
            <Icon name="eye_hidden" size={38} color={colors.white} />
            <Caption weight="bold">{textOf(t, overlayText)}</Caption>
          </Overlay>
        )}
      </LayoutAnimationConfig>
    </>
  );
}

const Layer = styled(Animated.View)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
`;

const Overlay = styled(Layer)`
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

// dark enough to keep the caption readable
const Blocked = styled(Layer)`
  padding: 4px;
  background-color: rgba(0, 0, 0, 0.7);
`;

const Caption = styled(Caption1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.white};
`;
