/*
 * Feeds `changeInSight` lists of one-letter keys and checks which row keeps its place and whether
 * some place shows another row.
 */
import { changeInSight } from './rowsInSight';

const now = (keys: string) => keys.split('');

it.each([
  // rows 2, 3 and 4 (c d e) are in sight
  ['a further page', 'abcdefgh', false, undefined, false],
  ['new rows above', 'xyabcdef', false, [2, 4], false],
  ['a removed row above', 'acdef', false, [2, 1], false],
  ['the first row in sight is gone', 'abdef', false, [3, 2], true],
  ['a row in sight has moved to the top', 'dabcef', false, [2, 3], true],
  ['other rows', 'xyz', false, undefined, true],
  ['new rows at the top of the list', 'xabcdef', true, undefined, true],
])('%s', (_, rows, isAtTop, held, hasMoved) => {
  // In 'abdef' c is gone, so d is held: it was at 2 + 1 = 3 and is now at 2.
  const change = changeInSight({ first: 2, keys: now('cde'), isAtTop }, now(rows));
  expect([change.held && [change.held.was, change.held.is], change.hasMoved]).toEqual([held, hasMoved]);
});
