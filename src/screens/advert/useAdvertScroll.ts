import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useHidingHeader } from '@/hooks/useHidingHeader';

/**
 * What scrolling does: the header makes room, and similar adverts are asked for once somebody reads on. A short page has
 * nothing to scroll: there they come at once.
 */
export function useAdvertScroll() {
  const contentScrollRef = useRef<ScrollView>(null);
  const [isRecommendedVisible, setIsRecommendedVisible] = useState(false);
  const { onScroll: moveHeader, header } = useHidingHeader();
  const pageHeight = useRef(0);

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    moveHeader(event);
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    if (contentOffset.y > (contentSize.height - layoutMeasurement.height) / 2) setIsRecommendedVisible(true);
  };

  const onLowerBlocksLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.y + layout.height <= pageHeight.current) setIsRecommendedVisible(true);
  };

  return {
    isRecommendedVisible,
    onLowerBlocksLayout,
    header,
    scrollProps: {
      ref: contentScrollRef,
      scrollEventThrottle: 1000,
      onScroll,
      // phones send no last event after a fling that was shorter than the pause between two
      onMomentumScrollEnd: onScroll,
      onScrollEndDrag: onScroll,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        pageHeight.current = nativeEvent.layout.height;
      },
    },
  };
}
