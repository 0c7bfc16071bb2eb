import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/**
 * The page that fills most of the screen. After a drag the browser's pager reports the new page only a second later:
 * until then its tab wouldn't be marked, and presses on the page would be lost.
 */
export function useVisiblePage(position: Animated.AnimatedInterpolation<number>, index: number) {
  const [visible, setVisible] = useState(index);
  const place = useRef(index);

  useEffect(() => {
    setVisible(index);
    // after a press on a tab the pager still moves to its page
    let hasArrived = Math.round(place.current) === index;
    const follower = new Animated.Value(place.current);
    follower.addListener(({ value }) => {
      place.current = value;
      hasArrived ||= Math.round(value) === index;
      if (hasArrived) setVisible(Math.round(value));
    });
    // `position` calls no listeners, but a value that follows it does
    Animated.timing(follower, { toValue: position, duration: 0, useNativeDriver: false }).start();
    return () => follower.stopAnimation();
  }, [position, index]);

  return visible;
}
