/*
 * Checks the scroll offsets for a keyboard that starts at 500 and a page scrolled to 300.
 */
import { offsetFor } from './useKeyboardBehaviour';

// the browser plays an Android phone
test.each([
  ['in sight', 200, 100, undefined],
  ['behind the keyboard', 450, 100, 300 + 50 + 16],
  ['touching it', 400, 100, 300 + 16],
  ['above the window', 50, 100, 300 - 16],
])('a field %s', (_, top, height, offset) => {
  expect(offsetFor(top, height, 500, 300)).toBe(offset);
});
