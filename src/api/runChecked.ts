import { sameUserCheck } from '@/platform/account/session';
import { outcomeOf } from './outcomeOf';

/** Milliseconds. The user has already waited for the failed request. */
const READ_LIMIT = 5000;

/** Reads something from a server. Resolves to `undefined` when that fails or takes too long. */
export const tryRead = <Value>(read: () => Promise<Value>): Promise<Value | undefined> =>
  Promise.race([
    read().catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(resolve, READ_LIMIT)),
  ]);

/** Finds out whether a failed request has worked. */
export type Check = {
  /** Reads the present state from the server. */
  refresh: () => Promise<unknown>;
  /** Whether that state is what the request asked for. */
  isDone: () => boolean;
};

/** For a state that the screen may not show: `askIfDone` asks the server, while `refresh` updates the screen. */
export const checkOnServer = (askIfDone: () => Promise<boolean>, refresh: () => Promise<unknown>): Check => {
  let isDone = false;
  const ask = async () => {
    isDone = await askIfDone();
  };
  return { refresh: () => Promise.allSettled([ask(), refresh()]), isDone: () => isDone };
};

/**
 * Runs a request. If it fails but may have worked, `check` finds out: a user who sees a failure sends the same again.
 * Resolves to the answer, or to `undefined` if the request has worked without one. Once another user has signed in
 * nothing is checked, since the check would read that user's data.
 */
export async function runChecked<Answer>(request: () => Promise<Answer>, { refresh, isDone }: Check) {
  const isSameUser = sameUserCheck();
  try {
    return await request();
  } catch (error) {
    if (outcomeOf(error) === 'refused' || !isSameUser()) throw error;
    await tryRead(refresh);
    if (!isDone()) throw error;
    return undefined;
  }
}
