import type { ApolloError } from '@apollo/client';

const isRefusal = (error: unknown) => {
  const { statusCode = 0 } = ((error as ApolloError).networkError ?? {}) as { statusCode?: number };
  return statusCode >= 400 && statusCode < 500;
};

/** Who has waited for a request in vain is not kept waiting for a second one. */
const PATIENCE = 5000;

type Check = {
  /** Asks how things stand now; never rejects. */
  catchUp: () => Promise<unknown>;
  /** Whether they stand as the request was to make them. */
  isDone: () => boolean;
};

/**
 * Runs a request of which perhaps only the answer gets lost: whoever is told that it failed would do it twice. Rejects
 * when it really has.
 */
export async function runSurely(request: () => Promise<unknown>, { catchUp, isDone }: Check) {
  try {
    await request();
  } catch (error) {
    if (isRefusal(error)) throw error;
    await Promise.race([catchUp(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    if (!isDone()) throw error;
  }
}
