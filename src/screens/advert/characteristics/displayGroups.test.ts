/*
 * Checks how raw features become rows, and how those rows then become filters for promoted
 * adverts. useGroupsFeatures calls no React hooks, so the tests call it as a plain function.
 */
import { FeatureType as Type } from '@/config/schemaTypes';
import { useBoostersFeatures } from '../recommended/useBoostersFeatures';
import { useGroupsFeatures } from './displayGroups';

/**
 * A feature's id is its index in the group, so ids begin at 0 again in a second group.
 */
const groupOf = (entries: [type: Type, value: unknown][]) => ({
  title: 'General',
  controls: entries.map(([type, value], id) => ({
    type: null,
    title: `Label ${id}`,
    option_title: null,
    with_link: null,
    feature: { id, type, value },
  })),
});

const shown = (...entries: [Type, unknown][]) =>
  useGroupsFeatures([groupOf(entries)]).finalGroups[0]!.controls.map(({ featureValue }) => featureValue);

// The zero horsepower stays because its value is an object, which is truthy, and so is the empty
// array that becomes an empty text. An option without a translation also gives an empty text.
it('formats every type of characteristic, and leaves out missing ones', () => {
  expect(
    shown(
      [Type.FeatureIntUnit, { value: 250, unit: 'UNIT_KILOMETER' }],
      [Type.FeatureFloatUnit, { value: 0, unit: 'UNIT_HORSEPOWER' }],
      [Type.FeatureOptions, { value: 5, translated: 'Dacia' }],
      [Type.FeatureOptions, { value: 5 }],
      [Type.FeatureText, 'Red'],
      [Type.FeatureFloat, 2.5],
      [Type.FeatureBoolean, true],
      [Type.FeatureStringArray, ['ABS', 'ESP']],
      [Type.FeatureIntArray, []],
    ),
  ).toEqual(['250 km', '0 ', 'Dacia', '', 'Red', 2.5, true, 'ABS, ESP', '']);
  // Horsepower has no text in unitsText, so featureValue is "209 " with a trailing space. The
  // amount keeps the unit itself for the page to translate.
  const [power] = useGroupsFeatures([
    groupOf([[Type.FeatureIntUnit, { value: 209, unit: 'UNIT_HORSEPOWER' }]]),
  ]).finalGroups[0]!.controls;
  expect(power).toMatchObject({ featureValue: '209 ', amount: { value: 209, unit: 'UNIT_HORSEPOWER' } });
  // These values are falsy themselves, so their rows are dropped before any formatting.
  expect(
    shown(
      [Type.FeatureBoolean, false],
      [Type.FeatureInt, 0],
      [Type.FeatureText, ''],
      [Type.FeatureOptions, null],
    ),
  ).toEqual([]);
});

// The filters are built from featureValue: a text goes to stringValue, a number to numericValue
// and true to boolValue.
it('filters promoted adverts by the same characteristics, by the type of their values', () => {
  const { finalGroups } = useGroupsFeatures([
    groupOf([
      [Type.FeatureIntUnit, { value: 250, unit: 'UNIT_KILOMETER' }],
      [Type.FeatureInt, 4],
    ]),
    groupOf([[Type.FeatureBoolean, true]]),
  ]);
  expect(useBoostersFeatures(finalGroups).boosterFilterFeatures).toEqual([
    { id: 0, stringValue: '250 km' },
    { id: 1, numericValue: 4 },
    { id: 0, boolValue: true },
  ]);
});
