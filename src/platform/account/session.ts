import { captureException } from '@/platform/errorReporter';
import { keepOutOfReports } from '@/platform/withoutSecrets';
import { endSignIn, keepSignedIn } from './endings';
import { clientSettings, type ServiceUser, type SignInAnswer } from './service';
import type { AccountUser } from './types';
import { type ConnectedSignIn, readSignIns, type SignIns, writeSignIns } from './vault';

/** Who is signed in, kept outside of React: requests need it too. */
export type Session = SignIns & { isRestoring: boolean; currentUser?: AccountUser; turn: Turn };

/**
 * One person after the other uses a phone. A turn begins with the first sign-in after a visitor, whose things become
 * theirs, and lasts while they only have to sign in again. It ends when they leave, or somebody else signs in.
 */
type Turn = { count: number; person?: string };

let session: Session = { connected: [], isRestoring: true, turn: { count: 0 } };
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

/** Runs when the user leaves or another one signs in, before any screen is drawn with the new state. */
export const onSessionEnd = (forget: () => void) => {
  sessionEndListeners.add(forget);
  return () => {
    sessionEndListeners.delete(forget);
  };
};

export const currentSignIn = () => session.connected.find(({ user }) => user.id === session.currentId);

/** Call it before a request: the function that it returns tells whether the same user is signed in when the answer comes. */
export const sameUserCheck = () => {
  const { currentId } = session;
  return () => session.currentId === currentId;
};

let choices = 0;

/**
 * For a sign-in, a switch of accounts or a log-out. The latest of them wins, in whatever order the answers come: the
 * function that it returns tells whether this one still is the latest.
 */
export const latestChoiceCheck = () => {
  choices += 1;
  const choice = choices;
  return () => choice === choices;
};

const userOf = ({ connected, currentId }: SignIns): AccountUser | undefined => {
  const signIn = connected.find(({ user }) => user.id === currentId);
  return signIn?.token ? { ...signIn.user, userId: signIn.user.id, token: signIn.token } : undefined;
};

const turnAfter = ({ count, person }: Turn, { connected }: SignIns, current?: AccountUser): Turn => {
  const isHeld =
    !person || (connected.some(({ user }) => user.id === person) && (current?.id ?? person) === person);
  return { count: isHeld ? count : count + 1, person: current?.id ?? (isHeld ? person : undefined) };
};

const show = (change: Partial<Session>) => {
  const next = { ...session, ...change };
  const currentUser = userOf(next);
  const turn = turnAfter(session.turn, next, currentUser);
  const isNextPerson = turn.count !== session.turn.count;
  session = { ...next, currentUser, turn };
  if (isNextPerson) for (const forget of sessionEndListeners) forget();
  if (!listeners.size) return Promise.resolve();
  const rendered = new Promise<void>((resolve) => waitingForRender.push(resolve));
  for (const listener of listeners) listener();
  return rendered;
};

/** The provider says which state the screens show by now. */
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

let restoring: Promise<void> | undefined;

/** Takes up the stored sign-ins, once. After a failed read the next caller tries again. */
export const restoreSession = () => {
  restoring ??= readSignIns().then(
    ({ connected, currentId }) => {
      connected.forEach(guardSecrets);
      // somebody may have signed in since a first read failed
      show(session.connected.length ? { isRestoring: false } : { connected, currentId, isRestoring: false });
    },
    (error) => {
      restoring = undefined;
      if (session.isRestoring) show({ isRestoring: false });
      throw error;
    },
  );
  return restoring;
};

/** Stores the sign-ins and settles when the screens show them: callers open routes that depend on it. */
export const changeSignIns = (change: Partial<SignIns>) => {
  const rendered = show(change);
  // without storage the sign-in holds until the app ends
  writeSignIns({ connected: session.connected, currentId: session.currentId }).catch(captureException);
  return rendered;
};

/** The connected sign-ins with fresh data of one person. */
export const withUser = (user: ServiceUser) =>
  session.connected.map((signIn) => (signIn.user.id === user.id ? { ...signIn, user } : signIn));

/** A phone keeps this many sign-ins. */
export const CONNECTED_ACCOUNTS_MAX_AMOUNT = 5;

/** A link leads to the sign-in form also when all places are taken: the one whose sign-in is of least use goes. */
const makeRoom = (connected: ConnectedSignIn[]) => {
  if (connected.length < CONNECTED_ACCOUNTS_MAX_AMOUNT) return;
  const others = connected.filter(({ user }) => user.id !== session.currentId);
  const leaving = others.find(({ token }) => !token) ?? others[0];
  connected.splice(connected.indexOf(leaving!), 1);
  endSignIn(leaving!);
};

/** Makes the person of a fresh sign-in the current one, unless somebody else is wanted by now: then it only joins. */
export async function acceptSignIn(answer: SignInAnswer, isWanted = () => true) {
  await restoreSession().catch(() => {});
  guardSecrets(answer);
  const { id } = answer.user;
  keepSignedIn(answer.token);
  const connected = clientSettings.enableMultiAccounting ? [...session.connected] : [];
  const known = connected.findIndex(({ user }) => user.id === id);
  if (known < 0) makeRoom(connected);
  connected.splice(known < 0 ? connected.length : known, 1, answer);
  await changeSignIns({ currentId: isWanted() ? id : session.currentId, connected });
}
