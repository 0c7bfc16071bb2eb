/*
 * Checks how typed text becomes a sum, which emails are accepted for a receipt, and that a long
 * one is refused quickly.
 */
import { isReceiptEmail, typedSum } from './topUpAmount';

// Seven characters are over the limit of 6, so "1234567" leaves the old 1000, while "" counts as
// an emptied field and gives 0.
test.each([
  ['12.5', '12.5'],
  ['12,50', '12.50'],
  ['12.', '12.'],
  ['01000', '1000'],
  ['', '0'],
  ['.5', '0.5'],
  ['1.234', '1.23'],
  ['50 lei', '50'],
  ['1 500 MDL', '1500'],
  ['12 500 MDL', '12500'],
  ['000', '000'],
  ['-5', '1000'],
  ['abc', '1000'],
  ['1234567', '1000'],
])('"%s" in the place of 1000 leaves %s', (text, sum) => {
  expect(typedSum(text, '1000')).toBe(sum);
});

test.each([
  ['ana.popa@mail.md', true],
  ['ab@.md', true],
  ['a@mail.md', false],
  ['Ana@mail.md', false],
  ['ana+1@mail.md', false],
  ['ana-@mail.md', false],
  ['ana..popa@mail.md', false],
  ['ana@my-mail.md', false],
  ['ana@mail.museum', false],
])('a receipt can go to %s: %s', (email, isValid) => {
  expect(isReceiptEmail(email)).toBe(isValid);
});

// The final "!" makes the match fail after 5000 fitting letters, where a pattern with many ways to
// match would try them all.
it('reads a long text at once', () => {
  const start = Date.now();
  expect(isReceiptEmail(`${'a'.repeat(5000)}!`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(500);
});
