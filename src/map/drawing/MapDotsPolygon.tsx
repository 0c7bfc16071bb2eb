/*
 * Draws a pin on each corner and, from the first corner on, a dashed and filled shape through
 * `closedPolygon`. With exactly two corners there is no surface to fill yet, so a plain line
 * between them is added.
 */
import styled, { useTheme } from 'styled-components/native';
import { Pin } from '@/platform/map/Pin';
import { Shape } from '@/platform/map/Shape';
import type { Position, ShapeLayer } from '@/platform/map/types';
import { closedPolygon } from '../closedPolygon';

const color = '#fbb03b';
const line = { 'line-width': 1, 'line-dasharray': [1, 1], 'line-color': color };

/**
 * At two corners both shapes are on the map together, so this layer has an id of its own.
 */
const segmentLayers: ShapeLayer[] = [{ id: 'linelayer1', type: 'line', paint: line }];
const areaLayers: ShapeLayer[] = [
  { id: 'lineId', type: 'line', paint: line },
  { id: 'polygonFillLayer', type: 'fill', paint: { 'fill-color': color, 'fill-opacity': 0.3 } },
];

const anchor = { x: 0.48, y: 1.4 };

/** The tapped corners, and the area between them. */
export function MapDotsPolygon({ polygonCoords }: { polygonCoords: Position[] }) {
  const { shadow } = useTheme();
  return (
    <>
      {polygonCoords.map((position, i) => (
        <Pin key={i} position={position} anchor={anchor}>
          <Dot style={{ boxShadow: shadow.shadow4px }} />
        </Pin>
      ))}
      {polygonCoords.length === 2 && (
        <Shape id="line1" data={{ type: 'LineString', coordinates: polygonCoords }} layers={segmentLayers} />
      )}
      {polygonCoords.length > 0 && (
        <Shape id="lineShape" data={closedPolygon(polygonCoords)} layers={areaLayers} />
      )}
    </>
  );
}

const Dot = styled.View`
  width: 7px;
  height: 7px;
  border: 1.5px solid white;
  border-radius: 4px;
  background-color: ${color};
`;
