/*
 * Checks which features a wide card shows for each subcategory, in which order, and how the parts
 * of a region are joined.
 */
import { getFeaturesForWideCard, getRegion } from './getFeaturesForWideCard';

const all = {
  101: { value: 4 },
  103: { value: 1.6, unit: 'l' },
  151: { value: '24' },
  248: { value: 3 },
  249: { value: 9 },
  588: { value: 4 },
  795: { value: 'Agenție' },
};

it.each([
  ['1404', all, ['Agenție', '3/9']],
  ['1404', { 249: all[249] }, []],
  ['1406', all, [9, 4]],
  ['659', all, ['Agenție', 'deasel', 'manual', 1.6]],
  ['659', { 151: { value: 99999 } }, []],
  ['2501', all, []],
  [undefined, all, []],
])('subcategory %s: %j shows %j', (subcategoryId, features, values) => {
  // Each entry has a single key, so flattening the objects' values leaves one `{ value, unit }`
  // per feature, in the order of display.
  const shown = getFeaturesForWideCard(subcategoryId, features).flatMap(Object.values);
  expect(shown.map(({ value }) => value)).toEqual(values);
});

it('joins the parts of the region that are known', () => {
  expect(getRegion({ 10: { value: 'str. Albișoara' }, 8: { value: 'Chișinău' }, 9: { value: '' } })).toBe(
    'Chișinău, str. Albișoara',
  );
});
