/*
 * Pins down how each kind of form value is converted for the gateway, and which empty values are
 * left out. Every case runs a form with a single feature through `formatFeaturesNew` and compares
 * the value that comes out.
 */
import { FeatureType, PriceMode, Unit } from '@/config/schemaTypes';
import { formatFeaturesNew } from './formatFeaturesNew';

/**
 * A feature that is left out gives an empty list, so `undefined` as the expected value means "not
 * sent".
 */
const sent = (type: FeatureType, value: unknown, isBusiness = false) =>
  formatFeaturesNew({ 30: { type, value } }, false, isBusiness)[0]?.value;

/**
 * More than both limits, so each kind of account has something cut off.
 */
const photos = Array.from({ length: 25 }, (_, index) => `${index}.jpg`);
const unit = Unit.UnitEur;

test.each<[FeatureType, unknown, unknown]>([
  [FeatureType.FeatureTitle, { ro: 'Casă' }, { ro: 'Casă', ru: 'Casă', en: 'Casă' }],
  [FeatureType.FeatureBody, undefined, { ro: '', ru: '', en: '' }],
  [FeatureType.FeatureBoolean, false, undefined],
  [FeatureType.FeatureText, '', undefined],
  [FeatureType.FeatureInt, { value: 0 }, undefined],
  [FeatureType.FeatureInt, { value: '' }, undefined],
  [FeatureType.FeatureFloat, { value: '2.' }, 2],
  [FeatureType.FeatureIntUnit, { unit }, undefined],
  [FeatureType.FeatureIntUnit, { value: 0, unit }, undefined],
  [FeatureType.FeatureFloatUnit, { value: '54.5', unit }, { value: 54.5, unit }],
  [FeatureType.FeatureOptions, { value: 7, translated: 'x' }, 7],
  [FeatureType.FeatureOptions, '', undefined],
  [FeatureType.FeatureIntArray, [1, 2], [1, 2]],
  [FeatureType.FeatureImages, [], []],
  [FeatureType.FeatureVideos, {}, {}],
  [
    FeatureType.FeatureMapPoint,
    { lat: 47, lon: 28, zoom: 11, addrText: 'x' },
    { lat: 47, lon: 28, zoom: 11, bearing: 0, pitch: 0 },
  ],
  [
    FeatureType.FeaturePrice,
    { type: 'x', value: 5, mode: PriceMode.PmFixed, measurement: unit },
    { value: 5, mode: PriceMode.PmFixed },
  ],
  [
    FeatureType.FeaturePrice,
    { value: '5', mode: PriceMode.PmFrom, measurement: unit },
    { value: 5, mode: PriceMode.PmFrom, measurement: unit },
  ],
])('%s %j is sent as %j', (type, value, expected) => {
  // `toEqual` ignores keys whose value is undefined, so the fixed price case doesn't tell an
  // absent `measurement` from an undefined one.
  expect(sent(type, value)).toEqual(expected);
});

test('business accounts send twenty photos, others ten', () => {
  expect(sent(FeatureType.FeatureImages, photos)).toHaveLength(10);
  expect(sent(FeatureType.FeatureImages, photos, true)).toHaveLength(20);
});
