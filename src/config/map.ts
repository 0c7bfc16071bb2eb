// Longitude first in every pair.

export const CHISINAU_CENTER_COORDINATE: [number, number] = [28.83368, 47.02301];
/**
 * Opposite corners: `ne` holds the largest longitude and latitude, `sw` the smallest.
 */
export const MAX_BOUNDS: { ne: [number, number]; sw: [number, number] } = { ne: [32, 49], sw: [24, 45] };
export const MAP_MIN_ZOOM = 7;
export const MAP_MAX_ZOOM = 19;
/** The initial position of a map. */
export const MAP_CAMERA_DEFAULTS = { center: CHISINAU_CENTER_COORDINATE, zoom: 7 };
/**
 * A rectangle listed clockwise from its north-west corner; the first point isn't repeated at the
 * end to close it.
 */
export const INITIAL_MAP_POLYGON = {
  points: [
    { lng: 27.75701685427947, lat: 48.40943796400782 },
    { lng: 29.899350817697552, lat: 48.40943796400782 },
    { lng: 29.899350817697552, lat: 45.78123619610122 },
    { lng: 27.75701685427947, lat: 45.78123619610122 },
  ],
};
