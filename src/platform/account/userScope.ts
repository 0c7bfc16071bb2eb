import { phoneStorage, readStored } from '@/platform/storage';
import { currentSession } from './session';

/** Empty for a visitor. */
export const currentUserId = () => currentSession().currentUser?.id ?? '';

/**
 * One instance for each user, held in memory while the app runs. Read it once before a request and use that instance in
 * the answer: after a switch, another call returns the next user's.
 */
export function perUser<Instance>(create: () => Instance) {
  const instances = new Map<string, Instance>();
  return (userId = currentUserId()) => {
    const instance = instances.get(userId) ?? create();
    instances.set(userId, instance);
    return instance;
  };
}

/** The keys of values that the phone stores for each user. Settings that all users share go to `phoneStorage`. */
const keptKeys = [
  'adFormVariables',
  'analyticsFormVariables',
  'paidWishes',
  'boughtReports',
  'savedCardCount',
  'awaitedPhoto',
] as const;

type KeptKey = (typeof keptKeys)[number];

const ownerKeyOf = (key: KeptKey) => `${key}.person`;
const parkedKeyOf = (key: KeptKey, userId: string) => `${key}.${userId}`;

/**
 * Prepares the key for this user: moves another user's value away, and brings back the one that this user had. A value
 * without an owner, from a visitor or an earlier version of the app, goes to the user who signs in next.
 */
async function claimKey(key: KeptKey, userId: string) {
  const owner = (await phoneStorage.getItem(ownerKeyOf(key))) ?? '';
  let held = await phoneStorage.getItem(key);
  if (held !== null && owner && owner !== userId) {
    await phoneStorage.setItem(parkedKeyOf(key, owner), held);
    await phoneStorage.removeItem(key);
    held = null;
  }
  if (owner !== userId) await phoneStorage.setItem(ownerKeyOf(key), userId);

  const parked = held === null && userId ? await phoneStorage.getItem(parkedKeyOf(key, userId)) : null;
  if (parked === null) return;
  await phoneStorage.setItem(key, parked);
  await phoneStorage.removeItem(parkedKeyOf(key, userId));
}

let lastStep: Promise<unknown> = Promise.resolve();

/** Runs one step after the other: each needs several accesses to the storage. */
const withKeyOf = <Result>(key: KeptKey, userId: string, step: () => Promise<Result>) => {
  const result = lastStep.then(() => claimKey(key, userId)).then(step);
  lastStep = result.catch(() => {});
  return result;
};

/** Assigns what a visitor has stored to this user, so that no later user gets it. */
export const claimStorage = (userId: string) => {
  for (const key of keptKeys) withKeyOf(key, userId, async () => {}).catch(() => {});
};

/**
 * A value that the phone stores for each user separately, as JSON. A screen that a log-out may close reads
 * `currentUserId()` when it opens, and passes that id when it writes.
 */
export const userStorage = (key: KeptKey) => ({
  /** Null if there is no value, or it can't be read. Check the type of what it returns. */
  read: (userId = currentUserId()): Promise<unknown> =>
    withKeyOf(key, userId, () => readStored(key)).catch(() => null),
  write: (value: unknown, userId = currentUserId()) =>
    withKeyOf(key, userId, () => phoneStorage.setItem(key, JSON.stringify(value))),
  remove: (userId = currentUserId()) => withKeyOf(key, userId, () => phoneStorage.removeItem(key)),
});
