/*
 * Stacks a dark backdrop, a horizontal list of pages and a header. The position lives in the
 * shared values of useGalleryScrollViewHandler: each page receives them as motion and changes them
 * by gestures, while the list has its own scrolling switched off and is moved by the hook. The
 * header's turn and the handle given to the parent are the same function, so buttons and keyboard
 * obey the same limits.
 */
import { type Ref, useCallback, useImperativeHandle } from 'react';
import Animated, { FadeIn, FadeInDown } from 'react-native-reanimated';
import styled from 'styled-components/native';
import type { ImagesLoadingCache } from '@/config/pictures';
import { GalleryHeader } from './GalleryHeader';
import { ImageLoader } from './ImageLoader';
import { useGalleryScrollViewHandler } from './useGalleryScrollViewHandler';

/** Turns pages without a drag, for keyboards and screen readers. */
export type GalleryPages = { turn: (step: 1 | -1) => void };

type Props = {
  ref?: Ref<GalleryPages>;
  images: string[];
  /** The page shown first, counted from one. */
  parentIndex: number;
  onClose: () => void;
  /**
   * Receives the page counted from one, as soon as a page change passes the halfway point, not
   * when it settles.
   */
  onChangeIndex?: (index: number) => void;
  imagesLoadingCache?: ImagesLoadingCache;
};

const ENTERING_TIME = 250;

/**
 * Addresses can repeat, for example when several pictures fall back to the same placeholder file,
 * so the index serves as the key.
 */
const keyExtractor = (_: string, index: number) => String(index);

export function ZoomGallery({ ref, images, parentIndex, onClose, onChangeIndex, imagesLoadingCache }: Props) {
  const {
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
  } = useGalleryScrollViewHandler({ parentIndex, total: images.length, onChangeIndex });
  // Without a dependency list the handle is renewed after each render. It has to be, because turn
  // is a new function each time and closes over the current total.
  useImperativeHandle(ref, () => ({ turn }));

  // A new renderItem makes the list render its pages again. The hook keeps motion and onImagePress
  // the same between renders so that toggling the header doesn't cause this by itself.
  const renderItem = useCallback(
    ({ item, index }: { item: string; index: number }) => (
      <ImageLoader
        index={index}
        listLength={images.length}
        imageUrl={item}
        imagesLoadingCache={imagesLoadingCache}
        screenDimension={screenDimension}
        motion={motion}
        onClose={onClose}
        onImagePress={onImagePress}
      />
    ),
    [images, imagesLoadingCache, screenDimension, motion, onClose, onImagePress],
  );

  // The backdrop is a sibling of the dragged layer, so it fades in place while the pages move. The
  // list's entrance and the vertical drag both set a transform, hence the separate nested layers
  // for them.
  return (
    <Layer entering={FadeIn.duration(ENTERING_TIME)}>
      <Darkness style={galleryBackgroundScreenStyles} />
      <Layer testID="gallery-wrapper" style={galleryScreenStyles}>
        <Layer entering={FadeInDown.duration(ENTERING_TIME)}>
          <Animated.FlatList
            // after a rotation the list is mounted anew, at the same picture
            key={screenDimension.width}
            testID="gallery-scroll-list"
            ref={listRef}
            horizontal
            scrollEnabled={false}
            data={images}
            keyExtractor={keyExtractor}
            renderItem={renderItem}
            getItemLayout={getItemLayout}
            initialScrollIndex={initialScrollIndex}
            initialNumToRender={3}
            maxToRenderPerBatch={4}
            windowSize={7}
            showsHorizontalScrollIndicator={false}
          />
        </Layer>
        <GalleryHeader
          currentIndex={currentIndex}
          parentIndex={parentIndex}
          total={images.length}
          isShown={isHeaderShown}
          style={countersStyle}
          turn={turn}
          onClose={onClose}
        />
      </Layer>
    </Layer>
  );
}

const Layer = styled(Animated.View)`
  flex: 1;
`;

const Darkness = styled(Animated.View)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: #010101;
`;
