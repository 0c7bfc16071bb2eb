import type { PendingAction } from './pendingAction';
import { type Reaction, reactionTo } from './reactionTo';

const action = { kind: 'republication', ids: ['1', '2'] } as PendingAction;
const outcome = { action, doneIds: ['1', '2'] };
const facts: Parameters<typeof reactionTo>[1] = {
  product: 'placement',
  requiredIds: ['1', '2'],
  showsFailure: true,
  isFocused: true,
  way: {},
};

type Changes = Partial<typeof outcome> & Partial<Parameters<typeof reactionTo>[1]>;

test.each<[string, Changes, Reaction]>([
  ['closes after a success', {}, 'close'],
  ['closes also under another screen', { isFocused: false }, 'close'],
  ['stays when it has no way on', { way: undefined }, 'nothing'],
  ['stays, and shows the result itself', { way: { screens: 0 } }, 'show result'],
  ['can’t show it under another screen', { way: { screens: 0 }, isFocused: false }, 'nothing'],
  ['keeps what isn’t done', { doneIds: ['2'] }, 'remove done'],
  ['keeps what the action wasn’t for', { requiredIds: ['1', '2', '3'] }, 'remove done'],
  ['shows a failure', { doneIds: [] }, 'show failure'],
  ['has no line for a failure', { doneIds: [], showsFailure: false }, 'keep failure'],
  ['leaves a failure to the screen above', { doneIds: [], isFocused: false }, 'keep failure'],
  ['leaves another product to its own screen', { product: 'label', doneIds: [] }, 'nothing'],
])('a screen %s', (_, { doneIds = outcome.doneIds, ...changes }, reaction) => {
  expect(reactionTo({ action, doneIds }, { ...facts, ...changes })).toBe(reaction);
});
