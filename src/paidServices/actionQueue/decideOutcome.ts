import type { FailureOutcome } from '@/api/outcomeOf';
import { PAYMENT_LIMIT } from '@/platform/fetch';

/** What is known of a request: it still waits for its answer, it was done, or what its failure tells. */
export type Reply = 'awaited' | 'done' | FailureOutcome;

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
