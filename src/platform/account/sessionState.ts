import type { ServiceUser } from './service';
import type { ConnectedSignIn, SignIns } from './vault';

/** A phone keeps this many sign-ins. */
export const CONNECTED_ACCOUNTS_MAX_AMOUNT = 5;

/**
 * The sign-ins on this phone, and the session. A session belongs to one user: it lasts while their sign-in has only expired,
 * and ends when they leave or another user signs in. What a visitor does belongs to the user who signs in next.
 */
export type SessionState = SignIns & {
  /** Counts the sessions that have ended since the app started. */
  sessionNumber: number;
  /** Missing for a visitor. */
  sessionUserId?: string;
};

export type SessionEvent =
  /** The stored sign-ins were read at the start. */
  | { type: 'restored'; signIns: SignIns }
  /** `isCurrent`: false if another account was chosen before the answer came. */
  | { type: 'signed in'; signIn: ConnectedSignIn; isCurrent: boolean; keepsOthers: boolean }
  /** To another connected account. */
  | { type: 'switched'; user: ServiceUser }
  /** The service no longer accepts the current sign-in. Its account stays in the list. */
  | { type: 'expired' }
  /** By a log-out, or by removing accounts from the list. */
  | { type: 'left'; userIds: string[] }
  /** Newer data of a user. */
  | { type: 'updated'; user: ServiceUser };

const idOf = ({ user }: ConnectedSignIn) => user.id;

/** If the list is full, removes an expired sign-in, or else the oldest one that isn't in use. */
const withRoom = ({ connected, currentId }: SignIns) => {
  if (connected.length < CONNECTED_ACCOUNTS_MAX_AMOUNT) return connected;
  const others = connected.filter((signIn) => idOf(signIn) !== currentId);
  const leaving = others.find(({ token }) => !token) ?? others[0];
  return connected.filter((signIn) => signIn !== leaving);
};

const withSignIn = (state: SignIns, signIn: ConnectedSignIn) => {
  const isKnown = state.connected.some((held) => idOf(held) === idOf(signIn));
  if (!isKnown) return [...withRoom(state), signIn];
  return state.connected.map((held) => (idOf(held) === idOf(signIn) ? signIn : held));
};

const withUser = (connected: ConnectedSignIn[], user: ServiceUser) =>
  connected.map((signIn) => (idOf(signIn) === user.id ? { ...signIn, user } : signIn));

function signInsAfter(state: SignIns, event: SessionEvent): SignIns {
  const { connected, currentId } = state;
  switch (event.type) {
    case 'restored':
      // the user may have signed in since a first read failed
      return connected.length ? state : event.signIns;
    case 'signed in':
      return {
        currentId: event.isCurrent ? idOf(event.signIn) : currentId,
        connected: event.keepsOthers ? withSignIn(state, event.signIn) : [event.signIn],
      };
    case 'switched':
      return { currentId: event.user.id, connected: withUser(connected, event.user) };
    case 'expired':
      return {
        currentId: undefined,
        connected: connected.map((signIn) => (idOf(signIn) === currentId ? { user: signIn.user } : signIn)),
      };
    case 'left':
      return {
        currentId: event.userIds.includes(currentId ?? '') ? undefined : currentId,
        connected: connected.filter((signIn) => !event.userIds.includes(idOf(signIn))),
      };
    case 'updated':
      return { currentId, connected: withUser(connected, event.user) };
  }
}

export const currentSignInOf = ({ connected, currentId }: SignIns) =>
  connected.find((signIn) => idOf(signIn) === currentId);

export function sessionAfter(state: SessionState, event: SessionEvent): SessionState {
  const { connected, currentId } = signInsAfter(state, event);
  const current = currentSignInOf({ connected, currentId });
  const userId = current?.token ? idOf(current) : undefined;
  const { sessionNumber, sessionUserId = userId } = state;

  const isConnected = connected.some((signIn) => idOf(signIn) === sessionUserId);
  const isReplaced = userId !== undefined && userId !== sessionUserId;
  const hasEnded = sessionUserId !== undefined && (isReplaced || !isConnected);
  return {
    connected,
    currentId,
    sessionNumber: hasEnded ? sessionNumber + 1 : sessionNumber,
    sessionUserId: hasEnded ? userId : sessionUserId,
  };
}

/** Tokens that this phone no longer uses, but that are still valid on the server. */
export const droppedTokens = (before: SignIns, after: SignIns, { type }: SessionEvent) => {
  if (type === 'expired') return [];
  const held = after.connected.map(({ token }) => token);
  return before.connected.flatMap(({ token }) => (token && !held.includes(token) ? [token] : []));
};
