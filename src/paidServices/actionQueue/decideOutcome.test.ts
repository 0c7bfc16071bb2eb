import { PAYMENT_LIMIT } from '@/platform/fetch';
import { decideDone, type Reply } from './decideOutcome';

const [soon, late] = [1000, PAYMENT_LIMIT];

test.each<[string, Reply, string[] | undefined, number, string[] | undefined]>([
  ['answered', 'done', undefined, soon, ['1', '2']],
  ['refused', 'refused', undefined, soon, []],
  ['done, though the answer is still on its way', 'awaited', ['1', '2'], soon, ['1', '2']],
  ['not done yet', 'awaited', [], late, undefined],
  ['done, though the answer got lost', 'lost', ['1', '2'], soon, ['1', '2']],
  ['perhaps still being done', 'lost', [], soon, undefined],
  ['perhaps still being done for one of them', 'lost', ['1'], soon, undefined],
  ['not done in time', 'lost', [], late, []],
  ['done for one of them', 'lost', ['1'], late, ['1']],
  ['finished without having been done', 'finished', [], soon, []],
  ['nowhere to be looked for', 'lost', undefined, late, undefined],
  ['finished, but nowhere to be looked for', 'finished', undefined, late, undefined],
])('an action is %s', (_, reply, found, age, end) => {
  expect(decideDone({ ids: ['1', '2'], reply, found, age })).toEqual(end);
});
