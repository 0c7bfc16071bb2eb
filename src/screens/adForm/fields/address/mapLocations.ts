import type { Centroid } from '@/api/rest/addresses';
import type { MapLocation } from '@/config/adFormTypes';

const FOUND_ZOOM = 18;
const TYPED_ZOOM = 6;

/** Where a street or a house lies; the place chosen before when the map service doesn't know. */
export function locationOf(
  centroid: Centroid | null | undefined,
  former?: MapLocation,
): MapLocation | undefined {
  const known = centroid ?? former;
  const [lat, lon] = [Number(known?.lat), Number(known?.lon)];
  return lat && lon ? { lat, lon, pitch: 0, bearing: 0, zoom: FOUND_ZOOM } : undefined;
}

/** An address that the map service doesn't know keeps its words. */
export const typedLocation = (former: MapLocation | undefined, addrText: string): MapLocation => ({
  ...former,
  addrText,
  zoom: TYPED_ZOOM,
});
