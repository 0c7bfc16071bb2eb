/*
 * Checks which screen a site link opens and which fields of the search it sets. A row of the table
 * gives the found category, the filters of the link, the expected screen and the expected change.
 */
import { CategoryType } from '@/config/schemaTypes';
import { destinationOf } from './destination';

type Found = Parameters<typeof destinationOf>[0];

const transport = { id: 658, type: CategoryType.Category };
const group = { id: 7101, type: CategoryType.Group };
const electric = [{ filterId: 4151, features: [{ featureId: 151, optionIds: [1513] }] }];

/**
 * The default parent is a group inside a category, so the category expected for `cars`, 658, is
 * two levels up. An explicit null leaves a node without a parent, because a default replaces
 * undefined and not null. The cast lets the nodes omit the remaining fields of the query.
 */
const under = (node: object, parent: object | null = { ...group, parent: transport }) =>
  ({ ...node, parent }) as Found;
const cars = under({ id: 659, type: CategoryType.Subcategory });
const electricCars = under({
  id: 664,
  type: CategoryType.Redirect,
  redirect: { category: { id: 659, type: CategoryType.Subcategory }, filters: electric },
});
/**
 * Its target, 270, differs from the 658 of its parents, so the row below shows that the target
 * replaces the category above the link.
 */
const shortcut = under({
  id: 5,
  type: CategoryType.Symlink,
  redirect: { category: { id: 270, type: CategoryType.Category }, filters: null },
});
const search = { query: 'logan' };

it.each([
  [
    'a list with filters',
    cars,
    electric,
    'search-results',
    { category: { id: 658 }, subcategory: { id: 659 }, filters: electric, search },
  ],
  [
    'a list with filters of a whole category',
    under(transport, null),
    electric,
    'search-results',
    { category: {}, subcategory: { id: 658 }, filters: electric, search },
  ],
  [
    'a subcategory',
    cars,
    [],
    'filters',
    { category: { id: 658 }, subcategory: { id: 659 }, filters: [], search },
  ],
  [
    'a category',
    under(transport, null),
    undefined,
    'filters-select-subcategory',
    { category: { id: 658 }, subcategory: {}, search },
  ],
  [
    'a group',
    under(group, transport),
    [],
    'filters-select-subcategory',
    { category: { id: 658 }, subcategory: {}, search },
  ],
  [
    'a redirect',
    electricCars,
    [],
    'filters',
    { category: { id: 658 }, subcategory: { id: 659 }, filters: electric, search },
  ],
  [
    'a symlink to a category',
    shortcut,
    [],
    'filters-select-subcategory',
    { category: { id: 270 }, subcategory: {}, search },
  ],
])('opens a link to %s as a search', (_, found, filters, screen, change) => {
  const destination = destinationOf(found, { filters, searchQuery: 'logan' });
  // `toMatchObject` accepts extra fields, so a needless `filters` would pass here; the comparison
  // of the keys catches it.
  expect(destination).toMatchObject({ screen, change });
  // the other fields of the search stay unchanged
  expect(Object.keys(destination.change).sort()).toEqual(Object.keys(change).sort());
});
