import { retryUntilDone } from '@/platform/retryUntilDone';
import { secureStorage } from '@/platform/secureStorage';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { accountService, isWorthRepeating } from './service';

/** Tokens of sign-ins that this phone has left, and that the service may not know to be over. */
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

/** One step after the other, each with all that is kept. */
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
    if (waiting.size) throw new Error('Some are still open');
  });
};

/** What was left without network, and before the app was closed. */
export const endLeftSignIns = () =>
  next(async () => {
    if (waiting.size) endAll();
  });

/** Leaving works at once, also offline; the service hears of it as soon as it can. */
export const endSignIn = ({ token }: { token?: string }) => {
  if (!token) return;
  next(async () => {
    waiting.add(token);
    await store();
    endAll();
  });
};

/** A service may give somebody who is back the same token once more: nothing that is said late may end that. */
export const keepSignedIn = (token: string) =>
  next(async () => {
    if (waiting.delete(token)) await store();
  });
