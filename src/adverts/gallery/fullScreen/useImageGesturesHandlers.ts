import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  clamp,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_IOS } from '@/config/device';
import type { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { isClosingDrag, pageAfterDrag } from './dragEnd';
import { fittedSize } from './fittedSize';

export const SPACE_BETWEEN_IMAGES = 20;

const MAX_ZOOM_SCALE = 3;
const MIN_SCALE_RESTORING_VALUE = 1.15;
const MIN_DISTANCE_TO_CONSIDER_SCROLLING = 30;
const ZOOM_IN = { duration: 400 };
const RESTORE = { duration: 350 };
const CLOSE = { duration: IS_IOS ? 200 : 100, easing: Easing.inOut(Easing.quad) };
const TURN_SPRING = { damping: 400, mass: 1, stiffness: 400 };
const TURN_EASING = Easing.bezier(0, 0, 0.5, 1);
const DEFAULT_SCROLL_DURATION = 150;
/** After a pause this long a drag has no speed left. Browsers still report the speed before the pause. */
const REST_MS = 80;
/** How long a tap waits for a second one. More would delay the header, which a single tap toggles. */
const SECOND_TAP_WAIT = 250;

/** Shared by all pages; only the touched page writes it. */
export type GalleryMotion = {
  /** In pages, so that it doesn't depend on the width. */
  scrollOffset: SharedValue<number>;
  isScrolling: SharedValue<boolean>;
  /** The visible page, or the one that is sliding in. */
  restingPage: SharedValue<number>;
  /** How far the whole gallery is dragged up or down. */
  screenTranslateY: SharedValue<number>;
};

export type ImagePageProps = {
  motion: GalleryMotion;
  index: number;
  listLength: number;
  screenDimension: ReturnType<typeof useDimensionScreen>;
  onClose: () => void;
  onImagePress: () => void;
};

type Props = ImagePageProps & { imageWidth: number; imageHeight: number };

/** Limits how far a zoomed picture can be moved: it always covers its own box. */
const limitShift = (shift: number, side: number, scale: number) => {
  'worklet';
  const reach = (side / 2) * (scale - 1);
  return clamp(shift, -reach, reach);
};

const centre = { x: 0, y: 0 };

/** Zooms and pans one picture, turns the pages and drags the gallery away, all on the UI thread. */
export function useImageGesturesHandlers({
  index,
  listLength,
  imageWidth,
  imageHeight,
  screenDimension,
  motion: { scrollOffset, isScrolling, restingPage, screenTranslateY },
  onClose,
  onImagePress,
}: Props) {
  const { width, height, isLandscape } = screenDimension;
  const { width: finalWidth, height: finalHeight } = useMemo(
    () => fittedSize({ width: imageWidth, height: imageHeight }, { width, height, isLandscape }),
    [imageWidth, imageHeight, width, height, isLandscape],
  );
  const pitch = width + SPACE_BETWEEN_IMAGES;

  const scale = useSharedValue(1);
  const translationX = useSharedValue(0);
  const translationY = useSharedValue(0);
  const isPinching = useSharedValue(false);
  const pinchStart = useSharedValue({ scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });
  const panStart = useSharedValue(centre);
  /** How far the fingers moved while they pinched: the pan must not jump by that distance afterwards. */
  const panSkipped = useSharedValue(centre);
  const pannedAt = useSharedValue(0);
  const isPushedToEdge = useSharedValue(false);
  /** An earlier pan has ended at the picture's edge. Only then can the next pan turn the page. */
  const borderReached = useSharedValue(false);

  const shownShift = () => {
    'worklet';
    return {
      x: limitShift(translationX.value, finalWidth, scale.value),
      y: limitShift(translationY.value, finalHeight, scale.value),
    };
  };

  const restoreImageValues = () => {
    'worklet';
    const shown = shownShift();
    translationX.value = shown.x;
    translationY.value = shown.y;
    translationX.value = withTiming(0, RESTORE);
    translationY.value = withTiming(0, RESTORE);
    scale.value = withTiming(1, RESTORE);
    borderReached.value = false;
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      if (isScrolling.value || screenTranslateY.value !== 0) return;
      isPinching.value = true;
      pinchStart.value = {
        ...shownShift(),
        scale: scale.value,
        focalX: focalX - width / 2,
        focalY: focalY - height / 2,
      };
      if (scrollOffset.value === index) return;
      restingPage.value = index;
      scrollOffset.value = withTiming(index, RESTORE);
    })
    .onUpdate((event) => {
      const start = pinchStart.value;
      const next = start.scale * event.scale;
      if (!isPinching.value || event.numberOfPointers < 2 || next < 1 || next > MAX_ZOOM_SCALE) return;
      const growth = next / start.scale;
      scale.value = next;
      translationX.value = start.focalX - (start.focalX - start.x) * growth;
      translationY.value = start.focalY - (start.focalY - start.y) * growth;
      if (next !== 1) borderReached.value = false;
    })
    .onEnd(() => {
      if (!isPinching.value) return;
      isPinching.value = false;
      const isBarelyZoomed = scale.value < MIN_SCALE_RESTORING_VALUE;
      panStart.value = isBarelyZoomed ? centre : shownShift();
      if (isBarelyZoomed) restoreImageValues();
    });

  const dragGallery = (x: number, y: number) => {
    'worklet';
    // the finger may have touched the previous page while it was sliding out
    const page = restingPage.value;
    const isVertical = Math.abs(y) > Math.abs(x);
    if (isVertical && !isScrolling.value) {
      screenTranslateY.value = y;
      scrollOffset.value = page;
      return;
    }
    screenTranslateY.value = 0;
    const towardsPages = clamp(x, page < listLength - 1 ? -pitch : 0, page > 0 ? pitch : 0);
    if (Math.abs(towardsPages) > MIN_DISTANCE_TO_CONSIDER_SCROLLING) isScrolling.value = true;
    scrollOffset.value = page - towardsPages / pitch;
  };

  const dragZoomedImage = (x: number, y: number) => {
    'worklet';
    translationX.value = limitShift(x, finalWidth, scale.value);
    const overshoot = x - translationX.value;
    const hasNeighbour = overshoot > 0 ? index > 0 : index < listLength - 1;
    const isTurning = overshoot !== 0 && borderReached.value && hasNeighbour;

    isPushedToEdge.value = overshoot !== 0;
    if (isTurning) isScrolling.value = true;
    if (isScrolling.value) scrollOffset.value = index - (isTurning ? overshoot / pitch : 0);
    else translationY.value = limitShift(y, finalHeight, scale.value);
  };

  const pan = Gesture.Pan()
    .onStart(() => {
      panStart.value = shownShift();
      panSkipped.value = centre;
    })
    .onUpdate((event) => {
      pannedAt.value = Date.now();
      if (isPinching.value || event.numberOfPointers > 1) {
        panSkipped.value = { x: event.translationX, y: event.translationY };
        return;
      }
      const x = panStart.value.x + event.translationX - panSkipped.value.x;
      const y = panStart.value.y + event.translationY - panSkipped.value.y;
      if (scale.value === 1) dragGallery(x, y);
      else dragZoomedImage(x, y);
    })
    .onEnd(({ translationX: travel, ...event }) => {
      if (isPinching.value) return;
      isScrolling.value = false;
      const hasRested = Date.now() - pannedAt.value > REST_MS;
      const velocityX = hasRested ? 0 : event.velocityX;
      const velocityY = hasRested ? 0 : event.velocityY;

      const dragged = screenTranslateY.value;
      if (dragged !== 0) {
        const isClosing = isClosingDrag({ travel: dragged, speed: velocityY, height });
        screenTranslateY.value = withTiming(isClosing ? Math.sign(dragged) * height : 0, CLOSE, (isDone) => {
          if (isDone && isClosing) scheduleOnRN(onClose);
        });
        return;
      }

      if (isPushedToEdge.value) borderReached.value = true;
      isPushedToEdge.value = false;

      const isZoomed = scale.value !== 1;
      const from = restingPage.value;
      const hasMoved = Math.abs(scrollOffset.value - index) * pitch > SPACE_BETWEEN_IMAGES;
      const page =
        isZoomed && !hasMoved
          ? index
          : pageAfterDrag({ index: from, listLength, travel, speed: velocityX, width });
      restingPage.value = page;
      const duration = page === from ? DEFAULT_SCROLL_DURATION : 350_000 / (Math.abs(velocityX) || 200);
      scrollOffset.value = IS_IOS
        ? withSpring(page, TURN_SPRING)
        : withTiming(page, { duration: Math.min(duration, DEFAULT_SCROLL_DURATION), easing: TURN_EASING });
      if (isZoomed && hasMoved) restoreImageValues();
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(SECOND_TAP_WAIT)
    .requireExternalGestureToFail(pan)
    .onEnd(({ x, y }) => {
      if (scale.value !== 1) {
        restoreImageValues();
        return;
      }
      scale.value = withTiming(MAX_ZOOM_SCALE, ZOOM_IN);
      translationX.value = withTiming(-MAX_ZOOM_SCALE * (x - width / 2), ZOOM_IN);
      translationY.value = withTiming(-MAX_ZOOM_SCALE * (y - height / 2), ZOOM_IN);
    });

  const singleTap = Gesture.Tap()
    .requireExternalGestureToFail(pan, doubleTap)
    .onEnd(() => scheduleOnRN(onImagePress));

  // read the shared values here: reads within a called function aren't tracked
  const imageStyles = useAnimatedStyle(() => ({
    width: finalWidth,
    height: finalHeight,
    transform: [
      { translateX: limitShift(translationX.value, finalWidth, scale.value) },
      { translateY: limitShift(translationY.value, finalHeight, scale.value) },
      { scale: scale.value },
    ],
  }));

  return {
    // not `Gesture.Exclusive`: taps would wait for the pinch to fail, which it never does in browsers under one
    // finger
    allGesturesHandler: Gesture.Race(Gesture.Simultaneous(pinch, pan), doubleTap, singleTap),
    imageStyles,
    finalWidth,
    finalHeight,
  };
}
