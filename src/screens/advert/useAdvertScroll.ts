import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { pictureSize } from '@/adverts/gallery/useSliderContent';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useHidingHeader } from '@/hooks/useHidingHeader';

/**
 * What scrolling does: the header hides, and similar adverts are requested once the reader is past half of the page. A
 * page too short to scroll requests them at once.
 */
export function useAdvertScroll(noMedia: boolean) {
  const contentScrollRef = useRef<ScrollView>(null);
  const [isRecommendedVisible, setIsRecommendedVisible] = useState(false);
  const { width, isLandscape } = useDimensionScreen();
  // without pictures the header has a background from the start
  const { onScroll: moveHeader, header } = useHidingHeader(
    noMedia ? undefined : pictureSize(width, isLandscape),
  );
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
