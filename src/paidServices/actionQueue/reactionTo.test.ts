/*
 * Checks how a screen reacts to the outcome of an action. The defaults below lead to 'close', and
 * each other row changes only the facts that its case is about.
 */
import type { PendingAction } from './pendingAction';
import { type Reaction, reactionTo } from './reactionTo';

/**
 * `reactionTo` reads only the kind and the ids, so the cast can leave out the other fields.
 */
const action = { kind: 'republication', ids: ['1', '2'] } as PendingAction;
const outcome = { action, doneIds: ['1', '2'] };
const facts: Parameters<typeof reactionTo>[1] = {
  product: 'placement',
  requiredIds: ['1', '2'],
  showsFailure: true,
  isFocused: true,
  nextStep: {},
};

type Changes = Partial<typeof outcome> & Partial<Parameters<typeof reactionTo>[1]>;

// With `doneIds` ['2'] the action's own advert '1' is missing, and with three required ids '3' is
// missing although the whole action succeeded. Both give 'remove done'.
test.each<[string, Changes, Reaction]>([
  ['closes after a success', {}, 'close'],
  ['closes even if another screen covers it', { isFocused: false }, 'close'],
  ['stays open without a next step', { nextStep: undefined }, 'nothing'],
  ['stays open and shows the result itself', { nextStep: { screens: 0 } }, 'show result'],
  ['can’t show the result while it is covered', { nextStep: { screens: 0 }, isFocused: false }, 'nothing'],
  ['keeps adverts that haven’t succeeded', { doneIds: ['2'] }, 'remove done'],
  ['keeps adverts that the action didn’t include', { requiredIds: ['1', '2', '3'] }, 'remove done'],
  ['shows a failure', { doneIds: [] }, 'show failure'],
  ['keeps a failure that it can’t show', { doneIds: [], showsFailure: false }, 'keep failure'],
  ['keeps a failure while it is covered', { doneIds: [], isFocused: false }, 'keep failure'],
  ['ignores other products', { product: 'label', doneIds: [] }, 'nothing'],
])('a screen %s', (_, { doneIds = outcome.doneIds, ...changes }, reaction) => {
  // An explicit `nextStep: undefined` in a row overrides the default `{}` in this spread.
  expect(reactionTo({ action, doneIds }, { ...facts, ...changes })).toBe(reaction);
});
