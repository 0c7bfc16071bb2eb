import { secureStorage } from '@/platform/secureStorage';
import type { ServiceUser } from './service';

export type ConnectedSignIn = {
  /** Missing once it is no longer valid: the account stays in the list. */
  token?: string;
  secureCookie?: string;
  user: ServiceUser;
};

export type SignIns = { connected: ConnectedSignIn[]; currentId?: string };

const LIST_KEY = 'ACCOUNTS';
// an entry for each account: secure stores take only small values
const entryKey = (id: string) => `ACCOUNT.${id}`;

type Stored = Record<string, unknown>;

const parse = (text: string | null): Stored => {
  try {
    return JSON.parse(text ?? '') ?? {};
  } catch {
    return {};
  }
};

const isText = (value: unknown): value is string => typeof value === 'string';

const readEntry = (text: string | null) => {
  const { user, token, secureCookie } = parse(text);
  const { id, login } = (user ?? {}) as Stored;
  const isWhole = [id, login, token ?? '', secureCookie ?? ''].every(isText);
  return isWhole ? [{ user, token, secureCookie } as ConnectedSignIn] : [];
};

let storedIds: string[] = [];

/** Rejects only if the store can't be read. Damaged entries count as missing. */
export async function readSignIns(): Promise<SignIns> {
  const { ids, currentId } = parse(await secureStorage.getItem(LIST_KEY));
  storedIds = Array.isArray(ids) ? ids.filter(isText) : [];
  const entries = await Promise.all(storedIds.map((id) => secureStorage.getItem(entryKey(id))));
  return { connected: entries.flatMap(readEntry), currentId: isText(currentId) ? currentId : undefined };
}

const write = async ({ connected, currentId }: SignIns) => {
  const ids = connected.map(({ user }) => user.id);
  const forgotten = storedIds.filter((id) => !ids.includes(id));
  await Promise.all([
    ...connected.map((signIn) => secureStorage.setItem(entryKey(signIn.user.id), JSON.stringify(signIn))),
    ...forgotten.map((id) => secureStorage.removeItem(entryKey(id))),
  ]);
  await secureStorage.setItem(LIST_KEY, JSON.stringify({ ids, currentId }));
  storedIds = ids;
};

let lastWrite: Promise<void> = Promise.resolve();

/** Writes run one after the other, so that the newest state is stored last. */
export const writeSignIns = (signIns: SignIns) => {
  lastWrite = lastWrite.catch(() => {}).then(() => write(signIns));
  return lastWrite;
};
