/*
 * Checks how marks in a typed number are read, first for whole numbers, then for fields with two
 * decimals.
 */
import { readTypedNumber, typedPart } from './typedNumber';

// "5000.000" has four digits before its single mark, so it isn't grouped and reads as 5000.
test.each([
  ['5500', 5500],
  ['5 500', 5500],
  ['6 272 MDL', 6272],
  ['€ 1.250.000', 1_250_000],
  ['5.000', 5000],
  ['5,000.50', 5000],
  ['1.50.000', 150_000],
  ['1.2500.000,5', 12_500_000],
  ['99.99.', 99],
  ['3500,50', 3500],
  ['99.99', 99],
  ['1.2345', 1],
  ['5000.000', 5000],
  ['1,5', 1],
  ['100 - 200', 100],
  ['0', 0],
  ['-5', undefined],
  ['.5', undefined],
  ['lei', undefined],
  ['', undefined],
])('a whole number in "%s" is %j', (text, number) => {
  expect(readTypedNumber(text)).toBe(number);
});

// "1.234,5" has two marks, so its dot is dropped as grouping. The only mark of "1.234" starts
// decimals, and the third one is cut.
test.each([
  ['12.', '12.', 12],
  ['1,559', '1,55', 1.55],
  ['1.234,5', '1234,5', 1234.5],
  ['1.250.000', '1250000', 1_250_000],
  ['1.234', '1.23', 1.23],
  ['6 272,50 MDL', '6 272,50', 6272.5],
  ['0,5', '0,5', 0.5],
  ['05', '5', 5],
  [',5', ',5', 0.5],
  ['.', '.', undefined],
  ['-5', '', undefined],
])('with two decimals "%s" stays "%s" and is %j', (text, kept, number) => {
  expect(typedPart(text, 2)).toBe(kept);
  expect(readTypedNumber(text, 2)).toBe(number);
});
