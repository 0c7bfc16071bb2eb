import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { pictureSize } from '@/adverts/gallery/useSliderContent';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useHidingHeader } from '@/hooks/useHidingHeader';

/**
 * Scrolling hides the header, and loads similar adverts once half of the page is passed. A page that is too short to
 * scroll loads them at once.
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
      // on phones the last `onScroll` may be missing after a short fling
      onMomentumScrollEnd: onScroll,
      onScrollEndDrag: onScroll,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        pageHeight.current = nativeEvent.layout.height;
      },
    },
  };
}
