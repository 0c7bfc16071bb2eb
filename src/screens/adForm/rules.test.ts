/*
 * Checks the messages that findProblem gives for a field's value, and the letter case in which a
 * text is sent. Fields are built through readGroups, so they carry the same defaults as in the
 * real form. Most cases stand in one table of field type, rules, value and message; photos of
 * business accounts and prices have tests of their own.
 */
import type { AdFormControl } from '@/config/adFormTypes';
import { FeatureType, PriceMode, Unit } from '@/config/schemaTypes';
import { i18n, languageReady } from '@/i18n/i18n';
import { readGroups } from './readGroups';
import { findProblem, inAcceptedCase } from './rules';

// The expected messages are Romanian texts, so Jest waits here until the language is loaded.
beforeAll(() => languageReady);

type Rules = { required?: boolean; regexp?: string; range?: { min?: number; max?: number } };

/**
 * The extra members are spread last, so they can add price units or replace the defaults given
 * here.
 */
const control = (type: FeatureType, validator?: Rules, members: object = {}) =>
  readGroups([{ controls: [{ title: 'Câmpul', validator, feature: { id: 30, type }, ...members }] }])[0]
    ?.controls[0] as AdFormControl;

/**
 * An undefined result means that the value is accepted.
 */
const problem = (field: AdFormControl, value: unknown, isBusiness = false) =>
  findProblem(field, value, { t: i18n.t, isBusiness })?.message;

const required = { required: true };
/**
 * Expected not just for empty fields, but also for too many photos or videos.
 */
const MISSING = 'Completați câmpul "Câmpul"';
/**
 * Eleven photos are too many for a required field of a private account, even if its range allows
 * 50. A field without rules accepts fifteen.
 */
const photos = (amount: number) => Array.from({ length: amount }, (_, index) => `${index}.jpg`);
const videos = (amount: number) => ({ videos: photos(amount) });

// An empty text passes unless it is required, even below a minimum length, and a maximum of 0 sets
// no limit. A pattern that can't be compiled, such as "(", is ignored. "abc" passes a pattern for
// capitals, because its capital form would match. For a title, a Russian text is enough, but an
// English one alone is not.
test.each<[FeatureType, Rules | undefined, unknown, string | undefined]>([
  [FeatureType.FeatureText, undefined, '', undefined],
  [FeatureType.FeatureText, required, '', MISSING],
  [FeatureType.FeatureText, required, null, MISSING],
  [FeatureType.FeatureText, { range: { min: 3, max: 5 } }, 'ab', 'Număr minim de caractere: 3'],
  [FeatureType.FeatureText, { range: { min: 3, max: 5 } }, 'abcdef', 'Număr maxim de caractere: 5'],
  [FeatureType.FeatureText, { range: { min: 3, max: 0 } }, 'abcdef', undefined],
  [FeatureType.FeatureText, { range: { min: 3 } }, '', undefined],
  [FeatureType.FeatureText, { regexp: '^\\d+$' }, 'a1', 'Valoare neacceptată'],
  [FeatureType.FeatureText, { regexp: '^\\d+$' }, '1', undefined],
  [FeatureType.FeatureText, { regexp: '(' }, 'a1', undefined],
  [FeatureType.FeatureText, { regexp: '^[A-Z]+$' }, 'abc', undefined],
  [FeatureType.FeatureTitle, required, { ro: '', en: 'Flat' }, MISSING],
  [FeatureType.FeatureTitle, required, { ro: '', ru: 'Квартира' }, undefined],
  [FeatureType.FeatureBody, undefined, null, undefined],
  [FeatureType.FeatureOptions, required, '', MISSING],
  [FeatureType.FeatureOptions, required, { value: 12 }, undefined],
  [FeatureType.FeatureBoolean, required, false, MISSING],
  [FeatureType.FeatureMapPoint, required, null, MISSING],
  [FeatureType.FeatureMapPoint, required, {}, undefined],
  [FeatureType.FeatureImages, required, [], MISSING],
  [FeatureType.FeatureImages, { required: true, range: { min: 3 } }, photos(2), 'Cantitatea minimă: 3'],
  [FeatureType.FeatureImages, { required: true, range: { min: 3 } }, photos(3), undefined],
  [FeatureType.FeatureImages, { required: true, range: { max: 50 } }, photos(11), MISSING],
  [FeatureType.FeatureImages, undefined, photos(15), undefined],
  [FeatureType.FeatureVideos, required, {}, MISSING],
  [FeatureType.FeatureVideos, required, videos(10), undefined],
  [FeatureType.FeatureVideos, required, videos(11), MISSING],
  [FeatureType.FeatureContacts, undefined, { phone_numbers: [], without_number: false }, MISSING],
  [FeatureType.FeatureContacts, required, { phone_numbers: [], without_number: true }, undefined],
  [FeatureType.FeatureContacts, required, { phone_numbers: ['37369'], without_number: false }, undefined],
  [FeatureType.FeatureInt, required, { value: 0 }, MISSING],
  [FeatureType.FeatureInt, { range: { min: 1, max: 9 } }, { value: 0 }, undefined],
  [FeatureType.FeatureInt, { range: { min: 2, max: 9 } }, { value: 1 }, 'Valoarea minimă: 2'],
  [FeatureType.FeatureFloat, { range: { min: 2, max: 9 } }, { value: '9.5' }, 'Valoarea maximă: 9'],
])('%s, rules %j: %j', (type, rules, value, message) => {
  // Further down the table, a required number of 0 counts as empty, while an optional 0 passes
  // even with a minimum of 1. The text "9.5" is compared as a number and exceeds 9. Contacts need
  // a phone number or the without_number mark, even if the field has no rules.
  expect(problem(control(type, rules), value)).toBe(message);
});

