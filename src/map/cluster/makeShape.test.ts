/*
 * Checks how clusters become map markers and how high the sheet opens for them. Each marker case
 * changes some fields of a cluster with one advert at 850.6 usd and looks at the properties of the
 * resulting feature.
 */
import { i18n, languageReady } from '@/i18n/i18n';
import { getBottomSheetHeight } from './getBottomSheetHeight';
import { type ClusterPoint, makeShape } from './makeShape';

// Returned so that Jest waits for the translations, which the price texts need.
beforeAll(() => languageReady);

const cluster = (changes: Partial<ClusterPoint>): ClusterPoint => ({
  id: 7,
  adCount: 1,
  buildingCount: 1,
  centroid: { lng: 28.8, lat: 47 },
  minPrices: [{ currency: 'usd', value: 850.6 }],
  ...changes,
});

/**
 * Gives undefined when makeShape leaves the cluster out.
 */
const markerOf = (changes: Partial<ClusterPoint>, selection = { markerId: 0, visible: false }) =>
  makeShape([cluster(changes)], { ...selection, type: '' }, i18n.t).features[0]?.properties;

// The size follows from the length of the text: "850 $" has 5 characters and is L, "85 $" has 4
// and is S.
it.each<[string, Partial<ClusterPoint>, object]>([
  ['the whole price of one advert', {}, { text: '850 $', size: 'L', type: 'Marker', origin: 'real' }],
  ['a short price', { minPrices: [{ currency: 'usd', value: 85 }] }, { text: '85 $', size: 'S' }],
  ['how many adverts there are', { adCount: 25 }, { text: '25', size: 'S', type: 'Cluster' }],
  ['a five-digit count', { adCount: 10000 }, { text: '10000', size: 'L' }],
  ['a group that only zooms in', { id: 0, adCount: 9 }, { origin: 'artificial' }],
  ['no known currency', { minPrices: [{ currency: null, value: 5 }] }, { text: 'Negociabil' }],
])('shows %s', (_what, changes, properties) => {
  expect(markerOf(changes)).toMatchObject(properties);
});

it.each([
  ['a price', { minPrices: [] }],
  ['a price above 0', { adCount: 25, minPrices: [{ currency: 'eur', value: 0 }] }],
  ['a place', { centroid: null }],
])('leaves out a cluster without %s', (_what, changes) => {
  expect(markerOf(changes)).toBeUndefined();
});

it('marks the pressed marker while its adverts are open', () => {
  expect(markerOf({}, { markerId: 7, visible: true })?.isSelected).toBe(true);
  expect(markerOf({}, { markerId: 7, visible: false })?.isSelected).toBe(false);
});

// At a card height of 116, a Marker in the grid gets 116 * 2.4 + 100 = 378.4. Three adverts of a
// Cluster would need 448 and stop at 350; none count as one, which gives 216.
it.each([
  ['Marker', 1, true, 216],
  ['Marker', 1, false, 378.4],
  ['Cluster', 0, true, 216],
  ['Cluster', 2, true, 332],
  ['Cluster', 3, true, 350],
  ['Cluster', 1, false, 350],
] as const)(
  'opens the sheet of a %s with %i adverts (as a list: %s) %i px high',
  (type, count, isHorizontalViewType, height) => {
    expect(getBottomSheetHeight({ type, count, isHorizontalViewType, cardHeight: 116 })).toBeCloseTo(height);
  },
);
