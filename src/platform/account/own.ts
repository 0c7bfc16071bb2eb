import { readStored, storage } from '@/platform/storage';
import { currentSession } from './session';

/** Whose all is that is typed, kept or sent now: the signed-in person's id, or nothing for a visitor's. */
export const personNow = () => currentSession().currentUser?.id ?? '';

/**
 * Something that the app remembers while it runs, for each person apart: a map, a set, a reactive variable. Whoever goes
 * on with it later, as an answer does, takes it once and keeps it: `wishes()` is another one after a switch.
 */
export function ofPerson<Thing>(create: () => Thing) {
  const things = new Map<string, Thing>();
  return (person = personNow()) => {
    const thing = things.get(person) ?? create();
    things.set(person, thing);
    return thing;
  };
}

/** All that the phone keeps for each person apart. What belongs to the phone itself stands in `storage` alone. */
const keptKeys = ['adFormVariables', 'analyticsFormVariables', 'paidWishes', 'boughtReports'] as const;

type KeptKey = (typeof keptKeys)[number];

const keyOf = (key: KeptKey, person: string) => (person ? `${key}.${person}` : key);

/**
 * What a visitor has left goes to whoever signs in next, and so does what earlier versions of the app kept without a
 * name. Something of their own stays.
 */
async function inherit(key: KeptKey, person: string) {
  const left = person && (await storage.getItem(key));
  if (!left || (await storage.getItem(keyOf(key, person)))) return;
  await storage.setItem(keyOf(key, person), left);
  await storage.removeItem(key);
}

let lastInheritance: Promise<unknown> = Promise.resolve();

/** One after the other: two that ran together could both take the same thing. */
export const inheritAll = (person = personNow()) => {
  lastInheritance = lastInheritance
    .then(() => Promise.all(keptKeys.map((key) => inherit(key, person))))
    .catch(() => {});
  return lastInheritance;
};

/**
 * Something that the phone keeps for each person apart, as JSON. A screen that may be closed by a log-out notes
 * `personNow()` when it opens, and names that person when it writes.
 */
export const keptOfPerson = (key: KeptKey) => ({
  /** Nothing when there is none, or it can't be read: check what comes. */
  read: async (person = personNow()): Promise<unknown> => {
    await inheritAll(person);
    return readStored(keyOf(key, person));
  },
  write: (value: unknown, person = personNow()) => storage.setItem(keyOf(key, person), JSON.stringify(value)),
  remove: (person = personNow()) => storage.removeItem(keyOf(key, person)),
});
