/*
 * Shows a map on which taps become the corners of an area while drawing is on. A tap goes through
 * `addDot`, which stores the corner, redraws the polygon and then hands the whole area to
 * `setDots`. A stored area in `currentFeature` supplies the first corners and the camera's start;
 * later changes to its coordinates aren't taken over, as they only seed the state.
 */
import { useContext, useRef, useState } from 'react';
import { MAP_CAMERA_DEFAULTS } from '@/config/map';
import type { Position, Region } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { MapCamera } from '../MapCamera';
import { MapView, type MapViewType } from '../MapView';
import { DrawDotsTool } from './DrawDotsTool';
import { MapDotsPolygon } from './MapDotsPolygon';

/** An area in the format in which it is stored. */
export type DotsFeature = {
  /**
   * The centre is the corner tapped last, not the middle of the area.
   */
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
  /** Called with the whole area after each new corner. */
  setDots?: (area: DotsFeature) => void;
  currentFeature?: Partial<DotsFeature>;
};

/**
 * Stored when there is no map view to ask for its zoom.
 */
const UNKNOWN_ZOOM = 10;

/** Lets the user mark an area by tapping its corners. */
export function DotsMap({ mapViewType, handleMapMove, setDots, currentFeature = {} }: Props) {
  const { mapViewRef } = useContext(MapContext);
  const [isDrawDots, setIsDrawDots] = useState(false);
  const [dots, setDotsState] = useState(currentFeature.coordinates ?? []);
  // a second quick tap comes before the next render
  const latestDots = useRef(dots);
  const { center_lon: lon, center_lat: lat, zoom } = currentFeature;

  // The ref and the state must change together: `addDot` builds on the ref, while the polygon is
  // drawn from the state.
  const updateDots = (next: Position[]) => {
    latestDots.current = next;
    setDotsState(next);
  };

  // Switching either way drops the corners, so each drawing starts from an empty list.
  const handleDrawDotsMode = (isOn: boolean) => {
    updateDots([]);
    setIsDrawDots(isOn);
  };

  const addDot = async (dot: Position) => {
    const coordinates = [...latestDots.current, dot];
    // This has to come before the `await`. If B is tapped while A still waits for the zoom, B
    // finds [A] in the ref and reports [A, B].
    updateDots(coordinates);
    const currentZoom = await mapViewRef.current?.getZoom();
    // A position is [longitude, latitude], hence index 1 for the latitude. A zoom of 12.6 is
    // stored as the string "13".
    setDots?.({
      center_lat: dot[1],
      center_lon: dot[0],
      coordinates,
      pitch: 0,
      bearing: 0,
      zoom: currentZoom === undefined ? UNKNOWN_ZOOM : String(Math.round(currentZoom)),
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
