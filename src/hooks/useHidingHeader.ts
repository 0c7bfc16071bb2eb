import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useScreenReader } from '@/platform/screenReader';

export const HEADER_HEIGHT = 60;
const HIDES_BELOW = 80;
const DURATION = 200;

/**
 * The header makes room while somebody reads on, and returns as soon as they scroll up, or come to it by keyboard. It
 * stays for a phone's screen reader, which finds nothing that is out of sight.
 */
export function useHidingHeader() {
  const offset = useSharedValue(0);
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
  };

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return { onScroll, header: { style, onFocus: () => show(true) } };
}
