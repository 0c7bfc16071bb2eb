import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { UniqTestIdEnum } from '@/components/testIds';
import { pinnedBar } from '@/platform/pinnedBar';
import type { useGetAdsCounter } from './useGetAdsCounter';

export const SHOW_ADS_BAR_HEIGHT = 64;

const APPEARS_AFTER = 1000;
const RISES_BY = 25;

/** Fades in from below, once. In the browser, an entering animation would run again whenever the screen is uncovered. */
function useAppearance() {
  const appeared = useSharedValue(0);
  useEffect(() => {
    appeared.value = withDelay(APPEARS_AFTER, withTiming(1));
  }, []);
  return useAnimatedStyle(() => ({
    opacity: appeared.value,
    transform: [{ translateY: (1 - appeared.value) * RISES_BY }],
  }));
}

export function ShowAdsButton({
  adsCount,
  counterLoading,
  handleNavigateToAds,
}: ReturnType<typeof useGetAdsCounter>) {
  return (
    <Place style={pinnedBar?.(SHOW_ADS_BAR_HEIGHT)}>
      <Bar style={useAppearance()}>
        <SimpleButton
          type="primary"
          testID={UniqTestIdEnum.FILTERS.SHOW_ADS_BUTTON}
          text={counterLoading ? '' : adsCount}
          loading={counterLoading}
          onPress={handleNavigateToAds}
        />
      </Bar>
    </Place>
  );
}

// without `overflow`, a browser scrolls the whole screen when the button gets the focus before it has risen
const Place = styled.View`
  bottom: 0;
  z-index: 1;
  overflow: hidden;
`;

const Bar = styled(Animated.View)`
  flex-direction: row;
  width: 100%;
  height: ${SHOW_ADS_BAR_HEIGHT}px;
  padding: 8px 12px;
  background-color: ${({ theme }) => theme.colors.background2};
`;
