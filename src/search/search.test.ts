/*
 * Checks the one-line description of a search and the number shown for its chosen filters, both
 * computed without rendering anything.
 */
import i18n from '@/i18n/i18n';
import { type FiltersLocalState, filtersLocalState } from '@/state/filters';
import { countApplied } from './countApplied';
import { getBreadcrumb } from './getBreadcrumb';

const titled = (translated: string) => ({ title: { translated } });

// Missing parts keep their separators: a query alone ends in two spaces, and a category alone
// starts with two.
it.each<[Partial<FiltersLocalState>, string]>([
  [
    { search: { query: 'bmw' }, category: titled('Transport'), subcategory: titled('Automobile') },
    'bmw în Transport/Automobile',
  ],
  [{ search: { query: 'bmw' } }, 'bmw  '],
  [{ category: titled('Transport'), subcategory: titled('Automobile') }, '  Transport/Automobile'],
  [{ subcategory: titled('Transport') }, '  Transport'],
])('describes a search in one line: %j', (search, expected) => {
  expect(getBreadcrumb({ ...filtersLocalState(), ...search }, i18n.t)).toBe(expected);
});

it('counts each chosen option, and a feature without options once', () => {
  const chosen = [
    [
      { featureId: 1, optionIds: [1, 2] },
      { featureId: 2, optionIds: null },
    ],
    [{ featureId: 3, optionIds: [], range: { min: 5 } }],
    [],
  ];
  // Two options, one feature with `null`, one with an empty list and a range, and an empty filter:
  // 2 + 1 + 1 + 0 = 4.
  expect(countApplied(chosen.map((features, filterId) => ({ filterId, features })))).toBe(4);
});
