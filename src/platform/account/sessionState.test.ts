/*
 * Feeds lists of events through `sessionAfter` and `droppedTokens`, and checks who is current, how
 * often the session has ended and which tokens are to be signed out. `run` passes the state from
 * one event to the next, so no storage, service or screen is involved.
 */
import type { ServiceUser } from './service';
import { droppedTokens, type SessionEvent, type SessionState, sessionAfter } from './sessionState';

const user = (id: string) => ({ id }) as ServiceUser;
const signedIn = (id: string, { token = `token of ${id}`, isCurrent = true } = {}): SessionEvent => ({
  type: 'signed in',
  signIn: { token, user: user(id) },
  isCurrent,
  keepsOthers: true,
});
const switched = (id: string): SessionEvent => ({ type: 'switched', user: user(id) });
const left = (...userIds: string[]): SessionEvent => ({ type: 'left', userIds });
const expired: SessionEvent = { type: 'expired' };

/** The state after all events, and the tokens that the service was told to end. */
const run = (events: SessionEvent[]) => {
  let state: SessionState = { connected: [], sessionNumber: 0 };
  const ended: string[] = [];
  for (const event of events) {
    const next = sessionAfter(state, event);
    // Asked before `state` moves on, since it compares the states on both sides of the event.
    ended.push(...droppedTokens(state, next, event));
    state = next;
  }
  return { state, ended };
};

// The number rises when the current user leaves or gives way to another, not when a visitor signs
// in or a sign-in expires: ana, ion and ana again give 0, 1, 2. An expired token isn't ended, but
// one that `newer` replaces is.
it.each<[string, SessionEvent[], string | undefined, number, string[]]>([
  ['a visitor signs in', [signedIn('ana')], 'ana', 0, []],
  [
    'the user signs in again after an expired sign-in',
    [signedIn('ana'), expired, signedIn('ana')],
    'ana',
    0,
    [],
  ],
  ['another user signs in after it', [signedIn('ana'), expired, signedIn('ion')], 'ion', 1, []],
  ['an expired account is removed', [signedIn('ana'), expired, left('ana')], undefined, 1, []],
  ['another account is added', [signedIn('ana'), signedIn('ion')], 'ion', 1, []],
  ['and was no longer wanted', [signedIn('ana'), signedIn('ion', { isCurrent: false })], 'ana', 0, []],
  ['a switch there and back', [signedIn('ana'), signedIn('ion'), switched('ana')], 'ana', 2, []],
  ['a log-out', [signedIn('ana'), left('ana')], undefined, 1, ['token of ana']],
  ['the next sign-in', [signedIn('ana'), left('ana'), signedIn('ion')], 'ion', 1, ['token of ana']],
  ['another account is removed', [signedIn('ana'), signedIn('ion'), left('ana')], 'ion', 1, ['token of ana']],
  [
    'a connected account signs in once more',
    [signedIn('ana'), signedIn('ana', { token: 'newer' })],
    'ana',
    0,
    ['token of ana'],
  ],
  ['the service gives the same token again', [signedIn('ana'), signedIn('ana')], 'ana', 0, []],
])('%s', (_, events, currentId, sessionNumber, ended) => {
  const { state, ended: tokens } = run(events);
  expect([state.currentId, state.sessionNumber, tokens]).toEqual([currentId, sessionNumber, ended]);
});

it('makes room for a sixth account: an expired sign-in goes first, then the oldest that is not in use', () => {
  const five = ['1', '2', '3', '4', '5'].map((id) => signedIn(id));
  // Account 1 is the oldest, but the switch has made it current, so 2 goes and its token has to be
  // ended.
  expect(run([...five, switched('1'), signedIn('6')]).ended).toEqual(['token of 2']);
  // Here 5 is current when it expires, so it goes although it is the newest, and there is no token
  // left to end.
  const { state, ended } = run([...five, expired, signedIn('6')]);
  expect(state.connected.map((signIn) => signIn.user.id)).toEqual(['1', '2', '3', '4', '6']);
  expect(ended).toEqual([]);
});
