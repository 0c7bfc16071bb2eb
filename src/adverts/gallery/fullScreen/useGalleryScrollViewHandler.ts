/*
 * Keeps the gallery's position and applies it to the list. Gestures and turn write scrollOffset; a
 * reaction on the UI thread scrolls the list to it, updates currentIndex and passes a changed page
 * to the JS thread for the opener. The vertical drag in screenTranslateY moves the gallery and
 * fades its backdrop and counters. The page ref outlives a rotation, from which the new list and
 * the shared values take their place.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import {
  interpolate,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { type GalleryMotion, SPACE_BETWEEN_IMAGES } from './useImageGesturesHandlers';

type Props = {
  /** The page shown first, counted from one. */
  parentIndex: number;
  total: number;
  onChangeIndex?: (index: number) => void;
};

/** The list doesn't scroll by itself: it follows `scrollOffset`, which the gestures of its pages set. */
export function useGalleryScrollViewHandler({ parentIndex, total, onChangeIndex }: Props) {
  const screenDimension = useDimensionScreen();
  const { width, height } = screenDimension;
  // The distance between the starts of two pages: 410 for a width of 390. The gesture handlers
  // divide by the same sum, so both must change together.
  const pitch = width + SPACE_BETWEEN_IMAGES;

  const listRef = useAnimatedRef<FlatList<string>>();
  const scrollOffset = useSharedValue(parentIndex - 1);
  const isScrolling = useSharedValue(false);
  const restingPage = useSharedValue(parentIndex - 1);
  const screenTranslateY = useSharedValue(0);
  // Shared values keep their identity, so the object can be built once and the pages don't see a
  // new motion.
  const motion: GalleryMotion = useMemo(
    () => ({ scrollOffset, isScrolling, restingPage, screenTranslateY }),
    [],
  );
  // Counted from one, unlike scrollOffset and restingPage, which count from zero.
  const currentIndex = useSharedValue(parentIndex);
  const counterOpacity = useSharedValue(1);
  const [isHeaderShown, setIsHeaderShown] = useState(true);

  const page = useRef(parentIndex);
  const handlePageChange = (index: number) => {
    page.current = index;
    onChangeIndex?.(index);
  };

  useAnimatedReaction(
    () => scrollOffset.value,
    (offset, previous) => {
      if (offset !== previous) scrollTo(listRef, offset * pitch, 0, false);
      const index = Math.round(offset) + 1;
      // Lets only a step to a neighbouring page through. With currentIndex at 2, an offset of 1.4
      // gives 2 and stops here, while 1.6 gives 3 and is reported.
      if (Math.abs(index - currentIndex.value) !== 1) return;
      currentIndex.value = index;
      scheduleOnRN(handlePageChange, index);
    },
    [pitch, onChangeIndex],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a rotation unmounts the pages, whose running gestures then never end
  useEffect(() => {
    isScrolling.value = false;
    screenTranslateY.value = 0;
    // An offset left between two pages, such as 1.4, returns to a whole page here, as no gesture
    // remains to finish the turn.
    restingPage.value = page.current - 1;
    scrollOffset.value = page.current - 1;
  }, [width]);

  useEffect(() => {
    counterOpacity.value = withTiming(isHeaderShown ? 1 : 0, { duration: 200 });
  }, [isHeaderShown]);
  const onImagePress = useCallback(() => setIsHeaderShown((isShown) => !isShown), []);

  const turn = (step: 1 | -1) => {
    // Counts from the page that is sliding in, not from the moving offset, so a second press
    // during the slide goes one whole page further.
    const next = restingPage.value + step;
    if (next < 0 || next >= total) return;
    restingPage.value = next;
    scrollOffset.value = withTiming(next, { duration: 200 });
  };

  // Dragged half the height either way, the backdrop is at half opacity; at the full height it is
  // gone.
  const galleryBackgroundScreenStyles = useAnimatedStyle(() => ({
    opacity: interpolate(screenTranslateY.value, [-height, 0, height], [0, 1, 0]),
  }));
  const galleryScreenStyles = useAnimatedStyle(() => ({
    transform: [{ translateY: screenTranslateY.value }],
  }));
  // The counters fade within the first 10 points of a drag: at 4 points they are at 0.6. The
  // minimum keeps them hidden if a tap has already hidden them.
  const countersStyle = useAnimatedStyle(() => {
    const dragged = Math.abs(screenTranslateY.value);
    return { opacity: Math.min(counterOpacity.value, Math.max(0, 1 - dragged / 10)) };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a rotation the list is mounted anew
  const initialScrollIndex = useMemo(() => page.current - 1, [width]);
  // With known offsets the list can open at initialScrollIndex without measuring the pages before
  // it.
  const getItemLayout = useCallback(
    (_: unknown, index: number) => ({ length: pitch, offset: pitch * index, index }),
    [pitch],
  );

  return {
    listRef,
    motion,
    currentIndex,
    screenDimension,
    initialScrollIndex,
    getItemLayout,
    galleryBackgroundScreenStyles,
    galleryScreenStyles,
    countersStyle,
    isHeaderShown,
    onImagePress,
    turn,
  };
}
