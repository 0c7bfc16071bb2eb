/*
 * Tests the two pure functions behind the drop-down page with tables of cases: how options are
 * searched and split into popular and other ones, and which changes a press causes. No rendering
 * or mocks are needed.
 */
import { FeatureTypeId } from '@/config/adForm';
import type { AdFormControl } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { effectsOfChoice, listOptions } from './options';

/**
 * The lowest ids are the popular ones: with 11 and 3, ids 0 to 2 are popular and 8 others remain.
 */
const options = (amount: number, popular: number) =>
  Array.from({ length: amount }, (_, id) => ({
    id,
    isTop: id < popular,
    title: { translated: `Opțiunea ${id}` },
  }));

// A list counts as long by the options offered, not by those found, so the search stays when it
// finds one or none. The untitled option is not listed, yet it is the eleventh and makes the list
// long.
it.each([
  ['ten options', options(10, 3), '', [3, 7], false, false],
  ['eleven options', options(11, 3), '', [3, 8], true, true],
  ['only popular ones', options(11, 11), '', [11, 0], true, false],
  ['popular ones found', options(11, 3), 'OPȚIUNEA 2', [1, 0], true, false],
  ['found without diacritics', options(11, 3), 'optiunea 2 ', [1, 0], true, false],
  ['nothing found', options(11, 3), 'x', [0, 0], true, false],
  ['one without a title', [...options(10, 3), { id: 11, title: null }], '', [3, 7], true, true],
])('%s', (_, offered, searchText, [popular, others], isSearchable, isTitled) => {
  const listed = listOptions(offered, searchText);
  expect([listed.popular.length, listed.others.length]).toEqual([popular, others]);
  expect(listed).toMatchObject({ isSearchable, isTitled });
});

const { FeatureOfferType, FeatureOptions } = FeatureType;
const { OFFER_TYPE, COUNTRY, REGION, LOCALITY } = FeatureTypeId;
const chosen = { translated: 'Bălți', value: 13 };

// The selected value comes as a number or a text, as in the form. A choice absent from the
// expected effects means that the field keeps its value.
it.each<[string, FeatureTypeId, FeatureType, boolean, string | number, ReturnType<typeof effectsOfChoice>]>([
  ['a plain field', COUNTRY, FeatureOptions, true, '', { choice: chosen, movesAdvert: false }],
  ['the same choice again', COUNTRY, FeatureOptions, false, '13', { choice: '', movesAdvert: false }],
  ['the choice of a required field again', COUNTRY, FeatureOptions, true, '13', { movesAdvert: false }],
  ['the same offer type', OFFER_TYPE, FeatureOfferType, true, 13, { offerType: '13', movesAdvert: false }],
  ['a region', REGION, FeatureOptions, true, 12, { choice: chosen, movesAdvert: true }],
  ['no town', LOCALITY, FeatureOptions, false, 13, { choice: '', movesAdvert: true, town: 'Bălți' }],
])('a press chooses %s', (_, id, type, required, selected, expected) => {
  const field = { feature: { id, type }, validator: { required } } as AdFormControl;
  expect(effectsOfChoice(field, selected, { id: 13, title: { translated: 'Bălți' } })).toEqual(expected);
});
