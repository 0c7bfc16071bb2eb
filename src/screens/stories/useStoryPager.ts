/*
 * Keeps the list's offset, the current index and the pause state in step. Each scroll event stores
 * the offset, derives the index from it and tries to resume; a drag pauses the story until the
 * list is at rest on a page. The next and previous calls only scroll the list, and the index
 * follows from the scroll events. Going past either end calls close.
 */
import { useCallback, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_IOS } from '@/config/device';
import { onHorizontalDrag } from '@/platform/listDrags';
import { StopProgressValues, type StoryAd } from './storyTypes';

type Props = {
  count: number;
  firstIndex: number;
  width: number;
  stopProgressIndicator: SharedValue<StopProgressValues>;
  /** Called when the user goes past the first or the last story. */
  close: () => void;
};

/** Pixels of overscroll that close the viewer on an iPhone. */
const CLOSING_OVERSCROLL = 20;

/** Scrolls the viewer's pages, by a drag or when a story ends. The story is paused while a page is being dragged. */
export function useStoryPager({ count, firstIndex, width, stopProgressIndicator, close }: Props) {
  const lastOffset = (count - 1) * width;
  const listRef = useRef<FlatList<StoryAd>>(null);
  const xAxisValue = useSharedValue(firstIndex * width);
  const currentStoryIndex = useSharedValue(firstIndex);
  const isScrolling = useSharedValue(false);

  const scrollTo = useCallback(
    (index: number, animated: boolean) =>
      listRef.current?.scrollToOffset({ offset: index * width, animated }),
    [width],
  );

  const goToNextAd = () => {
    const next = currentStoryIndex.value + 1;
    if (next >= count) close();
    else scrollTo(next, true);
  };
  const goToPrevAd = () => {
    if (currentStoryIndex.value === 0) close();
    else scrollTo(currentStoryIndex.value - 1, true);
  };
  const scrollToIndexLater = (index: number) => {
    if (index >= 0 && index < count) setTimeout(() => scrollTo(index, false), 50);
  };

  // offsets are rounded to device pixels, page widths may not be
  const isPageStart = (offset: number) => {
    'worklet';
    // With pages 411.43 wide, page 3 starts at 1234.29; an offset of 1234.18 is 0.11 away and
    // counts as its start.
    return Math.abs(offset - Math.round(offset / width) * width) < 1;
  };
  const isAtRest = () => {
    'worklet';
    return !isScrolling.value && isPageStart(xAxisValue.value);
  };
  const resume = () => {
    'worklet';
    // A pause set by opening another screen is not lifted by scroll events.
    if (isAtRest() && stopProgressIndicator.value !== StopProgressValues.TRUE_BY_NAVIGATE)
      stopProgressIndicator.value = StopProgressValues.FALSE;
  };
  const beginDrag = () => {
    'worklet';
    isScrolling.value = true;
    stopProgressIndicator.value = StopProgressValues.TRUE;
  };
  const endDrag = (offset: number) => {
    'worklet';
    // Cleared before resume, which does nothing while isScrolling is true. If the page is still
    // moving, later scroll events resume the story.
    isScrolling.value = false;
    // With 5 pages of 400, lastOffset is 1600: an iPhone closes below -20 or above 1620, other
    // platforms at 0 or from 1599. There a single story has lastOffset 0, so the end of any drag
    // closes it.
    const isPastEnd = IS_IOS
      ? offset < -CLOSING_OVERSCROLL || offset > lastOffset + CLOSING_OVERSCROLL
      : offset <= 0 || offset >= lastOffset - 1;
    if (isPastEnd) scheduleOnRN(close);
    else resume();
  };

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      // Stored before resume, since isAtRest reads it.
      xAxisValue.value = contentOffset.x;
      // The index changes halfway: at width 400, offset 190 is still page 0 and 210 is page 1.
      const index = Math.round(contentOffset.x / width);
      if (index !== currentStoryIndex.value) currentStoryIndex.value = index;
      resume();
    },
    onBeginDrag: beginDrag,
    onEndDrag: ({ contentOffset }) => endDrag(contentOffset.x),
    onMomentumEnd: ({ contentOffset }) => {
      // On an iPhone, momentum that ends between two pages is followed by a jump to the neighbour
      // on the offset's side: at width 400, offset 560 has index 1 and goes to page 2.
      if (!IS_IOS || isPageStart(contentOffset.x)) return;
      const direction = contentOffset.x / width > currentStoryIndex.value ? 1 : -1;
      scheduleOnRN(scrollToIndexLater, currentStoryIndex.value + direction);
    },
  });

  // The listener below is registered once; the ref gives it the handlers of the latest render,
  // with the current width and close.
  const drag = useRef({ beginDrag, endDrag });
  drag.current = { beginDrag, endDrag };
  useEffect(
    () =>
      onHorizontalDrag(listRef.current, {
        onBegin: () => drag.current.beginDrag(),
        onEnd: (offset) => drag.current.endDrag(offset),
      }),
    [],
  );

  // keeps the current page in place when the window is resized
  useEffect(() => {
    // scrollTo changes only with width, so this runs on mount and on each new width. On page 2,
    // going from 400 to 800 moves the offset from 800 to 1600.
    scrollTo(currentStoryIndex.value, false);
  }, [scrollTo]);

  return { listRef, scrollHandler, xAxisValue, currentStoryIndex, isAtRest, goToNextAd, goToPrevAd };
}
