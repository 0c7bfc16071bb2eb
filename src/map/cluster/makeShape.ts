/*
 * Turns the clusters of a search into GeoJSON points whose properties hold what drawing and
 * pressing a marker need. The text comes first, as the size of the bubble follows from its length.
 * The selection is part of the properties, so a changed selection needs a new shape.
 */
import type { TFunction } from 'i18next';
import { formatPrice } from '@/adverts/prices';
import type { ClustersQuery } from '@/graphql/generated';
import type { Position } from '@/platform/map/types';

export type ClusterPoint = NonNullable<NonNullable<ClustersQuery['clusters']>['points']>[number];

type MarkerType = 'Marker' | 'Cluster';

/** The pressed marker. */
export type MarkerSelection = { markerId: number; visible: boolean; type: MarkerType | '' };

export type MarkerProperties = {
  id: number;
  lon: number;
  lat: number;
  /** "Marker" is one advert, "Cluster" several. */
  type: MarkerType;
  /** "real" opens a list of adverts, "artificial" is a group that only zooms in. */
  origin: 'real' | 'artificial';
  isSelected: boolean;
  adCount: number;
  text: string;
  size: 'S' | 'L';
  hasMinPrice?: true;
};

/**
 * Up to 4 characters fit into S: "25" is S, "10000" is L.
 */
const sizeOf = (text: string) => (text.length > 4 ? 'L' : 'S');

/** The map markers of all clusters that have a price. */
export function makeShape(
  points: ClusterPoint[],
  { markerId, visible }: MarkerSelection,
  t: TFunction,
): GeoJSON.FeatureCollection<GeoJSON.Point, MarkerProperties> {
  const features = points.flatMap(({ id, adCount, centroid, minPrices }) => {
    const [price] = minPrices ?? [];
    // Only the first price counts. If the place is missing, or the price is missing, 0 or
    // negative, the empty array makes flatMap skip the cluster.
    if (!centroid || !price?.value || price.value < 0) return [];

    const isSingle = adCount === 1;
    // One advert shows its price without the fraction, 850.6 as 850; several show their number.
    const text = isSingle
      ? formatPrice({ price: Math.floor(price.value), currency: price.currency ?? '', t })
      : String(adCount);
    // GeoJSON puts the longitude first.
    const coordinates: Position = [centroid.lng, centroid.lat];
    const properties: MarkerProperties = {
      id,
      lon: centroid.lng,
      lat: centroid.lat,
      type: isSingle ? 'Marker' : 'Cluster',
      origin: id === 0 ? 'artificial' : 'real',
      isSelected: visible && markerId === id,
      adCount: adCount ?? 0,
      text,
      size: sizeOf(text),
      ...(isSingle && { hasMinPrice: true }),
    };
    return { type: 'Feature' as const, geometry: { type: 'Point' as const, coordinates }, properties };
  });
  return { type: 'FeatureCollection', features };
}
