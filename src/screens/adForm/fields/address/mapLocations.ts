import type { Centroid } from '@/api/rest/addresses';
import type { MapLocation } from '@/config/adFormTypes';

const FOUND_ZOOM = 18;
const TYPED_ZOOM = 6;

/** The place of a street or house. If the map service doesn't know it, the previous place. */
export function locationOf(
  centroid: Centroid | null | undefined,
  previous?: MapLocation,
): MapLocation | undefined {
  const known = centroid ?? previous;
  const [lat, lon] = [Number(known?.lat), Number(known?.lon)];
  return lat && lon ? { lat, lon, pitch: 0, bearing: 0, zoom: FOUND_ZOOM } : undefined;
}

/** For an address that the map service doesn't know: the previous place with the typed text. */
export const typedLocation = (previous: MapLocation | undefined, addrText: string): MapLocation => ({
  ...previous,
  addrText,
  zoom: TYPED_ZOOM,
});
