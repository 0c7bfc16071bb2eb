import { Image } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import type { ImagesLoadingCache } from '@/config/pictures';
import {
  type ImagePageProps,
  SPACE_BETWEEN_IMAGES,
  useImageGesturesHandlers,
} from './useImageGesturesHandlers';
import { useImageLoader } from './useImageLoader';

type Props = ImagePageProps & { imageUrl: string; imagesLoadingCache?: ImagesLoadingCache };

/** One page. While its picture is measured it turns, closes and shows the header like any other. */
export const ImageLoader = memo(({ imagesLoadingCache, ...page }: Props) => {
  const { loading, imageWidth, imageHeight } = useImageLoader({
    imageUrl: page.imageUrl,
    imagesLoadingCache,
  });

  return loading ? (
    <MeasuredPage {...page} />
  ) : (
    <ImageViewer {...page} imageWidth={imageWidth} imageHeight={imageHeight} />
  );
});

function MeasuredPage(props: ImagePageProps) {
  const { width, height } = props.screenDimension;
  const { allGesturesHandler } = useImageGesturesHandlers({
    ...props,
    imageWidth: width,
    imageHeight: height,
  });

  return (
    <Page {...props} gesture={allGesturesHandler} testID="loading-wrapper">
      <LoadingIndicator size="large" />
    </Page>
  );
}

type ViewerProps = ImagePageProps & { imageUrl: string; imageWidth: number; imageHeight: number };

function ImageViewer({ imageUrl, ...props }: ViewerProps) {
  const { t } = useTranslation();
  const { allGesturesHandler, imageStyles } = useImageGesturesHandlers(props);

  return (
    <Page {...props} gesture={allGesturesHandler} testID="gallery-image-wrapper">
      <Animated.View
        testID="gallery-image"
        accessible
        role="img"
        aria-label={`${t('photo')} ${props.index + 1}`}
        style={imageStyles}
      >
        <Image
          source={imageUrl}
          cachePolicy="memory-disk"
          contentFit="fill"
          loading="eager"
          draggable={false}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Page>
  );
}

type PageProps = ImagePageProps & {
  gesture: ReturnType<typeof useImageGesturesHandlers>['allGesturesHandler'];
  testID: string;
  children: ReactNode;
};

const Page = ({ index, listLength, screenDimension, gesture, testID, children }: PageProps) => (
  <GestureDetector gesture={gesture} touchAction="none">
    <Frame
      testID={testID}
      collapsable={false}
      style={{
        width: screenDimension.width,
        height: screenDimension.height,
        marginRight: index < listLength - 1 ? SPACE_BETWEEN_IMAGES : 0,
      }}
    >
      {children}
    </Frame>
  </GestureDetector>
);

const Frame = styled.View`
  align-items: center;
  justify-content: center;
  overflow: hidden;
`;
