import { type ApolloClient, ApolloError } from '@apollo/client';
import { outcomeOf } from '@/api/outcomeOf';
import { Ad_State } from '@/config/schemaTypes';
import { subscribe } from '@/platform/account/session';
import { currentUserId } from '@/platform/account/userScope';
import { PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { fetchAdvertStates } from '../fetchAdverts';
import { actionKinds } from './actionKinds';
import { changesAdvert } from './conflicts';
import { decideDone, type Reply } from './decideOutcome';
import type { Outcome, PendingAction } from './pendingAction';

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const waitUntil = (subscribeTo: (check: () => void) => () => void, isTrue: () => boolean) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!isTrue()) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribeTo(check);
    check();
  });

/** Only the user who sent the action may load its outcome and see it. */
export const waitUntilSignedIn = (personId: string) =>
  waitUntil(subscribe, () => currentUserId() === personId);

/**
 * After a failed check: no ids if the adverts are deleted, since servers refuse all queries for those and the action
 * would never finish. Otherwise undefined, since the outcome is still unknown.
 */
async function doneIdsOnFailure(client: ApolloClient<object>, { kind, ids }: PendingAction, error: unknown) {
  // the stored action is damaged, so a further check would fail too
  if (!(error instanceof ApolloError)) return [];
  if (!changesAdvert(actionKinds[kind].product)) return undefined;
  const states = await fetchAdvertStates(client, ids).catch(() => undefined);
  return states && ids.every((id) => states.get(id) === Ad_State.AdStateRemoved) ? [] : undefined;
}

/**
 * Waits for the answer. If it takes long or is lost, checks the state on the servers repeatedly until the outcome is
 * certain.
 */
export async function awaitOutcome(
  client: ApolloClient<object>,
  action: PendingAction,
  request?: Promise<unknown>,
): Promise<Outcome> {
  const { ids, kind, details, paymentsBefore = [], personId, sentAt, failureText } = action;
  const response: { reply: Reply; answer?: unknown; error?: Error } = { reply: request ? 'awaited' : 'lost' };
  const replied = request?.then(
    (answer) => Object.assign(response, answer ? { reply: 'done', answer } : { reply: 'finished' }),
    (error) => {
      const outcome = outcomeOf(error);
      // a free change is also refused if another phone has already made it
      const reply = outcome === 'refused' && actionKinds[kind].isRepeatable ? 'finished' : outcome;
      Object.assign(response, { reply, error });
    },
  );
  // measured by `performance.now()`, since the user may change the phone's clock meanwhile
  const [startedAt, ageAtStart] = [performance.now(), Math.max(0, Date.now() - sentAt)];
  const ageNow = () => ageAtStart + performance.now() - startedAt;
  const wait = (ms: number) =>
    response.reply === 'awaited' ? Promise.race([replied, pause(ms)]) : pause(ms);
  // after a restart a failure is shown in an alert, so it has to be certain
  const canStillArrive = !actionKinds[kind].isRepeatable || (!request && !!failureText);
  const checkServers = async () => {
    const age = canStillArrive ? ageNow() : PAYMENT_LIMIT;
    const found = await actionKinds[kind]
      .findDoneIds(client, ids, details as never, paymentsBefore)
      .catch((error) => doneIdsOnFailure(client, action, error));
    return decideDone({ ids, reply: response.reply, found, age });
  };

  if (request) await wait(REQUEST_LIMIT);
  for (let ms = 1000; ; ms = Math.min(2 * ms, REQUEST_LIMIT)) {
    await waitUntilSignedIn(personId);
    // only the answer contains the id of a bought report
    const needsAnswer = response.reply === 'awaited' && !!actionKinds[kind].saveResult;
    const doneIds =
      decideDone({ ids, reply: response.reply, age: 0 }) ?? (needsAnswer ? undefined : await checkServers());
    // an answer for the next user says nothing about this action
    if (doneIds && currentUserId() === personId) {
      const { reply, answer, error } = response;
      return { action, doneIds, answer, error, isUnanswered: reply === 'awaited' || reply === 'lost' };
    }
    await wait(ms);
  }
}
