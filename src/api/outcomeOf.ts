import type { ApolloError } from '@apollo/client';
import { duplicateMessageError, limitError, unauthorized } from '@/config/errorTexts';
import { isOffline } from '@/platform/fetch';

/**
 * What a failed request may have changed on the server:
 * - `refused`: nothing.
 * - `finished`: it may have worked. The server is done with it, so its present state tells.
 * - `lost`: it may have worked, or the server may still be working on it.
 */
export type FailureOutcome = 'refused' | 'finished' | 'lost';

/** A proxy answers these when it gives up waiting. The service behind it may go on. */
const TIMEOUT_STATUSES = [408, 502, 503, 504];

/** The gateway answers this when it gives up waiting for a service. */
const TIMEOUT_TEXT = /deadline exceeded|time(d)?[ -]?out/i;

/** These are checked before a service does anything. */
const REFUSAL_TEXTS = [limitError, unauthorized];

type GatewayError = { message?: string; extensions?: { field?: unknown } };

/** A failed GraphQL or REST request, or one of the account service. */
type Failure = Partial<Pick<ApolloError, 'graphQLErrors' | 'networkError'>> & { message?: string };

type ServerFailure = {
  message?: string;
  statusCode?: number;
  result?: { errors?: GatewayError[]; reason?: string };
};

const isRefusal = ({ message = '', extensions }: GatewayError) =>
  !!extensions?.field || REFUSAL_TEXTS.includes(message);

/**
 * The one answer to "has it worked?" for every kind of failure. Most errors of the gateway don't count as refusals: it
 * also reports an error when a service has done its work and broke afterwards.
 */
export function outcomeOf(error: unknown): FailureOutcome {
  const { networkError, graphQLErrors } = (error ?? {}) as Failure;
  const failure = (networkError ?? error ?? {}) as ServerFailure;
  const { statusCode = 0, result } = failure;
  const gatewayErrors: readonly GatewayError[] = graphQLErrors?.length
    ? graphQLErrors
    : (result?.errors ?? []);

  if (TIMEOUT_STATUSES.includes(statusCode)) return 'lost';
  if (gatewayErrors.some(({ message = '' }) => TIMEOUT_TEXT.test(message))) return 'lost';
  // networks may send a request twice, and the first one has worked then
  if (result?.reason === duplicateMessageError) return 'finished';
  if (statusCode >= 400 && statusCode < 500) return 'refused';
  if (gatewayErrors.length > 0) return gatewayErrors.every(isRefusal) ? 'refused' : 'finished';
  return isOffline(failure) && !statusCode ? 'lost' : 'finished';
}
