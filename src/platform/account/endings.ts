import { secureStorage } from '@/platform/secureStorage';
import { untilDone } from '@/platform/untilDone';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { accountService, isWorthRepeating } from './service';

/** Sign-ins that this phone has left, and that the service may not know to be over: whose each token is. */
const waiting = new Map<string, string>();

const KEY = 'LEFT_SIGN_INS';

const store = () => secureStorage.setItem(KEY, JSON.stringify([...waiting])).catch(() => {});

const readKept = async () => {
  const kept = JSON.parse((await secureStorage.getItem(KEY)) ?? '[]');
  for (const [token, id] of kept as [string, string][]) {
    keepOutOfReports(token);
    waiting.set(token, id);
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
  giveUp = untilDone(async () => {
    await Promise.allSettled([...waiting.keys()].map(endOne));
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
export const endSignIn = ({ token, user }: { token?: string; user: { id: string } }) => {
  if (!token) return;
  next(async () => {
    waiting.set(token, user.id);
    await store();
    endAll();
  });
};

/** Somebody has signed in again: nothing that is said late may end that. */
export const keepSignedIn = (id: string) =>
  next(async () => {
    const left = [...waiting].filter(([, person]) => person === id);
    for (const [token] of left) waiting.delete(token);
    if (left.length) await store();
  });
