import { retryUntilDone } from '@/platform/retryUntilDone';
import { secureStorage } from '@/platform/secureStorage';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { accountService, isWorthRepeating } from './service';

/** Tokens that this phone no longer uses, but that may still be valid on the server. */
const waiting = new Set<string>();

const KEY = 'LEFT_SIGN_INS';

const store = () => secureStorage.setItem(KEY, JSON.stringify([...waiting])).catch(() => {});

const readKept = async () => {
  const kept = JSON.parse((await secureStorage.getItem(KEY)) ?? '[]');
  for (const token of kept as string[]) {
    keepOutOfReports(token);
    waiting.add(token);
  }
};

let lastStep: Promise<unknown> | undefined;

/** Runs one step after the other, the first one after the stored tokens were read. */
const next = (step: () => Promise<unknown> | undefined) => {
  lastStep = (lastStep ?? readKept().catch(() => {})).then(step);
  return lastStep;
};

const endOne = async (token: string) => {
  await accountService.signOut(token).catch((error) => {
    if (isWorthRepeating(error)) throw error;
  });
  waiting.delete(token);
};

let giveUp = () => {};

const endAll = () => {
  giveUp();
  giveUp = retryUntilDone(async () => {
    await Promise.allSettled([...waiting].map(endOne));
    await store();
    if (waiting.size) throw new Error('Some sign-outs have failed');
  });
};

/** Sends the sign-outs that failed before the app was closed. */
export const sendPendingSignOuts = () =>
  next(async () => {
    if (waiting.size) endAll();
  });

/** Makes the token invalid on the server, with retries: the user has left already, maybe offline. */
export const endSignIn = ({ token }: { token?: string }) => {
  if (!token) return;
  next(async () => {
    waiting.add(token);
    await store();
    endAll();
  });
};

/** The service may give a user who returns the same token again: a late sign-out would end their new sign-in. */
export const cancelSignOut = (token: string) =>
  next(async () => {
    if (waiting.delete(token)) await store();
  });
