/*
 * Checks the text of a price for each currency: grouped thousands, at most three decimals, and an
 * agreed price for an unknown code, which includes "MDL" in capitals.
 */
import { formatPrice } from './formatPrice';

const t = (key: string) => ({ lei: ' Lei', negotiable: 'Preț negociabil' })[key] ?? key;

// thousands are grouped with a no-break space
test.each([
  [1500, 'eur', '1\u00a0500 €'],
  ['1250000.5', 'usd', '1\u00a0250\u00a0000,5 $'],
  [999.98765, 'usd', '999,988 $'],
  [0, 'mdl', '0 Lei'],
  [1500, 'MDL', 'Preț negociabil'],
  [1500, '', 'Preț negociabil'],
])('%s in "%s" reads "%s"', (price, currency, text) => {
  expect(formatPrice({ price, currency, t })).toBe(text);
});
