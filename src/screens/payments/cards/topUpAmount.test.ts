import { isReceiptEmail, typedSum } from './topUpAmount';

test.each([
  ['12.5', '12.5'],
  ['12,50', '12.50'],
  ['12.', '12.'],
  ['050', '50'],
  ['', '0'],
  ['.5', '0.5'],
  ['1.234', '1.23'],
  ['50 lei', '50'],
  ['1 500 MDL', '1500'],
  ['-5', undefined],
  ['abc', undefined],
])('"%s" typed as a sum leaves %s', (text, sum) => {
  expect(typedSum(text)).toBe(sum);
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

it('reads a long text at once', () => {
  const start = Date.now();
  expect(isReceiptEmail(`${'a'.repeat(5000)}!`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(500);
});
