import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useScreenReader } from '@/platform/screenReader';

export const HEADER_HEIGHT = 60;
const HIDES_BELOW = 80;
const DURATION = 200;

/**
 * The header hides while the user scrolls down. It returns when they scroll up, or focus it by keyboard. It never hides
 * from a phone's screen reader, which can't reach off-screen elements.
 *
 * `pictureHeight` is for a transparent header over the picture that a page begins with: below that picture the header
 * gets a background, or the page's text would show through it.
 */
export function useHidingHeader(pictureHeight = Number.POSITIVE_INFINITY) {
  const offset = useSharedValue(0);
  const isOverPicture = useSharedValue(true);
  const isRead = useScreenReader();
  const isShown = useRef(true);
  const position = useRef(0);

  const show = (shown: boolean) => {
    isShown.current = shown;
    offset.set(withTiming(shown ? 0 : -HEADER_HEIGHT, { duration: DURATION }));
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (isShown.current && !isRead && y > HIDES_BELOW && y > position.current) show(false);
    else if (!isShown.current && (y < position.current || y <= 0)) show(true);
    position.current = y;
    isOverPicture.set(y <= pictureHeight - HEADER_HEIGHT);
  };

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const backgroundStyle = useAnimatedStyle(() => ({ display: isOverPicture.get() ? 'none' : 'flex' }));

  return { onScroll, header: { style, backgroundStyle, onFocus: () => show(true) } };
}
