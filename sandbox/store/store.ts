import { EventEmitter } from 'node:events';
import { createSeed } from '../seed/seed.ts';
import { prepareSearch } from './search.ts';
import type { State } from './types.ts';

/** Parts of the state that the control interface shows and changes. */
const openParts = [
  'flags',
  'experiments',
  'remoteConfig',
  'versions',
  'wallets',
  'adverts',
  'adFree',
] as const;
type OpenPart = (typeof openParts)[number];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges objects deeply, and replaces all other values. */
const merge = (known: unknown, change: unknown): unknown => {
  if (!isRecord(known) || !isRecord(change)) return change;
  const members = Object.entries(change).map(([name, value]) => [name, merge(known[name], value)]);
  return { ...known, ...Object.fromEntries(members) };
};

const createState = () => {
  const state = createSeed();
  prepareSearch(state);
  return state;
};

/** Holds the state that all services share. */
export function createStore() {
  // each open page adds listeners
  const changes = new EventEmitter().setMaxListeners(0);
  let state = createState();

  return {
    get state(): State {
      return state;
    },
    /** Emits "flags", "remoteConfig", … after the control interface changed that part. */
    changes,
    reset() {
      state = createState();
      for (const part of openParts) changes.emit(part);
    },
    readParts: () => Object.fromEntries(openParts.map((part) => [part, state[part]])),
    changeParts(parts: Record<string, unknown>) {
      for (const part of Object.keys(parts).filter((key): key is OpenPart =>
        openParts.includes(key as OpenPart),
      )) {
        Object.assign(state, { [part]: merge(state[part], parts[part]) });
        changes.emit(part);
      }
    },
    /** Ends all sessions of a user; returns false for an unknown login. */
    revoke(login: string) {
      const user = Object.values(state.accounts).find((account) => account.login === login);
      if (!user) return false;
      for (const [token, session] of Object.entries(state.sessions)) {
        if (session.accountId === user.id) delete state.sessions[token];
      }
      return true;
    },
  };
}

export type Store = ReturnType<typeof createStore>;
