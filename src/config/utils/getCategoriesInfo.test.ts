/*
 * Checks that the grandparent, or else the parent, counts as the top category, with or without a
 * group between.
 */
import { getCategoriesInfo } from './getCategoriesInfo';

it('finds the top category of a subcategory', () => {
  const top = { id: 658, title: 'Transport' };
  const group = { id: 12, title: 'Cars', parent: top };
  // The arrays below follow the order of the properties in the returned object.
  const info = (node: Parameters<typeof getCategoriesInfo<string>>[0]) =>
    Object.values(getCategoriesInfo(node));

  expect(info({ id: 659, title: 'Sedans', parent: group })).toEqual([658, 'Transport', 659, 'Sedans']);
  expect(info({ id: 659, title: 'Sedans', parent: top })).toEqual([658, 'Transport', 659, 'Sedans']);
  // An empty title becomes undefined, as a missing one does.
  expect(info({ id: 659, title: '' })).toEqual([undefined, undefined, 659, undefined]);
  expect(info(null)).toEqual([undefined, undefined, undefined, undefined]);
});
