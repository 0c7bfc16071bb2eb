import type { Position } from '@/platform/map/types';

/** The ring must be closed: tiled maps lose pieces of an open one. */
export const closedPolygon = (corners: Position[]): GeoJSON.Polygon => ({
  type: 'Polygon',
  coordinates: [[...corners, ...corners.slice(0, 1)]],
});
