import { retryUntilDone } from '@/platform/retryUntilDone';
import { secureStorage } from '@/platform/secureStorage';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { accountService, isWorthRepeating } from './service';

/** Tokens that this phone no longer uses, until the server has made them invalid. */
const pending = new Set<string>();

const KEY = 'LEFT_SIGN_INS';

const store = () => secureStorage.setItem(KEY, JSON.stringify([...pending])).catch(() => {});

const readPending = async () => {
  const stored = JSON.parse((await secureStorage.getItem(KEY)) ?? '[]');
  for (const token of stored as string[]) {
    keepOutOfReports(token);
    pending.add(token);
  }
};

let lastStep: Promise<unknown> | undefined;

/** Runs the steps one after the other. Before the first one it reads the stored tokens. */
const inOrder = (step: () => Promise<unknown> | undefined) => {
  lastStep = (lastStep ?? readPending().catch(() => {})).then(step);
  return lastStep;
};

const sendOne = async (token: string) => {
  await accountService.signOut(token).catch((error) => {
    if (isWorthRepeating(error)) throw error;
  });
  pending.delete(token);
};

let stopRetrying = () => {};

const sendAll = () => {
  stopRetrying();
  stopRetrying = retryUntilDone(async () => {
    await Promise.allSettled([...pending].map(sendOne));
    await store();
    if (pending.size) throw new Error('Some sign-outs have failed');
  });
};

/** Sends the sign-outs that failed before the app was closed. */
export const sendPendingSignOuts = () =>
  inOrder(async () => {
    if (pending.size) sendAll();
  });

/** Makes the token invalid on the server. Retries until that works, since the user may sign out offline. */
export const queueSignOut = ({ token }: { token?: string }) => {
  if (!token) return;
  inOrder(async () => {
    pending.add(token);
    await store();
    sendAll();
  });
};

/** The service may return the same token at the user's next sign-in, which a late sign-out would end. */
export const cancelSignOut = (token: string) =>
  inOrder(async () => {
    if (pending.delete(token)) await store();
  });
