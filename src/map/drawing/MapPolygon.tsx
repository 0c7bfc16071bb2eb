/*
 * Draws a stroke as an open dashed line, or as a closed and filled area when `showFillLayer` is
 * set.
 */
import { Shape } from '@/platform/map/Shape';
import type { Position, ShapeLayer } from '@/platform/map/types';
import { closedPolygon } from '../closedPolygon';

type Props = { polygonCoords: Position[]; showFillLayer: boolean };

const color = '#fbb03b';

const outline: ShapeLayer[] = [
  {
    id: 'lineId',
    type: 'line',
    paint: { 'line-width': 2, 'line-dasharray': [2, 2], 'line-color': color },
  },
];
/**
 * Reuses the outline's layer, so the border looks the same before and after the fill appears.
 */
const area: ShapeLayer[] = [
  ...outline,
  { id: 'polygonFillLayer', type: 'fill', paint: { 'fill-color': color, 'fill-opacity': 0.3 } },
];

/** With fewer corners nothing is drawn. */
export const MIN_CORNERS = 4;

/** The area that the user has drawn. */
export const MapPolygon = ({ polygonCoords, showFillLayer }: Props) =>
  polygonCoords.length < MIN_CORNERS ? null : (
    <Shape
      id="lineShape"
      data={showFillLayer ? closedPolygon(polygonCoords) : { type: 'LineString', coordinates: polygonCoords }}
      layers={showFillLayer ? area : outline}
    />
  );
