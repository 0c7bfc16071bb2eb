/*
 * Checks with a table of cases how `withUpdatedCopies` carries a change typed in one language over
 * to the equal texts of the others.
 */
import { languageReady } from '@/i18n/i18n';
import { withUpdatedCopies } from './textCopies';

// The row that removes the `ru` copy holds only while the app's language isn't `ru`, so the
// language must be settled first.
beforeAll(() => languageReady);

const all = (text: string) => ({ ro: text, ru: text, en: text });

test.each([
  ['a corrected text', all('Casa'), { ro: 'Casă' }, all('Casă')],
  ['a text corrected in the other tab', all('iPhone'), { ru: 'iPhone 13' }, all('iPhone 13')],
  ['a removed text', all('Casă'), { ro: '' }, all('')],
  ['a translation', all('Casă'), { ru: 'Дом' }, { ro: 'Casă', ru: 'Дом', en: 'Casă' }],
  ['a removed copy', all('Casă'), { ru: '' }, { ro: 'Casă', ru: '', en: 'Casă' }],
  ['both languages', all('Casă'), { ro: 'Vilă', ru: 'Дом' }, { ro: 'Vilă', ru: 'Дом', en: 'Vilă' }],
  [
    'different texts',
    { ro: 'Casă', ru: 'Дом', en: 'House' },
    { ro: 'Vilă' },
    { ro: 'Vilă', ru: 'Дом', en: 'House' },
  ],
  ['a new text', undefined, { ro: 'Casă' }, { ro: 'Casă' }],
])('the other languages after %s', (_, stored, typed, expected) => {
  // In the last row `stored` is undefined and spreads to nothing; `toEqual` ignores the undefined
  // `ru` and `en` of the result.
  expect(withUpdatedCopies(stored, { ...stored, ...typed })).toEqual(expected);
});
