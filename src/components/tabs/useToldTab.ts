import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';

/** A pressed tab says that it is open now; one that a link or the way back has opened is told here. */
export function useToldTab(place: number, title: string) {
  const told = useRef(place);

  useEffect(() => {
    if (told.current !== place) announce(title);
    told.current = place;
  }, [place, title]);

  return (pressed: number) => {
    told.current = pressed;
  };
}
