import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/**
 * The page that fills most of the screen. After a drag the browser's pager moves on for a second before it tells that
 * another page has the focus: its tab would be marked that late, and presses on the page lost.
 */
export function useNearestPage(position: Animated.AnimatedInterpolation<number>, index: number) {
  const [nearest, setNearest] = useState(index);
  const place = useRef(index);

  useEffect(() => {
    setNearest(index);
    // after a press on a tab its page still has to come
    let isThere = Math.round(place.current) === index;
    const follower = new Animated.Value(place.current);
    follower.addListener(({ value }) => {
      place.current = value;
      isThere ||= Math.round(value) === index;
      if (isThere) setNearest(Math.round(value));
    });
    // a value that only follows another one tells its listeners what the other doesn't
    Animated.timing(follower, { toValue: position, duration: 0, useNativeDriver: false }).start();
    return () => follower.stopAnimation();
  }, [position, index]);

  return nearest;
}
