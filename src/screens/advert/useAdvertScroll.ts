import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useHidingHeader } from '@/hooks/useHidingHeader';

/** What scrolling does: the header makes room, and the lower blocks are asked for once somebody reads on. */
export function useAdvertScroll() {
  const contentScrollRef = useRef<ScrollView>(null);
  const [isRecommendedVisible, setIsRecommendedVisible] = useState(false);
  const { onScroll: moveHeader, header } = useHidingHeader();

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    moveHeader(event);
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    if (contentOffset.y > (contentSize.height - layoutMeasurement.height) / 2) setIsRecommendedVisible(true);
  };

  return {
    isRecommendedVisible,
    header,
    scrollProps: {
      ref: contentScrollRef,
      scrollEventThrottle: 1000,
      onScroll,
      // phones send no last event after a fling that was shorter than the pause between two
      onMomentumScrollEnd: onScroll,
      onScrollEndDrag: onScroll,
    },
  };
}
