/*
 * Checks which stored values are dropped as damaged, and that fields under their former names are
 * read into the present ones.
 */
import { readStoredActions } from './readStoredActions';

const action = { key: 'k', kind: 'label', ids: ['7'], personId: 'ana', sentAt: 5, successText: 'thanks' };
const details = { labelId: 3 };

// 'toString' is a property that every object inherits, so a lookup with `in` would accept it as a
// kind. The own keys don't contain it.
test.each<[string, unknown, object[]]>([
  ['nothing', null, []],
  ['no list', {}, []],
  ['a number', 5, []],
  ['an empty entry', [null], []],
  ['an entry without ids', [{ ...action, ids: undefined }], []],
  ['an entry without a time', [{ ...action, sentAt: null }], []],
  ['a kind that this version doesn’t know', [{ ...action, kind: 'toString' }], []],
  ['a whole entry beside a damaged one', ['?', { ...action, details }], [{ ...action, details }]],
  [
    'an entry of an earlier version',
    [{ ...action, successText: undefined, news: 'thanks', before: details, noted: ['1'], isStray: true }],
    [{ ...action, details, paymentsBefore: ['1'], isLost: true }],
  ],
])('reads %s', (_, stored, actions) => {
  // The reader also sets `isLate` and fields that may be undefined, so only the listed fields are
  // compared. The number of actions must still match.
  expect(readStoredActions(stored)).toEqual(actions.map((read) => expect.objectContaining(read)));
});
