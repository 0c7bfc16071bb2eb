/*
 * Runs a one-step onboarding tour that points at the address row of the advert's page.
 * AdOnboarding measures the real row, decides on which side of it the tooltip goes, and hands the
 * step to Onboarding. Region then draws a working copy of the row at the measured place, with the
 * tooltip next to it. Since Region is passed as a component and gets only the highlight props, the
 * address, the press handler and the side reach it through PlaceContext.
 */
import { createContext, type RefObject, useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Onboarding } from '@/components/onboarding/Onboarding';
import type { HighlightProps, OnboardingStep } from '@/components/onboarding/step';
import type { ScrollableRef } from '@/components/onboarding/useOnboarding';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { AdRegion } from './AdRegion';

type Place = { address: string; handleExpandMap: () => void };
type TipPlace = Place & { isBelow: boolean };
type Props = Place & { regionRef: RefObject<View | null>; scrollRef: ScrollableRef };

const PlaceContext = createContext<TipPlace>({ address: '', handleExpandMap: () => {}, isBelow: false });

/** The height that the tooltip needs above the address. Adverts without photos have less. */
const MIN_HEIGHT_ABOVE = 280;

/** Shows a tip, once, that the address opens the map. */
export function AdOnboarding({ regionRef, scrollRef, address, handleExpandMap }: Props) {
  const { t } = useTranslation();
  // A row at 200 is too near the top, so the tooltip goes below it and its arrow points up. At
  // exactly 280 it still goes above.
  const isBelow = useMeasureRef(regionRef).y < MIN_HEIGHT_ABOVE;

  const steps: OnboardingStep[] = [
    {
      title: t('map_region'),
      description: t('map_region_description'),
      buttons: [{ title: t('watch_on_map'), action: 'next', type: 'primary' }],
      onPress: handleExpandMap,
      HighlightComponent: Region,
      ref: regionRef,
      arrow: { position: isBelow ? 'top' : 'bottom' },
    },
  ];

  return (
    <PlaceContext value={{ address, handleExpandMap, isBelow }}>
      <Onboarding
        screen={ScreenNamesEnum.SUBCATEGORY_AD}
        steps={steps}
        scrollRef={scrollRef}
        analyticsLocation={AnalyticsLocationsEnum.AD_PAGE}
      />
    </PlaceContext>
  );
}

const COPY_SPACE = 8;
/** The height of the tooltip's arrow. */
const TOOLTIP_GAP = 16;

function Region({ targetRef, children, handleNextStep }: HighlightProps) {
  const { address, handleExpandMap, isBelow } = useContext(PlaceContext);
  const { y, height } = useMeasureRef(targetRef);
  // Without a measured height the copy would land in the wrong place, so nothing is drawn.
  if (!height) return null;

  // A press on the copy does what the real row does and also moves the tour on, so that it doesn't
  // stay open over the map.
  const openMap = () => {
    handleExpandMap();
    handleNextStep();
  };

  return (
    <Animated.View
      testID="ad-onboarding-1"
      entering={FadeIn.delay(450)}
      exiting={FadeOut.duration(600)}
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
    >
      <Copy style={{ top: y - COPY_SPACE }}>
        <AdRegion address={address} handleExpandMap={openMap} mapCanBeOpened />
      </Copy>
      <TooltipArea
        style={isBelow ? { top: y + height + TOOLTIP_GAP } : { height: y - TOOLTIP_GAP }}
        pointerEvents="box-none"
      >
        {children}
      </TooltipArea>
    </Animated.View>
  );
}

/**
 * The top padding equals the offset taken from `top`, so the copied row covers the real one: with
 * y at 400 the box starts at 392 and the row at 400.
 */
const Copy = styled.View`
  position: absolute;
  width: 100%;
  padding: ${COPY_SPACE}px 16px 0;
`;

/**
 * Above the row the area has only a height, and flex-end pushes the tooltip down to the address:
 * with y at 400 it ends at 384. Below, it has only a top: y 200 and height 64 give 280.
 */
const TooltipArea = styled.View`
  position: absolute;
  justify-content: flex-end;
`;
