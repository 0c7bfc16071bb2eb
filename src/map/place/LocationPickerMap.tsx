/*
 * Shows a map on which a press picks a place. The press is only reported; the pin moves when the
 * caller passes the place back as `mapCentroid`. Region events keep the latest zoom in a ref, so
 * that it can go along with the click without a render for each camera step.
 */
import { useRef } from 'react';
import { CHISINAU_CENTER_COORDINATE, MAP_CAMERA_DEFAULTS } from '@/config/map';
import { Pictures } from '@/platform/map/Pictures';
import { Shape } from '@/platform/map/Shape';
import type { Position, Region, ShapeLayer } from '@/platform/map/types';
import { MapCamera } from '../MapCamera';
import { MapView, type MapViewType } from '../MapView';

export type MapClick = { lat: number; lon: number; zoomLevel: number };

type Props = {
  mapCentroid?: Position;
  handleMapClick?: (click: MapClick) => void;
  mapViewType: MapViewType;
  handleMapMove: (region: Region) => void;
  zoom?: number;
};

/**
 * The key is the name that `icon-image` refers to below.
 */
const pictures = { pin: require('../pictures/pin.png') };

const pinLayers: ShapeLayer[] = [
  {
    id: 'singleMarker',
    type: 'symbol',
    layout: { 'icon-image': 'pin', 'icon-anchor': 'bottom', 'icon-allow-overlap': true },
  },
];

/** Reports the pressed place. The caller then passes it as the new centre. */
export function LocationPickerMap({ mapCentroid, handleMapClick, mapViewType, handleMapMove, zoom }: Props) {
  const zoomLevel = useRef<number>(undefined);
  // The fallback only centres the camera; no pin is drawn until a place is given.
  const center = mapCentroid ?? CHISINAU_CENTER_COORDINATE;

  const watch = (region: Region) => {
    zoomLevel.current = region.zoom;
    handleMapMove(region);
  };

  const press = ([lon, lat]: Position) => {
    // Before the first region event the zoom is unknown, and the press is ignored. The order also
    // changes here: [28.8, 47] becomes `lat` 47 and `lon` 28.8.
    if (zoomLevel.current !== undefined) handleMapClick?.({ lat, lon, zoomLevel: zoomLevel.current });
  };

  return (
    <MapView mapViewType={mapViewType} onPress={press} onRegionIsChanging={watch} onRegionDidChange={watch}>
      <MapCamera initial={{ center, zoom: zoom ?? MAP_CAMERA_DEFAULTS.zoom }} center={center} zoom={zoom} />
      {mapCentroid && (
        <Pictures pictures={pictures}>
          <Shape
            id="singleMarkerSourceId"
            data={{ type: 'Point', coordinates: mapCentroid }}
            layers={pinLayers}
          />
        </Pictures>
      )}
    </MapView>
  );
}
