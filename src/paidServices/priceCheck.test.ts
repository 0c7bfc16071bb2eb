/*
 * Checks which text key `findPriceProblem` returns for shown and current prices, where undefined
 * lets the payment go ahead.
 */
import { findPriceProblem } from './priceCheck';

// Prices are compared by position, so 5 + 10 against 10 + 5 is a change.
test.each<[string, number[], (number | null | undefined)[], string | undefined]>([
  ['unchanged', [5, 2.5], [5, 2.5], undefined],
  ['higher', [25], [50], 'price_has_changed'],
  ['lower', [25], [12.5], 'price_has_changed'],
  ['the same sum, paid for other adverts', [5, 10], [10, 5], 'price_has_changed'],
  ['gone for one of them', [5, 10], [5, undefined], 'not_active'],
  ['free, which nothing here is', [5], [0], 'not_active'],
  ['missing', [5], [], 'not_active'],
])('a price that is %s', (_, shown, current, objection) => {
  expect(findPriceProblem(shown, current)).toBe(objection);
});
