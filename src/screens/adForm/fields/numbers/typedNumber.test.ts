/*
 * Tables of what a number's box keeps of a typed text and of how a stored value is shown in it.
 */
import { readTyped, shownNumber } from './typedNumber';

const whole = { isFloat: false, max: 500 };
const float = { isFloat: true, max: 500 };

// Undefined means that the box stays as it was. Over the maximum a float box gets a number too:
// "500.5" becomes 500, while "12.34" stays a text, "12.3".
test.each([
  ['12', whole, 12],
  ['', whole, 0],
  ['0', whole, undefined],
  ['501', whole, 500],
  ['3 50', whole, 350],
  ['3.500', { isFloat: false, max: 5000 }, 3500],
  ['12.7', whole, 12],
  ['-5', whole, undefined],
  ['12.', float, '12.'],
  ['1,55', float, '1.5'],
  ['12.34', float, '12.3'],
  ['.', float, undefined],
  ['1.2.3', float, undefined],
  ['500.5', float, 500],
  ['', float, ''],
])('"%s" typed, %j', (text, rules, kept) => {
  expect(readTyped(text, rules)).toBe(kept);
});

test.each([
  [0, ''],
  [null, ''],
  [12.5, '12.5'],
  ['12.', '12.'],
  [-1, ''],
  ['?', ''],
])('%j is shown as "%s"', (value, text) => {
  expect(shownNumber(value)).toBe(text);
});
