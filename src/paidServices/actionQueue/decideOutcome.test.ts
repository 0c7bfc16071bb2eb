import { ApolloError } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { NETWORK_FAILED, PAYMENT_LIMIT } from '@/platform/fetch';
import { decideDone, type Reply, replyOf } from './decideOutcome';

const failure = (statusCode?: number) =>
  new ApolloError({ networkError: Object.assign(new Error(NETWORK_FAILED), { statusCode }) });

const gatewayError = (message: string) => new ApolloError({ graphQLErrors: [{ message } as never] });

test.each<[string, unknown, Reply]>([
  ['no network', failure(), 'lost'],
  ['a gateway that has waited in vain', failure(504), 'lost'],
  ['a service that broke', failure(500), 'finished'],
  ['an answer without a result', unanswered(), 'finished'],
  ['a wrong request', failure(400), 'refused'],
  ['a gateway with an error', gatewayError('Too little money'), 'finished'],
  ['a gateway that knows nobody any more', gatewayError('Unauthorized'), 'refused'],
  ['a gateway that has given up a service', gatewayError('context deadline exceeded'), 'lost'],
])('%s tells what the service has done', (_, error, reply) => {
  expect(replyOf(error)).toBe(reply);
});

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
