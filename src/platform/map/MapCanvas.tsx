import { type MapRef, Map as NativeMap, type ViewStateChangeEvent } from '@maplibre/maplibre-react-native';
import { useImperativeHandle, useRef, useState } from 'react';
import type { MapCanvasProps, Region } from './types';

const regionOf = ({ zoom, bearing, bounds, userInteraction }: ViewStateChangeEvent): Region => {
  const [west, south, east, north] = bounds;
  return {
    zoom,
    heading: bearing,
    bounds: { ne: [east, north], sw: [west, south] },
    isByUser: userInteraction,
  };
};

/** A vector map without buttons, scale or logo. */
export function MapCanvas({
  label,
  styleUrl,
  scrollEnabled = true,
  zoomEnabled = true,
  pitchEnabled = true,
  rotateEnabled = true,
  onPress,
  onRegionIsChanging,
  onRegionDidChange,
  onStyleDrawn,
  onDrawn,
  ref,
  children,
}: MapCanvasProps) {
  const map = useRef<MapRef>(null);
  const isStyleNew = useRef(false);
  // if the style changes before the first one has loaded, Android loses all shapes on the map
  const [firstStyle, setFirstStyle] = useState<string | undefined>(styleUrl);

  // before the first style has loaded, reading from the map crashes the app on Android
  const read = async <Value,>(readFrom: (loaded: MapRef) => Promise<Value>) =>
    map.current && !firstStyle ? readFrom(map.current).catch(() => undefined) : undefined;

  useImperativeHandle(ref, () => ({
    getZoom: () => read((loaded) => loaded.getZoom()),
    getPosition: ({ x, y }) => read((loaded) => loaded.unproject([x, y])),
  }));

  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      mapStyle={firstStyle ?? styleUrl}
      logo={false}
      compass={false}
      attribution={false}
      scaleBar={false}
      dragPan={scrollEnabled}
      touchZoom={zoomEnabled}
      doubleTapZoom={zoomEnabled}
      doubleTapHoldZoom={zoomEnabled}
      touchPitch={pitchEnabled}
      touchRotate={rotateEnabled}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.lngLat)}
      onRegionIsChanging={({ nativeEvent }) => onRegionIsChanging?.(regionOf(nativeEvent))}
      onRegionDidChange={({ nativeEvent }) => onRegionDidChange?.(regionOf(nativeEvent))}
      onDidFinishLoadingStyle={() => {
        isStyleNew.current = true;
        setFirstStyle(undefined);
      }}
      // called after every change on the map
      onDidFinishRenderingMapFully={() => {
        if (isStyleNew.current) onStyleDrawn?.();
        isStyleNew.current = false;
        onDrawn?.();
      }}
    >
      {children}
    </NativeMap>
  );
}
