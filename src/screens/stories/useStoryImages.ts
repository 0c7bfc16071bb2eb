/*
 * Runs a linear progress value from 0 to 1 for the image on show and moves on when it gets there.
 * One reaction notices the end and calls onNextImage on the JS thread; the other starts, stops or
 * resumes the run as the shared pause state and the current index change.
 */
import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { UPLOAD_URI_PATH } from '@/config/pictures';
import { whenIdle } from '@/platform/idle';
import { prefetchImages } from '@/platform/imageCache';
import { trueStoProgressValues, type ViewerValues } from './storyTypes';

type Props = Omit<ViewerValues, 'xAxisValue'> & {
  images: string[];
  /** The story's index in the list. */
  index: number;
  goToPrevAd: () => void;
  goToNextAd: () => void;
};

const IMAGE_SHOW_DURATION = 5000;

/** Shows a story's images one after another, then goes to the next story. */
export function useStoryImages({
  images,
  index,
  goToPrevAd,
  goToNextAd,
  stopProgressIndicator,
  currentStoryIndex,
}: Props) {
  const [currentImageIndex, setCurrentImageIndex] = useState(0);
  const progress = useSharedValue(0);

  const runToEnd = (duration: number) => {
    'worklet';
    progress.value = withTiming(1, { duration, easing: Easing.linear });
  };

  const showImage = (imageIndex: number) => {
    // The reset comes first because withTiming starts from the present value; it also makes isOver
    // false again, so that the next finish is noticed.
    progress.value = 0;
    runToEnd(IMAGE_SHOW_DURATION);
    setCurrentImageIndex(imageIndex);
  };
  const onNextImage = () => {
    if (currentImageIndex + 1 < images.length) {
      showImage(currentImageIndex + 1);
    } else {
      goToNextAd();
      // A finished story must not stay at 1, or it would have no run left when the user comes back
      // to it.
      progress.value = 0;
    }
  };
  const onPrevImage = () => {
    if (currentImageIndex === 0) goToPrevAd();
    else showImage(currentImageIndex - 1);
  };

  useAnimatedReaction(
    () => progress.value === 1 && currentStoryIndex.value === index,
    (isOver, wasOver) => {
      if (isOver && !wasOver) scheduleOnRN(onNextImage);
    },
  );

  useAnimatedReaction(
    () => ({
      isStopped: trueStoProgressValues.includes(stopProgressIndicator.value),
      isCurrent: currentStoryIndex.value === index,
    }),
    ({ isStopped, isCurrent }, previous) => {
      if (isStopped || !isCurrent) {
        // Cancelling leaves progress where it stands, and the resume below counts on that.
        cancelAnimation(progress);
      } else if (previous?.isStopped) {
        // Only the remaining time is used, so the speed stays the same: at progress 0.6 the run
        // lasts 5000 * 0.4 = 2000 ms.
        runToEnd(IMAGE_SHOW_DURATION * (1 - progress.value));
      } else if (!previous?.isCurrent) {
        // Covers a story that has just become current, and the first run, when previous is null.
        runToEnd(IMAGE_SHOW_DURATION);
      }
    },
  );

  useEffect(() => {
    // At most the next two images; on the last one the slice is empty.
    const next = images.slice(currentImageIndex + 1, currentImageIndex + 3);
    whenIdle(() => prefetchImages(next.map((name) => `${UPLOAD_URI_PATH}${name}`)));
  }, [images, currentImageIndex]);

  return { currentImageIndex, progress, onNextImage, onPrevImage };
}
