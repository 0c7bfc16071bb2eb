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

/** A copy with the change: records member by member, everything else replaced. */
const merged = (known: unknown, change: unknown): unknown => {
  if (!isRecord(known) || !isRecord(change)) return change;
  const members = Object.entries(change).map(([name, value]) => [name, merged(known[name], value)]);
  return { ...known, ...Object.fromEntries(members) };
};

const fill = () => {
  const state = createSeed();
  prepareSearch(state);
  return state;
};

/** The one state that all services share, so that a change over one is seen over all others. */
export function createStore() {
  // every open page listens for itself
  const changes = new EventEmitter().setMaxListeners(0);
  let state = fill();

  return {
    get state(): State {
      return state;
    },
    /** Emits "flags", "remoteConfig", … after the control interface changed that part. */
    changes,
    reset() {
      state = fill();
      for (const part of openParts) changes.emit(part);
    },
    readParts: () => Object.fromEntries(openParts.map((part) => [part, state[part]])),
    changeParts(parts: Record<string, unknown>) {
      for (const part of Object.keys(parts).filter((key): key is OpenPart =>
        openParts.includes(key as OpenPart),
      )) {
        Object.assign(state, { [part]: merged(state[part], parts[part]) });
        changes.emit(part);
      }
    },
    /** Ends all tokens of a person; false when nobody has that login. */
    revoke(login: string) {
      const person = Object.values(state.accounts).find((account) => account.login === login);
      if (!person) return false;
      for (const [token, session] of Object.entries(state.sessions)) {
        if (session.accountId === person.id) delete state.sessions[token];
      }
      return true;
    },
  };
}

export type Store = ReturnType<typeof createStore>;
