/*
 * Shows one place on a map, either as a filled area or, if there are no polygon coordinates, as a
 * tooltip at the centre. The camera gets the same centre twice, as its start and as its target,
 * with a closer zoom for the target. Unlike `DotsMap`, it passes on region changes whether or not
 * the user caused them.
 */
import { Shape } from '@/platform/map/Shape';
import type { Position, Region, ShapeLayer } from '@/platform/map/types';
import { closedPolygon } from '../closedPolygon';
import { MapCamera } from '../MapCamera';
import { MapView, type MapViewType } from '../MapView';
import { MapTooltip } from './MapTooltip';

type Props = {
  mapCentroid?: Position;
  mapViewType: MapViewType;
  handleMapMove: (region: Region) => void;
  tooltipText?: string;
  polygonCoordinates?: Position[];
};

/**
 * Longitude first. It stands in when the caller gives no centre, and the tooltip then points here
 * too.
 */
const capital: Position = [28.833677, 47.023006];

const areaLayers: ShapeLayer[] = [
  {
    id: 'lineId1',
    type: 'line',
    paint: { 'line-width': 2.5, 'line-dasharray': [1, 1], 'line-color': '#e38a43' },
  },
  { id: 'polygonFillLayer1', type: 'fill', paint: { 'fill-color': '#e38a43', 'fill-opacity': 0.4 } },
];

/** An advert's place, marked with its address or as an area. */
export function AdViewMap({
  mapCentroid = capital,
  mapViewType,
  handleMapMove,
  tooltipText = '',
  polygonCoordinates = [],
}: Props) {
  return (
    <MapView mapViewType={mapViewType} onRegionIsChanging={handleMapMove}>
      <MapCamera initial={{ center: mapCentroid, zoom: 15.5 }} center={mapCentroid} zoom={17.5} />
      {polygonCoordinates.length ? (
        <Shape id="lineShape1" data={closedPolygon(polygonCoordinates)} layers={areaLayers} />
      ) : (
        <MapTooltip coordinates={mapCentroid} text={tooltipText} />
      )}
    </MapView>
  );
}