// Capitals are sent only if they make the text match. The first text does so with its 17
// characters; the second has 9 and fails either way, so it stays as typed. The third already
// matches, and without a pattern nothing changes.
test.each([
  ['^[A-HJ-NPR-Z0-9]{17}$', 'wvwzzz1kz9w123456', 'WVWZZZ1KZ9W123456'],
  ['^[A-HJ-NPR-Z0-9]{17}$', 'wvwzzz1kz', 'wvwzzz1kz'],
  ['^[A-Za-z ]+$', 'red', 'red'],
  [undefined, 'red', 'red'],
])('a text for %s is sent as it is accepted: %s', (regexp, typed, sent) => {
  expect(inAcceptedCase(control(FeatureType.FeatureText, { regexp }), typed)).toBe(sent);
});

// The limit depends on the account and not on the field: twenty photos pass and the twenty-first
// is refused.
test('a business account may have twenty photos', () => {
  const field = control(FeatureType.FeatureImages, required);
  expect(problem(field, photos(20), true)).toBeUndefined();
  expect(problem(field, photos(21), true)).toBe(MISSING);
});

test('a price needs its unit and mode, and a starting price what it is for', () => {
  // The control offers units, modes and measurements, which is what makes the price answer for
  // them.
  const field = control(
    FeatureType.FeaturePrice,
    { required: true, regexp: '^\\d+$' },
    {
      units: [Unit.UnitEur, Unit.UnitMdl],
      priceModes: [PriceMode.PmFixed, PriceMode.PmFrom],
      measurements: [Unit.UnitHour],
    },
  );
  // A complete price whose digits also match the pattern. The cases below change one part at a
  // time, so a message can be traced to that part.
  const price = { value: 100, unit: Unit.UnitEur, mode: PriceMode.PmFixed };

  expect(problem(field, price)).toBeUndefined();
  expect(problem(field, { ...price, unit: undefined })).toBe('Specificați unitatea de măsură');
  expect(problem(field, { ...price, mode: undefined })).toBe('Specificați prețul');
  // A starting price must also say what it is for, here an hour. The fixed price above passes
  // without it.
  expect(problem(field, { ...price, mode: PriceMode.PmFrom })).toBe('Completați câmpul "Preț pentru"');
  expect(problem(field, { ...price, mode: PriceMode.PmFrom, measurement: Unit.UnitHour })).toBeUndefined();
  // the control offers no measurements
  expect(problem({ ...field, measurements: [] }, { ...price, mode: PriceMode.PmFrom })).toBeUndefined();
});
