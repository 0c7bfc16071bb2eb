/*
 * Gives `compareVisibleRows` one-letter keys and checks the anchor's two indexes and whether a
 * visible place shows another row.
 */
import { compareVisibleRows } from './visibleRows';

it.each([
  // rows 2, 3 and 4 (c d e) are visible
  ['another page', 'abcdefgh', false, undefined, false],
  ['new rows above', 'xyabcdef', false, [2, 4], false],
  ['a removed row above', 'acdef', false, [2, 1], false],
  ['the first visible row is removed', 'abdef', false, [3, 2], true],
  ['a visible row has moved to the top', 'dabcef', false, [2, 3], true],
  ['other rows', 'xyz', false, undefined, true],
  ['new rows at the top of the list', 'xabcdef', true, undefined, true],
])('%s', (_, newKeys, isAtTop, anchor, hasMoved) => {
  // In 'dabcef' c goes from 2 to 3, but e follows it instead of d: moved.
  const change = compareVisibleRows({ first: 2, keys: ['c', 'd', 'e'], isAtTop }, newKeys.split(''));
  expect([change.anchor && [change.anchor.before, change.anchor.after], change.hasMoved]).toEqual([
    anchor,
    hasMoved,
  ]);
});
