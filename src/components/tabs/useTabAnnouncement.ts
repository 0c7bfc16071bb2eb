import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';

/**
 * Announces a tab that a link or the back button has opened. Screen readers announce a pressed tab by themselves: call
 * the returned function with its position.
 */
export function useTabAnnouncement(place: number, title: string) {
  const announced = useRef(place);

  useEffect(() => {
    if (announced.current !== place) announce(title);
    announced.current = place;
  }, [place, title]);

  return (pressed: number) => {
    announced.current = pressed;
  };
}
