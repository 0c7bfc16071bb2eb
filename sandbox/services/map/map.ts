/*
 * Serves what the map needs: styles, land layers, glyphs, and searches for towns, streets and
 * houses. The layers and the address searches rest on the same `localities` and `streets`, so a
 * house drawn on the map can also be found by its address or position. The view functions shape
 * these records into answers, and names are compared through `plain`, in Romanian and Russian
 * alike.
 */
import { existsSync, readFileSync } from 'node:fs';
import { localities, regions } from '../../catalogue/places.ts';
import { restService } from '../../server/routes.ts';
import { fold } from '../../store/search.ts';
import type { Text } from '../../store/types.ts';
import { land } from './land.ts';
import { type House, type Locality, type Point, type Street, streets } from './streets.ts';
import { styleOf } from './styles.ts';

/** Folds "â" into "î", since Romanian writes the same sound with both. */
const plain = (text: string) => fold(text.replace(/[âÂ]/g, 'î')).trim();

/**
 * The whole name has to match, in either language.
 */
const isNamed = ({ ro, ru }: Text, text: string) => [ro, ru].some((name) => plain(name) === plain(text));
/**
 * Both languages are joined so that one check covers them. An empty text would match every name,
 * so the callers test `wanted` first.
 */
const contains = ({ ro, ru }: Text, text: string) => plain(`${ro} ${ru}`).includes(plain(text));

/**
 * Treats the ground as flat, which is close enough for short distances. A degree of longitude
 * shrinks with the cosine of the latitude: at 47 degrees, 0.01 degrees of it are about 759 metres,
 * against 1113 for latitude.
 */
const metres = (a: Point, b: Point) =>
  Math.hypot((a.lat - b.lat) * 111_320, (a.lon - b.lon) * 111_320 * Math.cos((a.lat * Math.PI) / 180));

/**
 * Gives undefined for an empty list or if even the closest item is farther than `within` metres; a
 * distance of exactly `within` still counts.
 */
const nearest = <T>(list: T[], at: Point, placeOf: (item: T) => Point, within: number): T | undefined => {
  const [first] = list
    .map((item) => ({ item, distance: metres(at, placeOf(item)) }))
    .sort((a, b) => a.distance - b.distance);
  return first && first.distance <= within ? first.item : undefined;
};

/**
 * Leaves out the other fields of a town, so that they don't end up in `centroid`.
 */
const point = ({ lat, lon }: Point) => ({ lat, lon });

const cityView = (locality: Locality) => ({
  id: String(locality.id),
  name: locality.title.ro,
  name_i18n: locality.title,
  is_in: regions.find(({ id }) => id === locality.regionId)?.title.ro,
  centroid: point(locality),
});

/**
 * `buildings` has the same texts that `get_street` compares with its `number` parameter.
 */
const streetView = ({ id, name, locality, houses, centre }: Street) => ({
  id,
  type: 'street',
  name: name.ro,
  parent_name: locality.title.ro,
  count: houses.length,
  selected: false,
  buildings: houses.map(({ number }) => number),
  centroid: centre,
  tags: {},
  name_i18n: name,
});

/**
 * `point` has longitude first, as in GeoJSON, while `centroid` names its coordinates.
 */
const houseView = (street: Street, { number, at }: House) => ({
  type: 'building',
  number,
  location: street.locality.title.ro,
  location_order: 1,
  street_id: street.id,
  street_name: street.name.ro,
  street_tags: {},
  city_tags: {},
  pg_id: `${street.id}-${number}`,
  point: [at.lon, at.lat],
  centroid: at,
});

/** A town that the list lacks, as happens with the real service. */
const unlistedTown = 13863;

/**
 * `location` must be a town's full name; a part of it finds no streets.
 */
const streetsIn = (location: string) => streets.filter(({ locality }) => isNamed(locality.title, location));

const layerTexts = new Map<string, string>();

