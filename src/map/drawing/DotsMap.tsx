import { useContext, useRef, useState } from 'react';
import { MAP_CAMERA_DEFAULTS } from '@/config/map';
import type { Position, Region } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { MapCamera } from '../MapCamera';
import { MapView, type MapViewType } from '../MapView';
import { DrawDotsTool } from './DrawDotsTool';
import { MapDotsPolygon } from './MapDotsPolygon';

/** An area as its keeper stores it. */
export type DotsFeature = {
  center_lat: number;
  center_lon: number;
  coordinates: Position[];
  pitch: number;
  bearing: number;
  zoom: string | number;
  type: 'linestring';
};

type Props = {
  mapViewType: MapViewType;
  handleMapMove: (region: Region) => void;
  /** Gets the whole area after every new corner. */
  setDots?: (area: DotsFeature) => void;
  currentFeature?: Partial<DotsFeature>;
};

const UNKNOWN_ZOOM = 10;

/** An area whose corners are tapped one after the other. */
export function DotsMap({ mapViewType, handleMapMove, setDots, currentFeature = {} }: Props) {
  const { mapViewRef } = useContext(MapContext);
  const [isDrawDots, setIsDrawDots] = useState(false);
  const [dots, showDots] = useState(currentFeature.coordinates ?? []);
  // two quick taps come from the same drawing
  const latestDots = useRef(dots);
  const { center_lon: lon, center_lat: lat, zoom } = currentFeature;

  const keepDots = (next: Position[]) => {
    latestDots.current = next;
    showDots(next);
  };

  const handleDrawDotsMode = (isOn: boolean) => {
    keepDots([]);
    setIsDrawDots(isOn);
  };

  const addDot = async (dot: Position) => {
    const coordinates = [...latestDots.current, dot];
    keepDots(coordinates);
    const present = await mapViewRef.current?.getZoom();
    setDots?.({
      center_lat: dot[1],
      center_lon: dot[0],
      coordinates,
      pitch: 0,
      bearing: 0,
      zoom: present === undefined ? UNKNOWN_ZOOM : String(Math.round(present)),
      type: 'linestring',
    });
  };

  return (
    <>
      <MapView
        mapViewType={mapViewType}
        scrollEnabled={!isDrawDots}
        zoomEnabled={!isDrawDots}
        pitchEnabled={!isDrawDots}
        rotateEnabled={!isDrawDots}
        onPress={(position) => isDrawDots && addDot(position)}
        onRegionIsChanging={(region) => region.isByUser && handleMapMove(region)}
      >
        <MapCamera
          initial={{
            center: lon && lat ? [lon, lat] : MAP_CAMERA_DEFAULTS.center,
            zoom: Number(zoom) || MAP_CAMERA_DEFAULTS.zoom,
          }}
        />
        <MapDotsPolygon polygonCoords={dots} />
      </MapView>
      <DrawDotsTool isDrawDots={isDrawDots} handleDrawDotsMode={handleDrawDotsMode} />
    </>
  );
}
