import type { ApolloError } from '@apollo/client';
import { sameUserCheck } from '@/platform/account/session';

/** A server has said no: nothing was done, and there is nothing to look for. */
export const isRefusal = (error: unknown) => {
  const { graphQLErrors, networkError } = (error ?? {}) as Partial<ApolloError>;
  const { statusCode = 0 } = (networkError ?? error ?? {}) as { statusCode?: number };
  return !!graphQLErrors?.length || (statusCode >= 400 && statusCode < 500);
};

/** Who has waited for a request in vain is not kept waiting for a second one. */
const PATIENCE = 5000;

/** What a look at the server's present state comes to, or nothing when that takes long or fails as well. */
export const findInTime = <Found>(look: () => Promise<Found>): Promise<Found | undefined> =>
  Promise.race([
    look().catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE)),
  ]);

export type Check = {
  /** Asks how things stand now. */
  catchUp: () => Promise<unknown>;
  /** Whether they stand as the request was to make them. */
  isDone: () => boolean;
};

/**
 * For what a screen may not hold, or has closed before: it is sought at the service itself, while the screen catches up.
 */
export const seekAtService = (hasArrived: () => Promise<boolean>, catchUp: () => Promise<unknown>): Check => {
  let isFound = false;
  const seek = async () => {
    isFound = await hasArrived();
  };
  return { catchUp: () => Promise.allSettled([seek(), catchUp()]), isDone: () => isFound };
};

/**
 * Runs a request of which perhaps only the answer gets lost: whoever is told that it failed would do it twice. Comes to
 * the answer, or to nothing where the request has worked without one, and rejects when it really has failed. Nobody looks
 * once somebody else is signed in, in whose name they would: among the next person's things.
 */
export async function runSurely<Answer>(request: () => Promise<Answer>, { catchUp, isDone }: Check) {
  const isAskerHere = sameUserCheck();
  try {
    return await request();
  } catch (error) {
    if (isRefusal(error) || !isAskerHere()) throw error;
    await findInTime(catchUp);
    if (!isDone()) throw error;
    return undefined;
  }
}
