/*
 * Hands the camera's props to the native library and gives the parent a `move` method for single
 * movements.
 */
import { type CameraRef, Camera as NativeCamera } from '@maplibre/maplibre-react-native';
import { useImperativeHandle, useRef } from 'react';
import type { CameraProps } from './types';

const easings = { flyTo: 'fly', easeTo: 'ease' } as const;

/** Controls what its parent map shows. */
export function Camera({ initial, center, zoom, minZoom, maxZoom, bounds, ref }: CameraProps) {
  const camera = useRef<CameraRef>(null);
  // Both are pairs of longitude and latitude, so `maxBounds` below becomes west, south, east,
  // north.
  const { ne, sw } = bounds;

  useImperativeHandle(ref, () => ({
    move: ({ bottomInset = 0, rightInset = 0, mode = 'easeTo', ...stop }) => {
      // Padding shifts the middle: with a `bottomInset` of 200 the target lies 100 above the map's
      // own middle.
      const padding = { top: 0, right: rightInset, bottom: bottomInset, left: 0 };
      camera.current?.setStop({ ...stop, padding, easing: easings[mode] });
    },
  }));

  return (
    <NativeCamera
      ref={camera}
      initialViewState={initial}
      {...(center ? { center, zoom } : { zoom })}
      duration={500}
      easing="ease"
      minZoom={minZoom}
      maxZoom={maxZoom}
      maxBounds={[...sw, ...ne]}
    />
  );
}
