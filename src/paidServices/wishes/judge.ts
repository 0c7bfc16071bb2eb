import type { ApolloError } from '@apollo/client';
import { unauthorized } from '@/config/errorTexts';
import { PAYMENT_LIMIT } from '@/platform/fetch';

/** What a service has said to a wish itself. One that has only finished with it doesn't tell what it did. */
export type Reply = 'awaited' | 'done' | 'refused' | 'finished' | 'none';

/** These come from what stands before a service, which may work on. */
const UNANSWERED_STATUSES = [408, 502, 503, 504];

/** The gateway says the same in words. */
const GAVE_UP = /deadline|timed? ?out/i;

/** The gateway's own errors are no refusal: it also reports one when a service has taken the money and broke then. */
export function replyOf(error: unknown): Reply {
  const { networkError, graphQLErrors = [] } = error as Partial<ApolloError>;
  const { statusCode = 0 } = (networkError ?? {}) as { statusCode?: number };
  const messages = graphQLErrors.map(({ message }) => message);
  if (UNANSWERED_STATUSES.includes(statusCode) || messages.some((text) => GAVE_UP.test(text))) return 'none';
  if ((statusCode >= 400 && statusCode < 500) || messages.includes(unauthorized)) return 'refused';
  return networkError && !statusCode ? 'none' : 'finished';
}

type Facts = {
  ids: string[];
  reply: Reply;
  /** Which of them have by now what was wished for; missing when nobody could tell. */
  found?: string[];
  /** How many milliseconds after the wish that was asked. */
  age: number;
};

/**
 * For which of its ids a wish has worked, or nothing as long as that isn't certain: a service that has taken the request
 * may still do it, for as long as a payment may take.
 */
export function judge({ ids, reply, found, age }: Facts): string[] | undefined {
  if (reply === 'done') return ids;
  if (reply === 'refused') return [];
  if (!found) return undefined;
  const isOver = reply === 'finished' || (reply === 'none' && age >= PAYMENT_LIMIT);
  return isOver || found.length === ids.length ? found : undefined;
}
