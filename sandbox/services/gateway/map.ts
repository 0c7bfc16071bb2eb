import { inLei } from '../../catalogue/rates.ts';
import { hash } from '../../seed/random.ts';
import { priceOf, searchAdverts } from '../../store/search.ts';
import type { Advert, FilterEntry, State } from '../../store/types.ts';
import type { Input, Resolvers } from './context.ts';

type Point = { lng: number; lat: number };
type Search = {
  filters?: FilterEntry[] | null;
  categoryId?: number | null;
  subcategoryId?: number | null;
  query?: string | null;
};

const placeOf = ({ features }: Advert): Point | null => {
  const place = features[3] as { lat: number; lon: number } | undefined;
  return place ? { lng: place.lon, lat: place.lat } : null;
};

/** A point is inside if a line from it to the east crosses the outline an odd number of times. */
const isInside = ({ lng, lat }: Point, outline: Point[]) =>
  outline.reduce((inside, a, i) => {
    const b = outline[(i + 1) % outline.length]!;
    const crosses =
      a.lat > lat !== b.lat > lat && lng < ((b.lng - a.lng) * (lat - a.lat)) / (b.lat - a.lat) + a.lng;
    return crosses ? !inside : inside;
  }, false);

const find = (state: State, { subcategoryId, categoryId, ...search }: Search) =>
  searchAdverts(state, { ...search, categoryId: subcategoryId || categoryId });

/** Groups adverts that are closer than the distance, so that markers don't overlap. */
function groupByPlace(adverts: Advert[], distance: number) {
  const groups: Advert[][] = [];
  for (const advert of adverts) {
    const { lng, lat } = placeOf(advert)!;
    const near = groups.find(([first]) => {
      const centre = placeOf(first!)!;
      return Math.abs(centre.lng - lng) < distance && Math.abs(centre.lat - lat) < distance / 2;
    });
    if (near) near.push(advert);
    else groups.push([advert]);
  }
  return groups;
}

function minPrices(adverts: Advert[]) {
  const prices = adverts.flatMap((advert) => priceOf(advert) ?? []).sort((a, b) => inLei(a) - inLei(b));
  const first = prices.filter(({ unit }, i) => prices.findIndex((other) => other.unit === unit) === i);
  return first.map(({ unit, value }) => ({ currency: unit.replace('UNIT_', '').toLowerCase(), value }));
}

/**
 * The id depends only on the adverts, so that it stays valid while the map moves. Only the adverts of one building can be
 * listed: other clusters have the id 0, and a press on them zooms in.
 */
function clusterOf(state: State, adverts: Advert[]) {
  const ids = adverts.map(({ id }) => id).sort();
  const buildings = new Set(adverts.map(({ features }) => `${features[8]} ${features[10]} ${features[11]}`));
  const id = buildings.size > 1 ? 0 : 1 + Math.floor(hash(ids.join()) * 2_000_000_000);
  if (id) state.clusters[id] = ids;
  const places = adverts.map((advert) => placeOf(advert)!);
  const mean = (member: keyof Point) => places.reduce((sum, place) => sum + place[member], 0) / places.length;
  return {
    id,
    adCount: adverts.length,
    buildingCount: buildings.size,
    centroid: { lng: mean('lng'), lat: mean('lat') },
    minPrices: minPrices(adverts),
  };
}

export const mapResolvers: Resolvers = {
  Query: {
    clusters(_, { input }: Input<Search & { zoom?: number; polygon?: { points?: Point[] } }>, { state }) {
      const { zoom = 7, polygon, ...search } = input;
      const outline = polygon?.points ?? [];
      const inView = find(state, search).filter((advert) => {
        const place = placeOf(advert);
        return place && (outline.length < 3 || isInside(place, outline));
      });
      // about the width of a marker on the screen
      const groups = groupByPlace(inView, 70 / 2 ** zoom);
      return { points: groups.map((adverts) => clusterOf(state, adverts)) };
    },
    buildingAds(_, { input: { id, ...search } }: Input<Search & { id?: number | null }>, { state }) {
      const ids = new Set(state.clusters[id ?? 0]);
      return { ads: find(state, search).filter((advert) => ids.has(advert.id)) };
    },
  },
};
