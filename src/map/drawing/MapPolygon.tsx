import { Shape } from '@/platform/map/Shape';
import type { Position, ShapeLayer } from '@/platform/map/types';
import { areaOf } from '../areaOf';

type Props = { polygonCoords: Position[]; showFillLayer: boolean };

const color = '#fbb03b';

const outline: ShapeLayer[] = [
  {
    id: 'lineId',
    type: 'line',
    paint: { 'line-width': 2, 'line-dasharray': [2, 2], 'line-color': color },
  },
];
const area: ShapeLayer[] = [
  ...outline,
  { id: 'polygonFillLayer', type: 'fill', paint: { 'fill-color': color, 'fill-opacity': 0.3 } },
];

/** Fewer are no more than a corner. */
export const MIN_CORNERS = 4;

/** What a finger has drawn. */
export const MapPolygon = ({ polygonCoords, showFillLayer }: Props) =>
  polygonCoords.length < MIN_CORNERS ? null : (
    <Shape
      id="lineShape"
      data={showFillLayer ? areaOf(polygonCoords) : { type: 'LineString', coordinates: polygonCoords }}
      layers={showFillLayer ? area : outline}
    />
  );
