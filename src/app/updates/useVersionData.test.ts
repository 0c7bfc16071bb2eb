/*
 * Checks isUnsupported on pairs of versions: parts compare as numbers, so 2.10.0 is above 2.4.1,
 * and a missing or malformed version gives false.
 */
import { isUnsupported } from './useVersionData';

test.each([
  [121, '120', true],
  ['121', '120', true],
  [120, '120', false],
  ['2.5', '2.4.1', true],
  ['2.4.1', '2.10.0', false],
  ['2.4', '2.4.0', false],
  [null, '120', false],
  ['', '120', false],
  ['soon', '120', false],
  [121, '', false],
  ['2.5', '2.4-beta', false],
])('a minimum of %s shuts out version %s: %s', (minimum, installed, expected) => {
  expect(isUnsupported(minimum, installed)).toBe(expected);
});
