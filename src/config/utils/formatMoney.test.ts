/*
 * Pins two decimals after a comma and no grouping of thousands.
 */
import { formatMoney } from './formatMoney';

test.each([
  [0, '0,00'],
  [12.5, '12,50'],
  [0.456, '0,46'],
  [1500000, '1500000,00'],
  [-3, '-3,00'],
])('%s lei read "%s"', (amount, text) => {
  expect(formatMoney(amount)).toBe(text);
});
