/*
 * Shows one picture of the full-screen gallery, or a spinner until its size is known.
 * `useImageLoader` finds the size, and `useImageGesturesHandlers` turns it into gestures and the
 * animated style that places the picture. The detector and the views around the content stay
 * mounted through that change, and only the content is swapped.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import type { ImagesLoadingCache } from '@/config/pictures';
import {
  type ImagePageProps,
  SPACE_BETWEEN_IMAGES,
  useImageGesturesHandlers,
} from './useImageGesturesHandlers';
import { useImageLoader } from './useImageLoader';

type Props = ImagePageProps & { imageUrl: string; imagesLoadingCache?: ImagesLoadingCache };

/** One page. Its gestures work while the picture is still being measured, too. */
export const ImageLoader = memo(({ imageUrl, imagesLoadingCache, ...page }: Props) => {
  const { t } = useTranslation();
  // `index` counts from zero, so the label for screen readers adds one.
  const { index, listLength, screenDimension } = page;
  const { loading, imageWidth, imageHeight } = useImageLoader({ imageUrl, imagesLoadingCache });
  // Until the picture is measured, the screen's size stands in for it, so the gestures have usable
  // dimensions from the first render.
  const { allGesturesHandler, imageStyles } = useImageGesturesHandlers({
    ...page,
    imageWidth: loading ? screenDimension.width : imageWidth,
    imageHeight: loading ? screenDimension.height : imageHeight,
  });

  // The gap belongs to the page before it: of three pages, the first two have it and the last
  // doesn't. `touchAction` keeps browsers from scrolling or zooming by themselves, which would
  // take the touches away from the gestures.
  return (
    <GestureDetector gesture={allGesturesHandler} touchAction="none">
      {/* don't replace this view when the picture is measured: that would cancel a running gesture */}
      <View collapsable={false} style={{ paddingRight: index < listLength - 1 ? SPACE_BETWEEN_IMAGES : 0 }}>
        <Frame
          testID={loading ? 'loading-wrapper' : 'gallery-image-wrapper'}
          style={{ width: screenDimension.width, height: screenDimension.height }}
        >
          {loading ? (
            <LoadingIndicator size="large" />
          ) : (
            <Animated.View
              testID="gallery-image"
              accessible
              role="img"
              aria-label={`${t('photo')} ${index + 1}`}
              style={imageStyles}
            >
              <RemoteImage
                source={imageUrl}
                cachePolicy="memory-disk"
                contentFit="fill"
                loading="eager"
                draggable={false}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
          )}
        </Frame>
      </View>
    </GestureDetector>
  );
});

/**
 * Clips an enlarged picture at the screen's edge, so it doesn't reach into the gap or the next
 * page.
 */
const Frame = styled.View`
  align-items: center;
  justify-content: center;
  overflow: hidden;
`;
