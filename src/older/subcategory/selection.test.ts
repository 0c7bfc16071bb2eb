/*
 * Checks the pure functions that compute the next filters, without rendering anything. Two sample
 * groups cover both shapes: `cars` has no address of its own but a child with one, while `flats`
 * is a real estate group that is chosen itself.
 */
import type { SubcategoryGroup } from '@/api/rest/categories';
import { clearedCategoriesFilters as cleared } from '@/state/filters';
import { openedGroup, selectFilterSubcategory, selectFilterSubcategoryGroup } from './selection';

const node = (id: string, url: string) =>
  ({ id, url, type: 'group', additionalPath: null }) as SubcategoryGroup;
const cars = {
  ...node('1', ''),
  subcategories: [{ ...node('659', 'transport/cars'), categoryUrl: 'transport' }],
};
const flats = { ...node('2', 'real-estate/flats'), type: 'subcategory', additionalPath: 'o_16_1=776' };
const searched = (subcategoryUrl: string) => ({
  ...cleared,
  search: { query: 'nou', categoryUrl: '' },
  subcategories: { ...cleared.subcategories, subcategoryUrl },
});

test("opens the selected subcategory's group and keeps the search, or else searches in the first group", () => {
  // `flats` stands first, so finding `cars` proves a match and not the fallback to the first
  // group.
  const groups = [flats, cars];
  const selected = openedGroup(groups, searched('transport/cars'));
  expect(selected).toEqual({ group: cars, isSelected: true });
  // Here the group's own address matches, which counts only in real estate.
  expect(openedGroup(groups, searched('real-estate/flats')).isSelected).toBe(true);
  expect(openedGroup(groups, searched('jobs/it'))).toEqual({ group: flats, isSelected: false });

  const kept = selectFilterSubcategoryGroup(searched('transport/cars'), { group: cars, isSelected: true });
  expect(kept).toMatchObject({ search: { query: 'nou', categoryUrl: 'transport/cars' }, filters: [] });
  // `cars` has an empty address, so that of its first child is taken, and the query "nou" is
  // dropped.
  const first = selectFilterSubcategoryGroup(searched(''), { group: cars, isSelected: false });
  expect(first).toMatchObject({
    search: { query: '', categoryUrl: 'transport/cars' },
    subcategories: { subcategoryUrl: 'transport/cars' },
  });
  expect(selectFilterSubcategoryGroup(searched(''), { group: flats, isSelected: false }).filters).toEqual([
    'o_16_1=776',
  ]);
});

test('a chosen address replaces the filters, except for a negotiable price', () => {
  const current = { ...searched(''), filters: ['o_6_2=negotiable', 'o_1_20=5'] };
  // Of these parts, the path, `applied` and `o_16_1` don't become filters. The old `o_1_20=5` goes
  // too, and the price from the address takes its place.
  const url = 'transport/cars?o_1_20=30000&applied=1&o_16_1=23725&from_7_19=2015';
  expect(selectFilterSubcategory(current, { id: '659', url, additionalPath: null })).toMatchObject({
    search: { query: '', categoryUrl: 'transport/cars' },
    subcategories: { subcategoryUrl: url },
    filters: ['o_6_2=negotiable', 'o_1_20=30000', 'from_7_19=2015'],
    analyticsData: { subcategoryId: '659' },
  });
});
