/*
 * Applies filters and a query one after another and checks that each change builds on the one
 * before, so quick edits don't overwrite each other.
 */
import { patch } from './change';
import { applyFilter, filtersLocalState } from './filters';

const feature = (featureId: number) => ({ filterId: featureId, features: [{ featureId, optionIds: [1] }] });

it('keeps all quick changes, and puts the last edited filter at the end', () => {
  const other = feature(1);
  applyFilter(other);
  applyFilter(feature(2));
  patch(filtersLocalState, { search: { query: 'bmw' } });
  // Filter 1 was applied first; editing it again moves it behind filter 2.
  applyFilter(other);
  expect(filtersLocalState()).toMatchObject({ search: { query: 'bmw' }, filters: [feature(2), other] });

  // a filter without a choice is removed
  applyFilter({ filterId: 2, features: [] });
  expect(filtersLocalState().filters).toEqual([other]);
});
