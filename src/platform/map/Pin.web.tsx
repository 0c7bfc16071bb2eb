/*
 * Shows children at a position on the browser's map. The library's marker moves a plain element,
 * and a portal renders the children into it, so they keep the React context of their parent.
 */
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { useMapHost } from './host.web';
import type { PinProps } from './types';

const centre = { x: 0.5, y: 0.5 };

export function Pin({ position, anchor = centre, children }: PinProps) {
  const { map, library } = useMapHost();
  const [marker] = useState(() => {
    const element = document.createElement('div');
    // otherwise the library makes it a button with an English label
    element.role = 'none';
    element.ariaLabel = '';
    return new library.Marker({ element, anchor: 'top-left' });
  });

  const [longitude, latitude] = position;
  useEffect(() => {
    marker.setLngLat([longitude, latitude]).addTo(map);
  }, [marker, map, longitude, latitude]);

  useEffect(() => () => void marker.remove(), [marker]);

  // Percentages refer to the children's own size: an anchor of x 0.5 and y 1 shifts them left by
  // half their width and up by their full height, so the middle of their lower edge marks the
  // position.
  return createPortal(
    <div style={{ transform: `translate(${-anchor.x * 100}%, ${-anchor.y * 100}%)` }}>{children}</div>,
    marker.getElement(),
  );
}
