import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';

/** A pressed tab says that it is open now; one that a link or the way back has opened is announced here. */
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
