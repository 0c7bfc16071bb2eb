import type { FailureOutcome } from '@/api/outcomeOf';
import { PAYMENT_LIMIT } from '@/platform/fetch';

/** The state of a request: `awaited` has no answer yet, `done` has a result, the others are kinds of failure. */
export type Reply = 'awaited' | 'done' | FailureOutcome;

type Facts = {
  ids: string[];
  reply: Reply;
  /** The ids that have the wanted state on the servers, or undefined if the servers didn't answer. */
  found?: string[];
  /** Milliseconds since the request was sent. */
  age: number;
};

/**
 * The ids for which an action has worked, or undefined while that isn't certain: without an answer the request may
 * still be carried out until PAYMENT_LIMIT has passed.
 */
export function decideDone({ ids, reply, found, age }: Facts): string[] | undefined {
  if (reply === 'done') return ids;
  if (reply === 'refused') return [];
  if (!found) return undefined;
  const isOver = reply === 'finished' || (reply === 'lost' && age >= PAYMENT_LIMIT);
  return isOver || found.length === ids.length ? found : undefined;
}
