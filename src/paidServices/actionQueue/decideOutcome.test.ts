/*
 * Checks how the reply, the ids found on the servers and the request's age together settle an
 * action for two adverts, where undefined means still uncertain and an empty list means it worked
 * for none.
 */
import { PAYMENT_LIMIT } from '@/platform/fetch';
import { decideDone, type Reply } from './decideOutcome';

/**
 * `late` is exactly the limit, which already counts as over.
 */
const [soon, late] = [1000, PAYMENT_LIMIT];

// With only '1' found, a lost reply stays undecided at 1000 ms.
test.each<[string, Reply, string[] | undefined, number, string[] | undefined]>([
  ['answered', 'done', undefined, soon, ['1', '2']],
  ['refused', 'refused', undefined, soon, []],
  ['done before its answer arrives', 'awaited', ['1', '2'], soon, ['1', '2']],
  ['not done yet', 'awaited', [], late, undefined],
  ['done with a lost answer', 'lost', ['1', '2'], soon, ['1', '2']],
  ['perhaps still running', 'lost', [], soon, undefined],
  ['done for one advert, and perhaps still running for the other', 'lost', ['1'], soon, undefined],
  ['not done before the time-out', 'lost', [], late, []],
  ['done for only one advert', 'lost', ['1'], late, ['1']],
  ['finished without success', 'finished', [], soon, []],
  ['uncertain without an answer from the servers', 'lost', undefined, late, undefined],
  ['finished, but uncertain without an answer from the servers', 'finished', undefined, late, undefined],
])('an action is %s', (_, reply, found, age, end) => {
  expect(decideDone({ ids: ['1', '2'], reply, found, age })).toEqual(end);
});
