import { EventEmitter } from 'node:events';
import { createSeed } from '../seed/seed.ts';
import type { State } from './types.ts';

/** Parts of the state that the control interface shows and changes. */
const openParts = ['flags', 'experiments', 'remoteConfig', 'versions', 'wallets', 'adverts'] as const;
type OpenPart = (typeof openParts)[number];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges records member by member; everything else is replaced. */
const merge = (target: Record<string, unknown>, change: Record<string, unknown>) => {
  for (const [key, value] of Object.entries(change)) {
    const known = target[key];
    if (isRecord(known) && isRecord(value)) merge(known, value);
    else target[key] = value;
  }
};

/** The one state that all services share, so that a change over one is seen over all others. */
export function createStore() {
  // every open page listens for itself
  const changes = new EventEmitter().setMaxListeners(0);
  let state = createSeed();

  return {
    get state(): State {
      return state;
    },
    /** Emits "flags", "remoteConfig", … after the control interface changed that part. */
    changes,
    reset() {
      state = createSeed();
      for (const part of openParts) changes.emit(part);
    },
    readParts: () => Object.fromEntries(openParts.map((part) => [part, state[part]])),
    changeParts(parts: Record<string, unknown>) {
      for (const part of Object.keys(parts).filter((key): key is OpenPart =>
        openParts.includes(key as OpenPart),
      )) {
        merge(state as unknown as Record<string, unknown>, { [part]: parts[part] });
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
