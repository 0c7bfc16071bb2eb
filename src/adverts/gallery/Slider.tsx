/*
 * Shows square items side by side at a fixed distance, with a counter over them.
 * `useSliderContent` owns the state: it supplies the items, their size and the current position,
 * and gets the scroll events back through `calcCounterIndex`. The list's layout and its snap
 * points are both computed from the same distance, so a change to an item's width or margin has to
 * go through it.
 */
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';
import { MAX_FREE_IMAGES } from '@/config/limits';
import { MediaPhoto, MediaVideo } from './media';
import type { MediaItem } from './mediaItems';
import { type SliderContentProps, SPACE_BETWEEN_ITEMS, useSliderContent } from './useSliderContent';

type Props = Partial<SliderContentProps> & { testID?: string };

/**
 * One shared array, because a literal `[]` as the default would be a new value at every render for
 * whatever compares the props.
 */
const none: never[] = [];

/**
 * An advert's pictures and then its videos, in a horizontal list. A press on a picture opens the full-screen gallery.
 */
export const Slider = ({ images = none, videos = none, ...props }: Props) => (
  <SliderContent images={images} videos={videos} {...props} />
);

/**
 * The position serves as the key, which stays unique even if the same file is listed twice.
 */
const keyExtractor = (_: MediaItem, index: number) => String(index);

function SliderContent({ testID, ...props }: SliderContentProps & { testID?: string }) {
  const {
    mediaItems,
    sliderIndex,
    totalImages,
    calcCounterIndex,
    imgWidth,
    width,
    flatListRef,
    handlePress,
  } = useSliderContent(props);
  // The distance between the starts of two items: with a width of 390 and a gap of 20, items start
  // at 0, 410 and 820.
  const pitch = imgWidth + SPACE_BETWEEN_ITEMS;

  // `getItemLayout` lets the list jump to an item that isn't rendered yet. `index` counts from
  // zero and `position` from one, so with a limit of ten the first locked picture has index 10 and
  // position 11. The counter ignores touches, so a swipe that begins on it still moves the list.
  return (
    <Frame testID={testID} style={{ height: imgWidth }}>
      <FlatList
        ref={flatListRef}
        horizontal
        data={mediaItems}
        keyExtractor={keyExtractor}
        // rows re-render only when this changes
        extraData={`${imgWidth} ${props.isImagesLimited}`}
        renderItem={({ item, index }) => (
          <Item
            style={{
              width: imgWidth,
              height: imgWidth,
              marginRight: index < totalImages - 1 ? SPACE_BETWEEN_ITEMS : 0,
            }}
          >
            {item.type === 'video' ? (
              <MediaVideo item={item} />
            ) : (
              <MediaPhoto
                item={item}
                position={index + 1}
                isLocked={!!props.isImagesLimited && index >= MAX_FREE_IMAGES}
                onPress={handlePress}
              />
            )}
          </Item>
        )}
        getItemLayout={(_, index) => ({ length: pitch, offset: pitch * index, index })}
        initialNumToRender={3}
        windowSize={10}
        showsHorizontalScrollIndicator={false}
        // `pagingEnabled` is for browsers, `snapToOffsets` for phones
        pagingEnabled
        snapToOffsets={mediaItems.map((_, index) => index * pitch)}
        disableIntervalMomentum
        decelerationRate="fast"
        onScroll={calcCounterIndex}
        scrollEventThrottle={300}
        // on phones the last `onScroll` may come before the list stops
        onScrollEndDrag={calcCounterIndex}
        onMomentumScrollEnd={calcCounterIndex}
        style={{ width }}
        // centres the items if they don't fill the width
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
      />
      <Counter pointerEvents="none">
        <CounterText>{`${sliderIndex}/${totalImages}`}</CounterText>
      </Counter>
    </Frame>
  );
}

/**
 * Without the hidden overflow, the pictures would cover the rounded corners.
 */
const Frame = styled.View`
  width: 100%;
  overflow: hidden;
  border-bottom-left-radius: 20px;
  border-bottom-right-radius: 20px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

// in browsers, too, a swipe moves by one item only
const Item = styled.View`
  scroll-snap-align: start;
  scroll-snap-stop: always;
`;

const Counter = styled.View`
  position: absolute;
  bottom: 16px;
  left: 16px;
  padding: 2px 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.labelColor5};
`;

const CounterText = styled(Caption1)`
  letter-spacing: 1.5px;
  color: ${({ theme }) => theme.colors.black};
`;
