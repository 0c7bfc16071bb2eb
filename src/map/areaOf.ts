import type { Position } from '@/platform/map/types';

/** An area ends where it begins: maps that draw it by tiles lose pieces of one that stays open. */
export const areaOf = (corners: Position[]): GeoJSON.Polygon => ({
  type: 'Polygon',
  coordinates: [[...corners, ...corners.slice(0, 1)]],
});
