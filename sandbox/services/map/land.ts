import { capital, localities } from '../../catalogue/places.ts';
import { hash } from '../../seed/random.ts';
import { type Point, streets } from './streets.ts';

// The map's data as GeoJSON: longitude comes first.
type Pair = [number, number];

const rounded = ([lon, lat]: Pair): Pair => [Number(lon.toFixed(5)), Number(lat.toFixed(5))];

const feature = (type: string, coordinates: unknown, properties: object = {}) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
});
const collection = (features: unknown[]) => ({ type: 'FeatureCollection', features });

/** The length of a degree of longitude, compared with one of latitude. */
const longitudeScale = Math.cos((47 * Math.PI) / 180);

/** The point at a distance, in degrees of latitude, and an angle. */
const pointAt = ({ lat, lon }: Point, distance: number, angle: number): Pair => [
  lon + (distance * Math.cos(angle)) / longitudeScale,
  lat + distance * Math.sin(angle),
];

// biome-ignore format: pairs read better in lines
const prut: Pair[] = [
  [26.62, 48.26], [27.0, 48.1], [27.25, 47.72], [27.58, 47.45], [27.8, 47.15], [28.08, 46.97], [28.23, 46.65],
  [28.1, 46.4], [28.13, 46.1], [28.17, 45.75], [28.2, 45.47],
];
// biome-ignore format: pairs read better in lines
const nistru: Pair[] = [
  [27.5, 48.47], [27.85, 48.38], [28.1, 48.24], [28.32, 48.16], [28.55, 48.08], [28.85, 47.85], [28.95, 47.6],
  [29.13, 47.45], [29.07, 47.27], [29.3, 47.1], [29.5, 46.88], [29.65, 46.72], [29.95, 46.52], [30.2, 46.38],
];
// biome-ignore format: pairs read better in lines
const country: Pair[] = [
  ...prut, [28.5, 45.6], [28.75, 45.95], [28.95, 46.1], [28.95, 46.45], [29.4, 46.42], [29.95, 46.52], [29.9, 46.85],
  [29.6, 47.1], [29.55, 47.4], [29.2, 47.6], [29.2, 47.92], [28.9, 48.0], ...nistru.slice(0, 5).reverse(), [27.0, 48.36],
  [26.62, 48.26],
];

const radiusOf = (id: number) => (id === capital ? 0.055 : 0.014);

const towns = localities.map((town) => ({
  ...town,
  radius: radiusOf(town.id),
  angle: hash(`${town.id} turned`) * Math.PI,
}));

/** An uneven circle. */
const townArea = ({ id, radius, ...centre }: (typeof towns)[number]) => {
  const corners = Array.from({ length: 24 }, (_, i) => {
    const distance = radius * (0.9 + 0.25 * hash(`${id} edge ${i}`));
    return rounded(pointAt(centre, distance, (i / 24) * 2 * Math.PI));
  });
  return feature('Polygon', [[...corners, corners[0]]]);
};

/** A grid of side streets without names. */
const townGrid = ({ id, radius, angle, ...centre }: (typeof towns)[number]) => {
  const gap = id === capital ? 0.0022 : 0.0016;
  const count = Math.floor(radius / gap);
  const lines = Array.from({ length: 2 * count + 1 }, (_, i) => (i - count) * gap).flatMap((offset) => {
    const half = Math.sqrt(radius ** 2 - offset ** 2) * 0.95;
    return [angle, angle + Math.PI / 2].map((direction) => {
      const [lon, lat] = pointAt(centre, offset, direction + Math.PI / 2);
      return [pointAt({ lat, lon }, -half, direction), pointAt({ lat, lon }, half, direction)].map(rounded);
    });
  });
  return feature('MultiLineString', lines);
};

const distanceBetween = (a: Point, b: Point) => Math.hypot(a.lat - b.lat, (a.lon - b.lon) * longitudeScale);

/** Roads from every town to the capital, through the towns between. */
const highways = () => {
  const centre = localities.find(({ id }) => id === capital)!;
  return localities
    .filter(({ id }) => id !== capital)
    .map((town) => {
      const next = localities
        .filter((other) => distanceBetween(other, centre) < distanceBetween(town, centre))
        .sort((a, b) => distanceBetween(a, town) - distanceBetween(b, town))[0]!;
      const bend = (hash(`${town.id} bend`) - 0.5) * 0.4 * distanceBetween(town, next);
      const middle = { lon: (town.lon + next.lon) / 2 + bend, lat: (town.lat + next.lat) / 2 - bend / 2 };
      const curve = Array.from({ length: 13 }, (_, i) => {
        const t = i / 12;
        const at = (axis: keyof Point) =>
          (1 - t) ** 2 * next[axis] + 2 * t * (1 - t) * middle[axis] + t ** 2 * town[axis];
        return rounded([at('lon'), at('lat')]);
      });
      return feature('LineString', curve);
    });
};

/** The line between the houses of both sides. */
const namedStreet = ({ name, houses }: (typeof streets)[number]) => {
  const ends = [houses.slice(0, 2), houses.slice(-2)].map(([one, other]) =>
    rounded([(one!.at.lon + other!.at.lon) / 2, (one!.at.lat + other!.at.lat) / 2]),
  );
  return feature('LineString', ends, { name: name.ro });
};

/** Houses as short lines along the street, which the style draws as thick as a house is deep. */
const housesOf = ({ houses }: (typeof streets)[number]) => {
  // every second house is on the same side
  const [first, next] = [houses[0]!.at, houses[2]!.at];
  const [lon, lat] = [(next.lon - first.lon) / 5, (next.lat - first.lat) / 5];
  return feature(
    'MultiLineString',
    houses.map(({ at }) => [rounded([at.lon - lon, at.lat - lat]), rounded([at.lon + lon, at.lat + lat])]),
  );
};

/** Fields and woods as a patchwork; each patch has one colour. */
const fields = () =>
  Array.from({ length: 42 * 34 }, (_, i) => {
    const [column, row] = [i % 42, Math.floor(i / 42)];
    const corner = (x: number, y: number): Pair =>
      rounded([26.4 + x * 0.1 + hash(`${x} ${y}`) * 0.06, 45.3 + y * 0.1 + hash(`${y} ${x}`) * 0.06]);
    const ring = [
      corner(column, row),
      corner(column + 1, row),
      corner(column + 1, row + 1),
      corner(column, row + 1),
    ];
    return feature('Polygon', [[...ring, ring[0]]], { shade: Math.floor(hash(`field ${i}`) * 5) });
  });

/** The map's layers, created at their first request. */
export const land: Record<string, () => object> = {
  country: () => feature('Polygon', [country]),
  rivers: () => feature('MultiLineString', [prut, nistru]),
  fields: () => collection(fields()),
  towns: () => collection(towns.map(townArea)),
  'town-names': () =>
    collection(
      towns.map(({ id, title, lat, lon }) =>
        feature('Point', [lon, lat], { name: title.ro, isCapital: id === capital }),
      ),
    ),
  highways: () => collection(highways()),
  'side-streets': () => collection(towns.map(townGrid)),
  streets: () => collection(streets.map(namedStreet)),
  houses: () => collection(streets.map(housesOf)),
};
