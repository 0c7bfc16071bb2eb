/*
 * Watches the browser's position while mounted, passes on sufficiently large moves and draws a dot
 * there if wanted. The last reported position is the only state: it places the pin and is what the
 * next one is measured against.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useEffectEvent } from '../useEffectEvent';
import { useMapHost } from './host.web';
import { Pin } from './Pin';
import type { Position, UserPositionProps } from './types';

export function UserPosition({ isShown, minDisplacement, onMove }: UserPositionProps) {
  const { library } = useMapHost();
  const [position, setPosition] = useState<Position>();

  // The first position is reported at once. Later distances count from the last report, so small
  // steps add up: with a `minDisplacement` of 10, steps of 4 metres straight ahead are reported at
  // 12.
  const receive = useEffectEvent(({ coords }: GeolocationPosition) => {
    const next: Position = [coords.longitude, coords.latitude];
    const hasMoved =
      !position ||
      library.LngLat.convert(position).distanceTo(library.LngLat.convert(next)) >= minDisplacement;
    if (!hasMoved) return;
    setPosition(next);
    onMove(next);
  });

  useEffect(() => {
    const watch = navigator.geolocation?.watchPosition(receive, () => {});
    return () => navigator.geolocation?.clearWatch(watch);
  }, []);

  return (
    isShown &&
    position && (
      <Pin position={position}>
        <View
          testID="map-user-position"
          style={{
            width: 18,
            height: 18,
            borderWidth: 3,
            borderRadius: 9,
            borderColor: 'white',
            backgroundColor: '#3B75FF',
            boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
          }}
        />
      </Pin>
    )
  );
}
