/*
 * Builds the style document that tells the map's renderer what to load and how to draw it. A name
 * selects a set of colours, `layersOf` turns the set into layers, and `styleOf` adds the sources
 * that these layers use. Source names are the keys of `land`, which also form the addresses of the
 * data, so a layer and its data must use the same key.
 */
import { land } from './land.ts';

/**
 * A fixed set of keys makes the type check fail if a style lacks a colour.
 */
type Colors = Record<
  | 'beyond'
  | 'country'
  | 'town'
  | 'water'
  | 'house'
  | 'sideStreet'
  | 'street'
  | 'streetEdge'
  | 'highway'
  | 'label'
  | 'halo',
  string
>;

/**
 * `street` and `streetEdge` must differ in each set: both colour the source `streets`, and the
 * colour is what tells the two layer ids apart.
 */
const mapColors: Colors = {
  beyond: '#E9E6DF',
  country: '#F6F3EB',
  town: '#ECE8DF',
  water: '#9CCBEA',
  house: '#DCD5C9',
  sideStreet: '#FFFFFF',
  street: '#FFFFFF',
  streetEdge: '#D8D2C4',
  highway: '#F7C767',
  label: '#4A4A4A',
  halo: '#FFFFFF',
};

/**
 * `layersOf` recognises this very object and adds the fields only for it, so a copy of it would be
 * drawn without them.
 */
const satelliteColors: Colors = {
  beyond: '#42583A',
  country: '#4E6640',
  town: '#77786B',
  water: '#29485A',
  house: '#C6BDAE',
  sideStreet: '#96958A',
  street: '#B5B2A6',
  streetEdge: '#6B6C61',
  highway: '#C9C3B0',
  label: '#FFFFFF',
  halo: '#1E2A1C',
};

/**
 * Indexed by the `shade` of a field, which `land` sets from 0 to 4. The number of colours here has
 * to fit that range.
 */
const fieldShades = ['#4E6640', '#5C7346', '#7D8550', '#8D7F52', '#39532F'];

/** Line widths at the zoom levels 10, 14 and 18. */
const lineWidth = (...[far, near, close]: [number, number, number]) => [
  'interpolate',
  ['exponential', 1.6],
  ['zoom'],
  ...[10, far, 14, near, 18, close],
];

const layersOf = (colors: Colors) => {
  // The id includes the colour because a source may be drawn twice, and a style's layer ids must
  // be unique.
  const line = (source: string, color: string, width: unknown, minzoom = 0) => ({
    id: `${source} ${color}`,
    type: 'line',
    source,
    minzoom,
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: { 'line-color': color, 'line-width': width },
  });
  // The id is the source alone, so a source can have only one fill layer. `color` may also be an
  // expression, as for the fields.
  const fill = (source: string, color: unknown) => ({
    id: source,
    type: 'fill',
    source,
    paint: { 'fill-color': color },
  });
  const names = { 'text-color': colors.label, 'text-halo-color': colors.halo, 'text-halo-width': 1.2 };

  // Layers are painted in this order, later ones on top. Streets are drawn twice, first the edge
  // and then a narrower line: at zoom 14 the widths 6.5 and 5 leave 0.75 visible on each side.
  // House lines double with each zoom level, 5.5, 11, 22, 44 and 88, as the map's scale does, so
  // they keep their real size.
  return [
    { id: 'beyond', type: 'background', paint: { 'background-color': colors.beyond } },
    fill('country', colors.country),
    ...(colors === satelliteColors
      ? [fill('fields', ['to-color', ['at', ['get', 'shade'], ['literal', fieldShades]]])]
      : []),
    fill('towns', colors.town),
    line('rivers', colors.water, lineWidth(2, 14, 90)),
    line('side-streets', colors.sideStreet, lineWidth(0.3, 3, 22), 12),
    {
      id: 'houses',
      type: 'line',
      source: 'houses',
      minzoom: 15,
      // nine metres at every zoom level
      paint: {
        'line-color': colors.house,
        'line-width': ['interpolate', ['exponential', 2], ['zoom'], 15, 5.5, 19, 88],
      },
    },
    line('streets', colors.streetEdge, lineWidth(1, 6.5, 32), 11),
    line('highways', colors.highway, lineWidth(1.6, 5, 30)),
    line('streets', colors.street, lineWidth(0.6, 5, 28), 11),
    {
      id: 'street names',
      type: 'symbol',
      source: 'streets',
      minzoom: 14,
      layout: {
        'symbol-placement': 'line',
        'text-field': ['get', 'name'],
        'text-font': ['Open Sans Regular'],
        'text-size': 12,
      },
      paint: names,
    },
    {
      id: 'town names',
      type: 'symbol',
      source: 'town-names',
      maxzoom: 15,
      layout: {
        'text-field': ['get', 'name'],
        'text-font': ['Open Sans Bold'],
        'text-size': ['case', ['get', 'isCapital'], 16, 12],
        'symbol-sort-key': ['case', ['get', 'isCapital'], 0, 1],
      },
      paint: names,
    },
  ];
};

/**
 * The keys are the names in the style's address, so "satelite" has to be requested with this
 * spelling.
 */
const styles: Record<string, Colors> = { map: mapColors, satelite: satelliteColors };

/** The map style with this name; `address` is where this service has its tiles and fonts. */
export function styleOf(name: string, address: string) {
  const colors = styles[name];
  // The route answers an unknown name with status 404.
  if (!colors) return undefined;
  const layers = layersOf(colors);
  // Only sources that a layer draws are listed: the plain map has no `fields` layer, so its style
  // doesn't mention that large source. The background has no source at all, hence the `in` check.
  const used = Object.keys(land).filter((source) =>
    layers.some((layer) => 'source' in layer && layer.source === source),
  );
  // `{fontstack}` and `{range}` stay in the text as they are; the renderer fills them in, for
  // example with "Open Sans Bold" and "0-255", and the result leads to the route for fonts.
  return {
    version: 8,
    name,
    glyphs: `${address}/fonts/{fontstack}/{range}.pbf`,
    sources: Object.fromEntries(
      used.map((source) => [source, { type: 'geojson', data: `${address}/land/${source}.json` }]),
    ),
    layers,
  };
}
