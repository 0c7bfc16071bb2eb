/*
 * Puts together what one page of the viewer needs: the slides from useStoryImages, a scale that
 * follows the scroll, and the handlers for touches and buttons. The handlers here pause and resume
 * through the shared stopProgressIndicator. Holding sets TRUE, which letting go lifts; opening an
 * advert or a profile sets TRUE_BY_NAVIGATE, which letting go leaves alone.
 */
import { useState } from 'react';
import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { StopProgressValues, type StoryAd, type StoryOptions, type ViewerValues } from './storyTypes';
import { useBoosters } from './useBoosters';
import { useStoryImages } from './useStoryImages';

export type StoryProps = ViewerValues & {
  ad: StoryAd;
  /** The page's index in the list. */
  index: number;
  goToPrevAd: () => void;
  goToNextAd: () => void;
  openOptions: (info: StoryOptions) => void;
  /** Whether no page is being turned. */
  isAtRest: () => boolean;
};

/**
 * One shared array, because useStoryImages has an effect that depends on images: a new empty array
 * on each render would run it every time.
 */
const noImages: string[] = [];

/** One page of the viewer: its images, and what its buttons and touches do. */
export function useStoryParams({ ad, openOptions, isAtRest, ...viewer }: StoryProps) {
  const { index, stopProgressIndicator, xAxisValue } = viewer;
  const { currentUser } = useAuth();
  const { width } = useDimensionScreen();
  const { registerClick } = useBoosters();
  // Holds the name of the image that failed, not just a flag, so an error on one image is not
  // shown on the next.
  const [failedImage, setFailedImage] = useState<string | false>(false);
  const images = ad.images ?? noImages;
  const slides = useStoryImages({ ...viewer, images });
  const currentImage = images[slides.currentImageIndex];
  const login = ad.account?.login;

  // neighbouring pages are drawn smaller
  const animatedStylesConainer = useAnimatedStyle(() => {
    const distance = Math.abs(xAxisValue.value - index * width);
    // At width 400, a page 100 away is drawn at 0.95. From a full page width away the scale is 0,
    // so the page is not visible.
    const scale = distance < width ? interpolate(distance, [0, width], [1, 0.8], Extrapolation.CLAMP) : 0;
    return { transform: [{ scale }] };
  });

  const goToAd = () => {
    // Set before the route opens, so that releasing the press does not start the timer again
    // behind the new screen.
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
    // An advert without an account login has no profile to open, and the story keeps running.
    if (!login) return;
    stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
    openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });
  };

  // isOwnAd asks for a signed-in user first; otherwise a missing user and an advert without userId
  // would match as undefined.
  return {
    images,
    currentImage,
    ...slides,
    width,
    animatedStylesConainer,
    isOwnAd: !!currentUser && currentUser.userId === ad.userId,
    loadError: !!currentImage && failedImage === currentImage,
    // The name is bound when the handler is made, so a late error still belongs to its own image.
    onImageError: (name: string) => () => setFailedImage(name),
    onPressRefresh: () => setFailedImage(false),
    // a long press pauses the story
    onHold: () => {
      stopProgressIndicator.value = StopProgressValues.TRUE;
    },
    // a drag that turns the page also ends the press: then the pager resumes the story
    onLetGo: () => {
      if (isAtRest() && stopProgressIndicator.value === StopProgressValues.TRUE)
        stopProgressIndicator.value = StopProgressValues.FALSE;
    },
    goToAd,
    goToProfile,
    onOpenOptions: () => openOptions({ id: ad.id, title: ad.title }),
  };
}
