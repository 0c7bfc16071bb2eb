/*
 * Wraps the platform camera and attaches it to the cameraRef of the surrounding MapContext,
 * through which MapView can move it.
 */
import { useContext } from 'react';
import { MAP_CAMERA_DEFAULTS, MAP_MAX_ZOOM, MAP_MIN_ZOOM, MAX_BOUNDS } from '@/config/map';
import { Camera } from '@/platform/map/Camera';
import type { CameraProps } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';

/**
 * Leaves out the zoom limits and bounds, so that callers can't override them through the spread
 * below.
 */
type Props = Partial<Pick<CameraProps, 'initial' | 'center' | 'zoom'>>;

/** Stays within the country and its surroundings. */
export function MapCamera({ initial = MAP_CAMERA_DEFAULTS, ...props }: Props) {
  const { cameraRef } = useContext(MapContext);

  return (
    <Camera
      ref={cameraRef}
      initial={initial}
      minZoom={MAP_MIN_ZOOM}
      maxZoom={MAP_MAX_ZOOM}
      bounds={MAX_BOUNDS}
      {...props}
    />
  );
}