/** Cached, since the data is large. */
const layerText = (part: string) => {
  // `land[part]!` throws for an unknown part, so the route checks the name before calling this.
  const text = layerTexts.get(part) ?? JSON.stringify(land[part]!());
  layerTexts.set(part, text);
  return text;
};

const glyphs = (font: string, range: string) => {
  // Encoding makes a valid URL of a font name with spaces, such as "Open Sans Regular"; reading
  // the file decodes it again.
  const file = new URL(`./glyphs/${encodeURIComponent(font)}/${encodeURIComponent(range)}`, import.meta.url);
  // there are only files for characters that the texts contain
  return existsSync(file) ? readFileSync(file) : Buffer.alloc(0);
};

export const map = restService('map', {
  'GET /api/tiles/styles/:name/style.json': ({ request: { origin }, params }) => {
    // The style needs absolute addresses, so they are built from the origin of the request itself.
    const style = styleOf(params.name!, `${origin}/map/api/tiles`);
    return style ? { json: style } : { status: 404, json: {} };
  },
  'GET /api/tiles/land/:part.json': ({ params }) =>
    params.part! in land
      ? { type: 'application/json', body: layerText(params.part!) }
      : { status: 404, json: {} },
  'GET /api/tiles/fonts/:font/:range': ({ params }) => ({
    type: 'application/x-protobuf',
    body: glyphs(params.font!, params.range!),
  }),

  'GET /ru/map/webmap/list_cities': ({ request: { query } }) => {
    const wanted = query.get('q') ?? '';
    const found = localities.filter(
      ({ id, title }) => wanted && id !== unlistedTown && contains(title, wanted),
    );
    // Exact names come first: if only `b` matches exactly, 1 - 0 is positive and moves it ahead.
    // The sort is stable, so the rest keep the catalogue's order, and `filter` has made a new
    // array, so the shared list isn't reordered.
    return {
      json: found
        .sort((a, b) => Number(isNamed(b.title, wanted)) - Number(isNamed(a.title, wanted)))
        .map(cityView),
    };
  },

  'GET /ru/map/webmap/search_street': ({ request: { query } }) => {
    const wanted = query.get('q') ?? '';
    const found = streetsIn(query.get('location') ?? '').filter(
      ({ name }) => wanted && contains(name, wanted),
    );
    return {
      json: found
        .sort((a, b) => Number(isNamed(b.name, wanted)) - Number(isNamed(a.name, wanted)))
        .map(streetView),
    };
  },

  'GET /ru/map/webmap/get_street': ({ request: { query } }) => {
    const street = streetsIn(query.get('location') ?? '').find(({ name }) =>
      isNamed(name, query.get('q') ?? ''),
    );
    // Numbers are compared as texts, since some look like "16/1".
    const house = street?.houses.find(({ number }) => number === query.get('number'));
    return { json: street && house ? houseView(street, house) : {} };
  },

  // returns the town, street and house that are near enough: a field only has a town
  'GET /ru/map/webmap/near_address': ({ request: { query } }) => {
    const at = { lat: Number(query.get('lat')), lon: Number(query.get('lon')) };
    const city = nearest(localities, at, point, 12_000);
    // Comparing objects works because each street holds the very object from `localities`. If no
    // town is near, this list is empty, and so no street or house is found either.
    const own = streets.filter(({ locality }) => locality === city);
    const entries = own.flatMap((street) => street.houses.map((house) => ({ street, house })));
    // The nearest house also decides the street. One 300 metres away gives the town and the street
    // but no building, which has to be within 120 metres.
    const close = nearest(entries, at, ({ house }) => house.at, 600);
    const house =
      close && metres(at, close.house.at) <= 120 ? houseView(close.street, close.house) : undefined;
    // Parts that weren't found are left out of the answer, not sent as null.
    return {
      json: {
        ...(city && { city: cityView(city) }),
        ...(close && {
          street: {
            id: close.street.id,
            street_id: close.street.id,
            name: close.street.name.ro,
            location: close.street.locality.title.ro,
            centroid: close.street.centre,
          },
        }),
        ...(house && { building: house }),
      },
    };
  },
});
