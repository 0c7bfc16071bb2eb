import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/**
 * The page that fills most of the screen. After a drag the browser's pager moves on for a second before it tells that
 * another page has the focus: its tab would be marked that late, and presses on the page lost.
 */
export function useVisiblePage(position: Animated.AnimatedInterpolation<number>, index: number) {
  const [visible, setVisible] = useState(index);
  const place = useRef(index);

  useEffect(() => {
    setVisible(index);
    // after a press on a tab its page still has to come
    let hasArrived = Math.round(place.current) === index;
    const follower = new Animated.Value(place.current);
    follower.addListener(({ value }) => {
      place.current = value;
      hasArrived ||= Math.round(value) === index;
      if (hasArrived) setVisible(Math.round(value));
    });
    // a value that only follows another one tells its listeners what the other doesn't
    Animated.timing(follower, { toValue: position, duration: 0, useNativeDriver: false }).start();
    return () => follower.stopAnimation();
  }, [position, index]);

  return visible;
}
