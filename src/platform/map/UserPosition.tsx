/*
 * Passes the position on, longitude first, each time the hook returns new coordinates. The hook
 * runs whatever `isShown` is, so hiding the marker doesn't stop the reports.
 */
import { NativeUserLocation, useCurrentPosition } from '@maplibre/maplibre-react-native';
import { useEffect } from 'react';
import { useEffectEvent } from '../useEffectEvent';
import type { UserPositionProps } from './types';

/** The user's position. */
export function UserPosition({ isShown, minDisplacement, onMove }: UserPositionProps) {
  const { coords } = useCurrentPosition({ minDisplacement }) ?? {};
  const report = useEffectEvent(onMove);

  useEffect(() => {
    if (coords) report([coords.longitude, coords.latitude]);
  }, [coords]);

  return isShown ? <NativeUserLocation /> : null;
}
