/*
 * Tables of examples for the pure functions that fit a picture to the screen and decide how a drag
 * ends. The sizes and speeds lie around the thresholds, so changing a constant or a comparison
 * there can break a row here.
 */
import { isClosingDrag, pageAfterDrag } from './dragEnd';
import { fittedSize } from './fittedSize';

const upright = { width: 390, height: 844, isLandscape: false };
const lying = { width: 844, height: 390, isLandscape: true };

it.each([
  ['a square fills the width', [900, 900], upright, [390, 390]],
  ['a wide one fills the width', [900, 600], upright, [390, 260]],
  ['a tall one fills the width where the height would take more', [600, 900], upright, [390, 585]],
  ['a very tall one fills the height', [300, 900], upright, [281, 844]],
  ['in landscape a picture fills the height', [900, 600], lying, [585, 390]],
] as const)('%s', (_, [width, height], screen, expected) => {
  // Fitted sides are often fractions: the very tall picture gets 844 * 300 / 900 = 281.33, hence
  // the rounding.
  const fitted = fittedSize({ width, height }, screen);
  expect([fitted.width, fitted.height].map(Math.round)).toEqual(expected);
});

// Half of the width is 195, so a slow drag by 190 stays and one by 200 turns. The trembling finger
// is fast enough for a flick, but its travel of 2 is below the required 2.5.
it.each([
  ['slowly over less than half', 1, -190, 100, 1],
  ['slowly over more than half', 1, -200, 100, 2],
  ['a flick', 1, -40, -500, 2],
  ['a flick back', 1, 40, 500, 0],
  ['a trembling finger', 1, -2, -500, 1],
  ['before the first page', 0, 300, 900, 0],
  ['after the last page', 2, -300, -900, 2],
])('%s: on page %i of three, a drag by %i at speed %i ends on page %i', (_, index, travel, speed, page) => {
  expect(pageAfterDrag({ index, listLength: 3, travel, speed, width: 390 })).toBe(page);
});

// Half of the height is 422. The last row closes by speed alone, even though it points against the
// travel.
it.each([
  [430, 0, true],
  [-430, 0, true],
  [280, 100, false],
  [280, -500, true],
])('a vertical drag by %i at speed %i closes: %s', (travel, speed, expected) => {
  expect(isClosingDrag({ travel, speed, height: 844 })).toBe(expected);
});
