/*
 * Drives the browser's map by effects and draws nothing itself. The effects run in their written
 * order: the map jumps to its start, gets its limits, then follows `center` and `zoom`. These and
 * the `move` method both store their goal in `target`, so that a resize can complete a running
 * animation at once.
 */
import type { EaseToOptions } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useMapHost } from './host.web';
import type { CameraProps } from './types';

/** Milliseconds. */
const DURATION = 500;

export function Camera({ initial, center, zoom, minZoom, maxZoom, bounds, ref }: CameraProps) {
  const { map } = useMapHost();
  // Keeps the first value, otherwise a new `initial` object would make the map jump back.
  const [start] = useState(initial);
  const isPlaced = useRef(false);
  const target = useRef<EaseToOptions>({});

  // before the limits are set: they would move the map
  useEffect(() => void map.jumpTo(start), [map, start]);

  useEffect(() => {
    map.setMinZoom(minZoom);
    map.setMaxZoom(maxZoom);
    map.setMaxBounds([bounds.sw, bounds.ne]);
  }, [map, minZoom, maxZoom, bounds]);

  useEffect(() => {
    // At the first run the map is already at `start`, so it moves only if the props differ. Arrays
    // are compared as text, such as '8,47'.
    const isElsewhere = zoom !== start.zoom || `${center}` !== `${start.center}`;
    target.current = { center, zoom };
    if (isPlaced.current || isElsewhere) map.easeTo({ center, zoom, duration: DURATION });
    isPlaced.current = true;
  }, [map, start, center?.[0], center?.[1], zoom]);

  useEffect(() => {
    // a running animation would end beside the middle of the new size, as when the phone is turned
    const skipAnimation = () => {
      if (map.isEasing()) map.easeTo({ ...target.current, duration: 0 });
    };
    map.on('resize', skipAnimation);
    return () => void map.off('resize', skipAnimation);
  }, [map]);

  useImperativeHandle(
    ref,
    () => ({
      move: ({ mode, bottomInset = 0, rightInset = 0, ...to }) => {
        const options = { ...to, offset: [-rightInset / 2, -bottomInset / 2] as [number, number] };
        target.current = options;
        if (mode === 'flyTo') map.flyTo(options);
        else map.easeTo(options);
      },
    }),
    [map],
  );

  return null;
}
