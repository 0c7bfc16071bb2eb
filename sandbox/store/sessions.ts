import { randomBytes } from 'node:crypto';
import { now } from './clock.ts';
import type { Store } from './store.ts';

/** The person whom a token signs in; undefined for none, a revoked or an unknown one. */
export function accountByToken({ state }: Store, token: string | undefined) {
  const session = token ? state.sessions[token] : undefined;
  return session && state.accounts[session.accountId];
}

export function openSession({ state }: Store, accountId: string) {
  const token = randomBytes(24).toString('hex');
  state.sessions[token] = { token, accountId, created: now() };
  return token;
}
