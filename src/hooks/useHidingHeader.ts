import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export const HEADER_HEIGHT = 60;
const HIDES_BELOW = 80;
const DURATION = 200;

/** The header makes room while somebody reads on, and returns as soon as they scroll up. */
export function useHidingHeader() {
  const offset = useSharedValue(0);
  const isShown = useRef(true);
  const position = useRef(0);

  const show = (shown: boolean) => {
    isShown.current = shown;
    offset.set(withTiming(shown ? 0 : -HEADER_HEIGHT, { duration: DURATION }));
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (isShown.current && y > HIDES_BELOW && y > position.current) show(false);
    else if (!isShown.current && (y < position.current || y <= 0)) show(true);
    position.current = y;
  };

  const headerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return { onScroll, headerStyle };
}
