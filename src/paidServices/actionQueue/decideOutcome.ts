import type { ApolloError } from '@apollo/client';
import { unauthorized } from '@/config/errorTexts';
import { PAYMENT_LIMIT } from '@/platform/fetch';

/**
 * What is known of a request from its answer: it is still `awaited`, it was `done` or `refused`, the service has
 * `finished` without saying what it did, or the answer got `lost`.
 */
export type Reply = 'awaited' | 'done' | 'refused' | 'finished' | 'lost';

/** They come from a proxy. The service behind it may still be working. */
const UNANSWERED_STATUSES = [408, 502, 503, 504];

/** The gateway reports a time-out as text. */
const TIMED_OUT = /deadline|timed? ?out/i;

/** An error of the gateway is no refusal: a service that fails after it has taken the money reports one too. */
export function replyOf(error: unknown): Reply {
  const { networkError, graphQLErrors = [] } = error as Partial<ApolloError>;
  const { statusCode = 0 } = (networkError ?? {}) as { statusCode?: number };
  const messages = graphQLErrors.map(({ message }) => message);
  if (UNANSWERED_STATUSES.includes(statusCode) || messages.some((text) => TIMED_OUT.test(text)))
    return 'lost';
  if ((statusCode >= 400 && statusCode < 500) || messages.includes(unauthorized)) return 'refused';
  return networkError && !statusCode ? 'lost' : 'finished';
}

type Facts = {
  ids: string[];
  reply: Reply;
  /** The ids for which the servers show the wanted state by now; missing when they didn't answer. */
  found?: string[];
  /** Milliseconds from the request to this look. */
  age: number;
};

/**
 * The ids for which an action has worked, or undefined while that isn't certain: a request whose answer got lost may
 * still be carried out until PAYMENT_LIMIT has passed.
 */
export function decideDone({ ids, reply, found, age }: Facts): string[] | undefined {
  if (reply === 'done') return ids;
  if (reply === 'refused') return [];
  if (!found) return undefined;
  const isOver = reply === 'finished' || (reply === 'lost' && age >= PAYMENT_LIMIT);
  return isOver || found.length === ids.length ? found : undefined;
}
