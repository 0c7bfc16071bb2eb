import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { MAX_FREE_IMAGES } from '@/config/limits';
import type { ImagesLoadingCache } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { openRoute } from '@/routes/openRoute';
import { measureOnce } from './measureOnce';
import { type AdVideo, fullSizeAddress, type MediaItem, mediaItemsOf } from './mediaItems';

export type SliderContentProps = {
  /** File names. */
  images: string[];
  videos: AdVideo[];
  /** Only the first pictures can be seen in full. */
  isImagesLimited?: boolean;
};

export const SPACE_BETWEEN_ITEMS = 20;

const TABLET_WIDTH = 675;
const MAX_SIZE = 450;

/** The side of a square picture. Wide screens show several side by side, and keep room for the page below. */
export function pictureSize(width: number, isLandscape: boolean) {
  if (isLandscape) return Math.min(width / 2 - 58, MAX_SIZE);
  return width < TABLET_WIDTH ? width : MAX_SIZE;
}

export function useSliderContent({ images, videos, isImagesLimited }: SliderContentProps) {
  const { width, isLandscape } = useDimensionScreen();
  const imgWidth = pictureSize(width, isLandscape);
  const pitch = imgWidth + SPACE_BETWEEN_ITEMS;

  const mediaItems = useMemo(() => mediaItemsOf(images, videos), [images, videos]);
  const imageItems = useMemo(
    () => (isImagesLimited ? images.slice(0, MAX_FREE_IMAGES) : images).map(fullSizeAddress),
    [images, isImagesLimited],
  );

  const flatListRef = useRef<FlatList<MediaItem>>(null);
  const imagesLoadingCache: ImagesLoadingCache = useRef({});
  const [reachedIndex, setSliderIndex] = useState(1);
  // the seller may have removed pictures since
  const sliderIndex = Math.min(reachedIndex, Math.max(mediaItems.length, 1));
  /** The list's own position. If `sliderIndex` differs, the full-screen gallery has changed it. */
  const listPlace = useRef({ position: 1, pitch });

  useLayoutEffect(() => {
    const { position, pitch: previousPitch } = listPlace.current;
    if (position === sliderIndex && previousPitch === pitch) return;
    listPlace.current = { position: sliderIndex, pitch };
    flatListRef.current?.scrollToOffset({ offset: (sliderIndex - 1) * pitch, animated: false });
  }, [sliderIndex, pitch]);

  const currentAddress = imageItems[sliderIndex - 1];
  useEffect(() => {
    if (!currentAddress || imagesLoadingCache.current[currentAddress]) return;
    measureOnce(currentAddress, imagesLoadingCache).catch(() => {});
  }, [currentAddress]);

  const calcCounterIndex = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // in landscape the last items are visible together, and the list can't scroll to any but the first of them
    const end = contentSize.width - layoutMeasurement.width;
    const isHeldAtEnd = contentOffset.x >= end - 1 && (sliderIndex - 1) * pitch > end;
    const position = Math.abs(Math.round(contentOffset.x / pitch)) + 1;
    if (isHeldAtEnd || position === sliderIndex) return;
    listPlace.current = { position, pitch };
    setSliderIndex(position);
  };

  const handlePress = useCallback(
    (position: number) =>
      openRoute(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO, {
        imageItems,
        sliderIndex: position,
        setSliderIndex,
        imagesLoadingCache,
      }),
    [imageItems],
  );

  return {
    mediaItems,
    sliderIndex,
    totalImages: mediaItems.length,
    imageItems,
    calcCounterIndex,
    imgWidth,
    width,
    flatListRef,
    handlePress,
  };
}
