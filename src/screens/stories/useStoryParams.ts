import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { UPLOAD_URI_PATH } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useAuth } from '@/platform/account/auth';
import { whenIdle } from '@/platform/idle';
import { prefetchImages } from '@/platform/imageCache';
import { openRoute } from '@/routes/openRoute';
import {
  StopProgressValues,
  type StoryAd,
  type StoryOptions,
  trueStoProgressValues,
  type ViewerValues,
} from './storyTypes';
import { useBoosters } from './useBoosters';

export type StoryProps = ViewerValues & {
  ad: StoryAd;
  /** The page's place in the list. */
  index: number;
  goToPrevAd: () => void;
  goToNextAd: () => void;
  openOptions: (info: StoryOptions) => void;
};

const IMAGE_SHOW_DURATION = 5000;

const noImages: string[] = [];

export function useStoryParams({
  ad,
  index,
  goToPrevAd,
  goToNextAd,
  openOptions,
  stopProgressIndicator,
  xAxisValue,
  currentStoryIndex,
}: StoryProps) {
  const { currentUser } = useAuth();
  const { width } = useDimensionScreen();
  const { registerClick } = useBoosters();
  const [currentImageIndex, setCurrentImageIndex] = useState(0);
  const [failedImage, setFailedImage] = useState<string | false>(false);
  const progress = useSharedValue(0);
  const images = ad.images ?? noImages;
  const currentImage = images[currentImageIndex];
  const login = ad.account?.login;

  const runToEnd = (duration = IMAGE_SHOW_DURATION) => {
    'worklet';
    progress.value = withTiming(1, { duration, easing: Easing.linear });
  };

  const showImage = (imageIndex: number) => {
    progress.value = 0;
    runToEnd();
    setCurrentImageIndex(imageIndex);
  };
  const onNextImage = () => {
    if (currentImageIndex + 1 < images.length) {
      showImage(currentImageIndex + 1);
    } else {
      goToNextAd();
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
        cancelAnimation(progress);
      } else if (previous?.isStopped) {
        runToEnd(IMAGE_SHOW_DURATION * (1 - progress.value));
      } else if (!previous?.isCurrent) {
        runToEnd();
      }
    },
  );

  useEffect(() => {
    const next = images.slice(currentImageIndex + 1, currentImageIndex + 3);
    whenIdle(() => prefetchImages(next.map((name) => `${UPLOAD_URI_PATH}${name}`)));
  }, [images, currentImageIndex]);

  // the neighbours of the story in sight stand back a little
  const animatedStylesConainer = useAnimatedStyle(() => {
    const distance = Math.abs(xAxisValue.value - index * width);
    const scale = distance < width ? interpolate(distance, [0, width], [1, 0.8], Extrapolation.CLAMP) : 0;
    return { transform: [{ scale }] };
  });

  const goToAd = () => {
    stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
    if (ad.token) registerClick(ad.token);
    openRoute(ScreenNamesEnum.SUBCATEGORY_AD, {
      id: ad.id,
      images,
      analyticsLocation: AnalyticsLocationsEnum.STORIES,
    });
    addAnalyticsEvent(AnalyticsEventsEnum.STORIES, {
      action: AnalyticsActionsEnum.SUCCESS,
      ad_id: ad.id,
    });
  };

  const goToProfile = () => {
    if (!login) return;
    stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
    openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });
  };

  return {
    images,
    currentImage,
    currentImageIndex,
    progress,
    width,
    animatedStylesConainer,
    isOwnAd: !!currentUser && currentUser.userId === ad.userId,
    loadError: !!currentImage && failedImage === currentImage,
    onImageError: (name: string) => () => setFailedImage(name),
    onPressRefresh: () => setFailedImage(false),
    onNextImage,
    onPrevImage,
    // a finger that rests on a story holds it
    onHold: () => {
      stopProgressIndicator.value = StopProgressValues.TRUE;
    },
    onLetGo: () => {
      if (stopProgressIndicator.value === StopProgressValues.TRUE)
        stopProgressIndicator.value = StopProgressValues.FALSE;
    },
    goToAd,
    goToProfile,
    onOpenOptions: () => openOptions({ id: ad.id, title: ad.title }),
  };
}
