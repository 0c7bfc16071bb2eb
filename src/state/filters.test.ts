import { patch } from './change';
import { applyFilter, filtersLocalState, removeFilter } from './filters';

const feature = (featureId: number) => ({ filterId: featureId, features: [{ featureId, optionIds: [1] }] });

it('keeps every one of several quick changes, the last edited filter at the end', () => {
  const other = feature(1);
  applyFilter(other);
  applyFilter(feature(2));
  patch(filtersLocalState, { search: { query: 'bmw' } });
  applyFilter({ ...other, features: [] });
  expect(filtersLocalState()).toMatchObject({
    search: { query: 'bmw' },
    filters: [feature(2), { filterId: 1, features: [] }],
  });
  removeFilter(2);
  expect(filtersLocalState().filters).toEqual([{ filterId: 1, features: [] }]);
});
