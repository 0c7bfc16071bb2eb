import { useEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  type ScrollView,
  useWindowDimensions,
} from 'react-native';

/** Scrolls the tab bar to the open tab, which may have been opened by a swipe or a link. */
export function useScrollToTab(focused: number) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<LayoutRectangle[]>([]);
  const { width: windowWidth } = useWindowDimensions();

  const show = () => {
    const place = places.current[focused];
    if (place) strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - windowWidth) / 2) });
  };
  useEffect(show, [focused, windowWidth]);

  const onTabLayout = (position: number, { nativeEvent }: LayoutChangeEvent) => {
    places.current[position] = nativeEvent.layout;
    if (position === focused) show();
  };

  return { strip, onTabLayout };
}
