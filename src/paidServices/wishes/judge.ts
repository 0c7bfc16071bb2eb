import type { ApolloError } from '@apollo/client';
import { isRefusal } from '@/api/lostAnswers';
import { PAYMENT_LIMIT } from '@/platform/fetch';

/** What a service has said to a wish itself. One that has only finished with it doesn't tell what it did. */
export type Reply = 'awaited' | 'done' | 'refused' | 'finished' | 'none';

/** These come from what stands before a service, which may work on. */
const UNANSWERED_STATUSES = [408, 502, 503, 504];

export function replyOf(error: unknown): Reply {
  const { networkError } = error as Partial<ApolloError>;
  const { statusCode } = (networkError ?? {}) as { statusCode?: number };
  if (UNANSWERED_STATUSES.includes(statusCode ?? 0)) return 'none';
  if (isRefusal(error)) return 'refused';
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
