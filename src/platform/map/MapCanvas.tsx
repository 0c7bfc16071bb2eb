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

/** A vector map, without anything but itself. */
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
  // Android loses all that is drawn on a map whose style changes before it has ever had one
  const [firstStyle, setFirstStyle] = useState<string | undefined>(styleUrl);

  // asked before that, Android's map ends the app
  const ask = async <Answer,>(question: (drawn: MapRef) => Promise<Answer>) =>
    map.current && !firstStyle ? question(map.current).catch(() => undefined) : undefined;

  useImperativeHandle(ref, () => ({
    getZoom: () => ask((drawn) => drawn.getZoom()),
    getPosition: ({ x, y }) => ask((drawn) => drawn.unproject([x, y])),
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
      // comes after every change of what is drawn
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
