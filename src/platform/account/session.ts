import { captureException } from '@/platform/errorReporter';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { isNewInstallation, markInstalled } from './installation';
import { cancelSignOut, queueSignOut } from './pendingSignOuts';
import { clientSettings, type SignInAnswer } from './service';
import {
  currentSignInOf,
  droppedTokens,
  type SessionEvent,
  type SessionState,
  sessionAfter,
} from './sessionState';
import type { AccountUser } from './types';
import { type ConnectedSignIn, readSignIns, type SignIns, writeSignIns } from './vault';

/** Who is signed in. Kept outside of React, since requests need it too. */
export type Session = SessionState & { isRestoring: boolean; currentUser?: AccountUser };

let session: Session = { connected: [], isRestoring: true, sessionNumber: 0 };
const listeners = new Set<() => void>();
let waitingForRender: (() => void)[] = [];

export const currentSession = () => session;

export const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const sessionEndListeners = new Set<() => void>();

/** Runs when the user signs out or another one signs in, before any screen renders the new state. */
export const onSessionEnd = (listener: () => void) => {
  sessionEndListeners.add(listener);
  return () => {
    sessionEndListeners.delete(listener);
  };
};

const removalListeners = new Set<() => void>();

/** Runs when accounts were removed from this phone, by a log-out or in the list of accounts. */
export const onAccountsRemoved = (listener: () => void) => {
  removalListeners.add(listener);
  return () => {
    removalListeners.delete(listener);
  };
};

export const currentSignIn = () => currentSignInOf(session);

/** Call it before a request: the function that it returns tells whether the same user is signed in when the answer comes. */
export const sameUserCheck = () => {
  const { currentId } = session;
  return () => session.currentId === currentId;
};

let choices = 0;

/**
 * Call it when the user starts to sign in, switch accounts or sign out. The function that it returns tells whether they have
 * chosen nothing else since. Answers may come in another order, but the latest choice counts.
 */
export const latestChoiceCheck = () => {
  choices += 1;
  const choice = choices;
  return () => choice === choices;
};

const userOf = (state: SessionState): AccountUser | undefined => {
  const signIn = currentSignInOf(state);
  return signIn?.token ? { ...signIn.user, userId: signIn.user.id, token: signIn.token } : undefined;
};

/** Resolves when the screens have rendered the new state. */
const publish = (state: SessionState, isRestoring = session.isRestoring) => {
  const hasEnded = state.sessionNumber !== session.sessionNumber;
  session = { ...state, isRestoring, currentUser: userOf(state) };
  if (hasEnded) for (const listener of sessionEndListeners) listener();
  if (!listeners.size) return Promise.resolve();
  const rendered = new Promise<void>((resolve) => waitingForRender.push(resolve));
  for (const listener of listeners) listener();
  return rendered;
};

/** Called by the provider with the state that the screens show. */
export const markRendered = (shown: Session) => {
  if (shown !== session) return;
  const resolvers = waitingForRender;
  waitingForRender = [];
  for (const resolve of resolvers) resolve();
};

const guardSecrets = ({ token, secureCookie }: ConnectedSignIn) => {
  if (token) keepOutOfReports(token);
  const cookieValue = secureCookie?.split('"')[1];
  if (cookieValue) keepOutOfReports(cookieValue);
};

/** An iPhone keeps secure storage when the app is deleted: after a new installation the old sign-ins are signed out. */
const readOwnSignIns = async (): Promise<SignIns> => {
  const signIns = await readSignIns();
  if (!(await isNewInstallation())) return signIns;
  for (const signIn of signIns.connected) queueSignOut(signIn);
  await writeSignIns({ connected: [] });
  await markInstalled();
  return { connected: [] };
};

let restoring: Promise<void> | undefined;

/** Restores the stored sign-ins once. After a failed read the next call tries again. */
export const restoreSession = () => {
  restoring ??= readOwnSignIns().then(
    (signIns) => {
      signIns.connected.forEach(guardSecrets);
      publish(sessionAfter(session, { type: 'restored', signIns }), false);
    },
    (error) => {
      restoring = undefined;
      if (session.isRestoring) publish(session, false);
      throw error;
    },
  );
  return restoring;
};

/** Stores the new state. Resolves when the screens show it, since callers then open routes that depend on it. */
export const changeSession = (event: SessionEvent) => {
  const before = session;
  const rendered = publish(sessionAfter(before, event));
  for (const token of droppedTokens(before, session, event)) queueSignOut({ token });
  const isHeld = ({ user }: ConnectedSignIn) =>
    session.connected.some((signIn) => signIn.user.id === user.id);
  if (!before.connected.every(isHeld)) for (const listener of removalListeners) listener();
  // if it can't be stored, the sign-in lasts until the app ends
  writeSignIns({ connected: session.connected, currentId: session.currentId }).catch(captureException);
  return rendered;
};

/** Stores a new sign-in. Its user becomes the current one, unless another account was chosen meanwhile (`isWanted`). */
export async function acceptSignIn(answer: SignInAnswer, isWanted = () => true) {
  await restoreSession().catch(() => {});
  guardSecrets(answer);
  cancelSignOut(answer.token);
  await changeSession({
    type: 'signed in',
    signIn: answer,
    isCurrent: isWanted(),
    keepsOthers: clientSettings.enableMultiAccounting,
  });
}
