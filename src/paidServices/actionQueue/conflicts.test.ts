/*
 * Pins, pair by pair, which lost request still endangers another action on the same advert, and
 * which unsent action a later one makes pointless.
 */
import type { ActionKind } from './actionKinds';
import { canUndo, isSuperseded } from './conflicts';

// Both false rows for `deletion` come from the early return in `canUndo`, since its switch answers
// true for that kind.
test.each<[ActionKind, ActionKind, boolean]>([
  ['packageEnd', 'package', true],
  ['unpaidPackageEnd', 'package', true],
  ['packageEnd', 'republication', false],
  ['packageEnd', 'label', false],
  ['packageEnd', 'labelChange', true],
  ['labelEnd', 'labelChange', true],
  ['wideCardEnd', 'highlight', true],
  ['hiding', 'republication', true],
  ['deletion', 'booster', true],
  ['deletion', 'report', false],
  ['deletion', 'labelEnd', false],
  ['showing', 'label', false],
  ['saving', 'package', true],
  ['saving', 'republication', false],
])('a lost %s may undo a %s: %s', (lost, kind, answer) => {
  expect(canUndo(lost, kind)).toBe(answer);
});

// Order matters: a waiting `label` yields to a later `deletion`, but not to `hiding`.
test.each<[ActionKind, ActionKind, boolean]>([
  ['hiding', 'showing', true],
  ['deletion', 'hiding', true],
  ['label', 'deletion', true],
  ['saving', 'deletion', true],
  ['label', 'hiding', false],
  ['hiding', 'saving', false],
  ['adFree', 'deletion', false],
])('a waiting %s is superseded by a %s: %s', (kind, later, answer) => {
  expect(isSuperseded(kind, later)).toBe(answer);
});
