import { Marker } from '@maplibre/maplibre-react-native';
import { useState } from 'react';
import { View } from 'react-native';
import type { PinProps } from './types';

const centre = { x: 0.5, y: 0.5 };

/** A view at a position on the map. */
export function Pin({ position, anchor = centre, children }: PinProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  return (
    <Marker
      lngLat={position}
      anchor="top-left"
      // the library's own anchors lie on the view's edges only
      offset={[-anchor.x * width, -anchor.y * height]}
    >
      <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>{children}</View>
    </Marker>
  );
}
