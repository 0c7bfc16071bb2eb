/*
 * Renders the hook with a canned category answer and checks that the global search state, which
 * starts with only an id, is completed from it.
 */
import { renderHook } from '@testing-library/react';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { useSearchedCategory } from './useSearchedCategory';

const transport = { id: 658, url: 'transport' };
const cars = { id: 659, url: 'cars' };

let mockAnswer: object;
jest.mock('@/graphql/api', () => ({ api: { categories: { GetCategory: () => ({ data: mockAnswer }) } } }));
jest.mock('@/hooks/useRetry', () => ({ useRetry: () => {} }));

it.each([
  ['a subcategory in a group', { ...cars, parent: { id: 1, parent: transport } }, transport],
  ['a subcategory right in its category', { ...cars, parent: transport }, transport],
  ['a whole category', { ...transport, parent: null }, {}],
])('completes %s, of which only the id is known', (_, found, category) => {
  // Has to be set before rendering, because the mocked query returns it at once.
  mockAnswer = { category: found };
  patch(filtersLocalState, { category: {}, subcategory: { id: found.id } });
  renderHook(useSearchedCategory);

  // A whole category has no parent, so `category` keeps the `{}` it had.
  expect(filtersLocalState()).toMatchObject({ category, subcategory: found });
});
