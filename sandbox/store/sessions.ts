import { randomBytes } from 'node:crypto';
import { now } from './clock.ts';
import type { Store } from './store.ts';

/** The account that a token belongs to; undefined without a valid token. */
export function accountByToken({ state }: Store, token: string | undefined) {
  const session = token ? state.sessions[token] : undefined;
  return session && state.accounts[session.accountId];
}

export function openSession({ state }: Store, accountId: string) {
  const token = randomBytes(24).toString('hex');
  state.sessions[token] = { token, accountId, created: now() };
  return token;
}
