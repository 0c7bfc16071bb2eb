/*
 * Checks which values count as filled in by the seller, one feature at a time, and then the
 * threshold for keeping a draft.
 */
import type { AdFormValues } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { getRequiredFields, isWorthKeeping } from './getRequiredFields';

/**
 * Unless told otherwise, every feature passed in is also required.
 */
const filled = (
  formValues: AdFormValues,
  requiredFeatures = Object.fromEntries(Object.keys(formValues).map((id) => [id, true] as const)),
) => ({ formValues, requiredFeatures });

// The contacts and the offer type have values but don't count, because the form fills them in
// itself. The empty map point counts only through what formatFeaturesNew makes of it.
test.each<[FeatureType, unknown, boolean]>([
  [FeatureType.FeatureTitle, { ro: '', ru: '' }, false],
  [FeatureType.FeatureTitle, { ru: 'Дом' }, true],
  [FeatureType.FeaturePrice, { unit: 'UNIT_EUR' }, false],
  [FeatureType.FeaturePrice, { value: 5 }, true],
  [FeatureType.FeatureVideos, {}, false],
  [FeatureType.FeatureImages, [], true],
  [FeatureType.FeatureMapPoint, undefined, true],
  [FeatureType.FeatureOptions, '', false],
  [FeatureType.FeatureOptions, { value: 7 }, true],
  [FeatureType.FeatureContacts, { phone_numbers: ['373'], without_number: false }, false],
  [FeatureType.FeatureOfferType, { value: 776 }, false],
])('%s %j counts as filled in: %s', (type, value, isFilled) => {
  // The key 30 becomes a string in the object, yet the result holds the number.
  expect(getRequiredFields(filled({ 30: { type, value } }))).toEqual(isFilled ? [30] : []);
});

test('three required features are worth keeping', () => {
  const text = { type: FeatureType.FeatureText, value: 'a' };
  expect(isWorthKeeping(filled({ 30: text, 31: text }))).toBe(false);
  expect(isWorthKeeping(filled({ 30: text, 31: text, 32: text }))).toBe(true);
  // Three are filled in but only two are required, and 2 is below the threshold of 3.
  expect(isWorthKeeping(filled({ 30: text, 31: text, 32: text }, { 30: true, 31: true }))).toBe(false);
});
