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

/** What the phone stores for each user separately. Settings of the phone itself go to `phoneStorage`. */
const keptKeys = [
  'adFormVariables',
  'analyticsFormVariables',
  'paidWishes',
  'boughtReports',
  'savedCardCount',
  'awaitedPhoto',
] as const;

type KeptKey = (typeof keptKeys)[number];

const ownerKey = (key: KeptKey) => `${key}.person`;
const waitingKey = (key: KeptKey, person: string) => `${key}.${person}`;

/**
 * Makes the key's place one person's. What stood there waits for its own person; what a visitor has left, or an earlier
 * version of the app without a name, goes to whoever signs in next.
 */
async function takePlace(key: KeptKey, person: string) {
  const owner = (await phoneStorage.getItem(ownerKey(key))) ?? '';
  let held = await phoneStorage.getItem(key);
  if (held !== null && owner && owner !== person) {
    await phoneStorage.setItem(waitingKey(key, owner), held);
    await phoneStorage.removeItem(key);
    held = null;
  }
  if (owner !== person) await phoneStorage.setItem(ownerKey(key), person);

  const waiting = held === null && person ? await phoneStorage.getItem(waitingKey(key, person)) : null;
  if (waiting === null) return;
  await phoneStorage.setItem(key, waiting);
  await phoneStorage.removeItem(waitingKey(key, person));
}

let lastStep: Promise<unknown> = Promise.resolve();

/** One after the other: between two steps of one the place may belong to nobody. */
const inPlace = <Result>(key: KeptKey, person: string, step: () => Promise<Result>) => {
  const result = lastStep.then(() => takePlace(key, person)).then(step);
  lastStep = result.catch(() => {});
  return result;
};

/** For a sign-in: what was left before it mustn't wait for somebody who comes later. */
export const claimStorage = (person: string) => {
  for (const key of keptKeys) inPlace(key, person, async () => {}).catch(() => {});
};

/**
 * Something that the phone keeps for each person apart, as JSON. A screen that may be closed by a log-out notes
 * `currentUserId()` when it opens, and names that person when it writes.
 */
export const userStorage = (key: KeptKey) => ({
  /** Nothing when there is none, or it can't be read: check what comes. */
  read: (person = currentUserId()): Promise<unknown> =>
    inPlace(key, person, () => readStored(key)).catch(() => null),
  write: (value: unknown, person = currentUserId()) =>
    inPlace(key, person, () => phoneStorage.setItem(key, JSON.stringify(value))),
  remove: (person = currentUserId()) => inPlace(key, person, () => phoneStorage.removeItem(key)),
});
