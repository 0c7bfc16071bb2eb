/*
 * Pins down how a failed request is sorted into lost, refused or finished. Small builders make
 * errors of the shapes that outcomeOf takes apart: a network error with a status and a body, or a
 * list of gateway errors. Some rows pass a bare error that no ApolloError wraps. Each row of the
 * table names the expected outcome, so the rows also fix which check wins when an error fits two
 * of them.
 */
import { ApolloError } from '@apollo/client';
import { GraphQLError } from 'graphql';
import { AccountServiceError } from '@/platform/account/service';
import { NETWORK_FAILED } from '@/platform/fetch';
import { emptyAnswerError } from './failures';
import { type FailureOutcome, outcomeOf } from './outcomeOf';

/**
 * Has no status code, and outcomeOf needs that to call it lost. The table uses it both wrapped in
 * an ApolloError and bare, since outcomeOf falls back to the error itself when there is no
 * networkError.
 */
const noAnswer = new TypeError(NETWORK_FAILED);

/** A REST service, or a proxy in front of it. */
const status = (statusCode: number, result?: unknown) =>
  new ApolloError({ networkError: Object.assign(new Error('Not successful'), { statusCode, result }) });

/**
 * Sets neither a network error nor a status, so the message texts alone decide the outcome.
 */
const gateway = (...messages: string[]) =>
  new ApolloError({ graphQLErrors: messages.map((message) => new GraphQLError(message)) });

/**
 * The message is no known refusal text, so only extensions.field makes this a refusal.
 */
const wrongPrice = new GraphQLError('Preț refuzat', { extensions: { field: 'features.2' } });

// The order of the checks shows in mixed rows: the duplicate message has status 400 but is
// finished, because its reason is tested before the 4xx range.
test.each<[string, unknown, FailureOutcome]>([
  ['no answer', new ApolloError({ networkError: noAnswer }), 'lost'],
  ['no answer of the account service', noAnswer, 'lost'],
  ['status 408', status(408), 'lost'],
  ['status 502', status(502, '<html>'), 'lost'],
  ['status 503', status(503), 'lost'],
  ['status 504', status(504), 'lost'],
  ['a time-out of the gateway', gateway('rpc error: context deadline exceeded'), 'lost'],
  ['a time-out beside another error', gateway('Unauthorized', 'upstream request timeout'), 'lost'],
  ['a time-out with a status', status(500, { errors: [{ message: 'deadline exceeded' }] }), 'lost'],

  ['status 400', status(400, { error_message: 'Blocat' }), 'refused'],
  ['status 429', status(429), 'refused'],
  ['a refusal of the account service', new AccountServiceError('wrong_code', 400), 'refused'],
  ['an ended sign-in', gateway('Unauthorized'), 'refused'],
  ['a reached limit', gateway('Subscriptions amount limit is reached'), 'refused'],
  ['an error of a field', new ApolloError({ graphQLErrors: [wrongPrice] }), 'refused'],

  ['status 500', status(500), 'finished'],
  ['a message that the service has already', status(400, { reason: 'Duplicate message' }), 'finished'],
  ['a broken account service', new AccountServiceError('', 500), 'finished'],
  ['any other error of the gateway', gateway('Internal server error'), 'finished'],
  [
    'an error of a field beside another one',
    new ApolloError({ graphQLErrors: [wrongPrice, new GraphQLError('Out of order')] }),
    'finished',
  ],
  ['an answer without a result', emptyAnswerError(), 'finished'],
  [
    'an error of the app, after the answer',
    new ApolloError({ networkError: new Error('No cache') }),
    'finished',
  ],
  ['a page in place of an answer', status(200), 'finished'],
])('%s', (_, error, outcome) => {
  expect(outcomeOf(error)).toBe(outcome);
});
