/*
 * Draws the features from makeShape as bubbles with a text and reports the pressed one. The layer
 * expressions read size, text and isSelected from each feature, so a new selection needs new data
 * but no new layers. While the texts are awaited, a second shape draws the same bubbles without
 * them.
 */
import type { ExpressionSpecification, SymbolLayerSpecification } from 'maplibre-gl';
import { Pictures } from '@/platform/map/Pictures';
import { Shape } from '@/platform/map/Shape';
import type { ShapeLayer } from '@/platform/map/types';
import type { MarkerProperties } from './makeShape';

/**
 * The names must match those that icon-image puts together: a selected feature of size S gives
 * BubbleImageOrange + S.
 */
const pictures = {
  BubbleImageBlueL: require('../pictures/bubble-blue-l.png'),
  BubbleImageOrangeL: require('../pictures/bubble-orange-l.png'),
  BubbleImageOrangeS: require('../pictures/bubble-orange-s.png'),
  BubbleImageBlueS: require('../pictures/bubble-blue-s.png'),
};

const isSmall: ExpressionSpecification = ['==', ['get', 'size'], 'S'];
/** Prices in millions of lei need a smaller font to fit into the bubble. */
const isLong: ExpressionSpecification = ['>', ['length', ['get', 'text']], 11];

/**
 * Without the overlap settings the map would hide bubbles that collide.
 */
const bubble: SymbolLayerSpecification['layout'] = {
  'icon-image': [
    'concat',
    ['case', ['==', ['get', 'isSelected'], true], 'BubbleImageOrange', 'BubbleImageBlue'],
    ['get', 'size'],
  ],
  'icon-size': 0.9,
  'icon-anchor': 'bottom',
  'icon-allow-overlap': true,
  'icon-ignore-placement': true,
};

const emptyBubbles: ShapeLayer[] = [{ id: 'emptyBubble', type: 'symbol', layout: bubble }];

/**
 * The first case that holds wins. Size S has at most 4 characters, so it is never long; a text of
 * 12 characters gets font size 11, one of 11 characters still 14.
 */
const layers: ShapeLayer[] = [
  {
    id: 'clusterMarker',
    type: 'symbol',
    layout: {
      ...bubble,
      'text-field': ['get', 'text'],
      'text-size': ['case', isLong, 11, 14],
      'text-font': ['case', isSmall, ['literal', ['Open Sans Bold']], ['literal', ['Open Sans Regular']]],
      // centres the text in the bubble
      'text-offset': [
        'case',
        isSmall,
        ['literal', [-0.08, -1.85]],
        isLong,
        ['literal', [-0.08, -2.01]],
        ['literal', [-0.08, -1.58]],
      ],
      'text-allow-overlap': true,
      'text-ignore-placement': true,
      'text-padding': 0,
    },
    paint: { 'text-color': 'white' },
  },
];

const hitBox = { width: 20, height: 10 };

type Props = {
  shape: GeoJSON.FeatureCollection<GeoJSON.Point, MarkerProperties>;
  /** The map hasn't loaded its fonts yet. */
  isTextAwaited?: boolean;
  onMarkerPress: (marker: MarkerProperties) => void;
};

export function MapMarkers({ shape, isTextAwaited, onMarkerPress }: Props) {
  // Both shapes share data and handler, so a marker can be pressed before its text is drawn.
  const shared = {
    data: shape,
    tolerance: 0.5,
    hitBox,
    // When several markers are hit, the first one counts; an empty list does nothing.
    onPress: ([marker]: GeoJSON.Feature[]) => marker && onMarkerPress(marker.properties as MarkerProperties),
  };

  return (
    <Pictures pictures={pictures}>
      {/* a layer with texts draws nothing until its large font files are loaded */}
      {isTextAwaited && <Shape id="EmptyBubblesSourceId" layers={emptyBubbles} {...shared} />}
      <Shape id="ShapeSourceId" layers={layers} {...shared} />
    </Pictures>
  );
}
