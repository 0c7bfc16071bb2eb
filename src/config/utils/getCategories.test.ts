/*
 * Passes small category trees to `getCategories` and compares both halves of its result, each in
 * the advert form's format.
 */
import { CategoryType } from '../schemaTypes';
import { getCategories } from './getCategories';

/**
 * Expected for a missing level. The number 0 differs from the '' that a subcategory without an id
 * gets.
 */
const none = { id: 0, title: '', url: '' };
const transport = {
  type: CategoryType.Category,
  id: '658',
  title: { translated: 'Transport' },
  url: 'transport',
};
/**
 * Has to be skipped: for a subcategory below it, the category is the grandparent.
 */
const group = { type: CategoryType.Group, id: '1', parent: transport };
const cars = { type: CategoryType.Subcategory, id: '659', title: { translated: 'Autoturisme' }, url: 'cars' };
/**
 * Not of the type `Category`, so a category passed as the node itself fills neither half.
 */
const root = { type: CategoryType.CategoryTypeUnspecified, id: '0' };

const category = { id: '658', title: 'Transport', url: 'transport' };
const subcategory = { id: '659', title: 'Autoturisme', url: 'cars' };

test.each([
  ['a subcategory below a group', { ...cars, parent: group }, { category, subcategory }],
  ['a subcategory right below its category', { ...cars, parent: transport }, { category, subcategory }],
  ['a category', { ...transport, parent: root }, { category: none, subcategory: none }],
  [
    'a subcategory without texts',
    { type: CategoryType.Subcategory },
    { category: none, subcategory: { id: '', title: '', url: '' } },
  ],
  ['nothing', null, { category: none, subcategory: none }],
])('%s', (_case, node, categories) => {
  expect(getCategories(node)).toEqual(categories);
});
