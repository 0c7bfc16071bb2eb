import { type ApolloClient, ApolloError } from '@apollo/client';
import { advertTitle, advertTitles } from '@/adverts/advertTitles';
import { outdate, outdatedBy } from '@/api/client/changes';
import { isUnauthorized } from '@/api/client/errorLink';
import { refusalError } from '@/api/failures';
import { currentUserId } from '@/platform/account/userScope';
import { captureException } from '@/platform/errorReporter';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { isConnected } from '@/platform/reachability';
import { fetchPaymentIds } from '../payments';
import { checkPrices, type PriceCheck } from '../priceCheck';
import { type ActionKind, actionKinds } from './actionKinds';
import {
  addAction,
  findPending,
  listActions,
  rememberLost,
  removeAction,
  restoreStoredActions,
  storeActions,
  subscribeToQueue,
  updateAction,
} from './actionList';
import { awaitOutcome, waitUntil, waitUntilSignedIn } from './awaitOutcome';
import type { PaidKind } from './kindNames';
import { alertOutcome, alertRestored, alertUnsent } from './outcomeAlerts';
import type { Outcome, PendingAction } from './pendingAction';
import { findRemainingIds, isFirst, mayBeUndone } from './queueOrder';

type Client = ApolloClient<object>;

type Screen = {
  isConcerned: (action: PendingAction) => boolean;
  /** Returns whether the screen shows the outcome, or closes because of it. Otherwise an alert shows it. */
  handleOutcome: (outcome: Outcome) => boolean;
  refresh: () => Promise<unknown>;
};

/** In the order of opening. */
const screens = new Set<Screen>();

export const registerScreen = (screen: Screen) => {
  screens.add(screen);
  return () => {
    screens.delete(screen);
  };
};

/** Adverts that were deleted since the app was started. */
const deletedIds = new Set<string>();

/** The outcome is shown after the user has signed in again, so the server's message "sign in" would be confusing. */
function explainSignIn(error?: Error) {
  const { graphQLErrors, networkError } = (error ?? {}) as Partial<ApolloError>;
  return isUnauthorized(graphQLErrors, networkError ?? {}) ? refusalError('nothing_paid_sign_in') : error;
}

type ShowOutcome = (outcome: Outcome) => void;

/** The action stays pending until its screens have closed or been refreshed, which keeps their buttons disabled. */
async function finish(client: Client, { action, ...result }: Outcome, showOutcome?: ShowOutcome) {
  const { key, personId, kind, ids } = action;
  const { doneIds, answer } = result;
  const successText =
    (doneIds.length && (await actionKinds[kind].saveResult?.(ids, answer))) || action.successText;
  const { waitsForTurn } = actionKinds[kind];
  const error = waitsForTurn ? result.error : explainSignIn(result.error);
  const outcome = { ...result, action: { ...action, successText }, error };
  // without an answer the client hasn't marked the cached data as outdated
  if (doneIds.length && !answer) outdate(outdatedBy('StartPackage'));
  if (kind === 'deletion') for (const id of doneIds) deletedIds.add(id);
  rememberLost(outcome);
  updateAction(key, { isFinished: true });
  storeActions(personId);
  try {
    const concerned = [...screens].reverse().filter((screen) => screen.isConcerned(action));
    if (waitsForTurn) showOutcome?.(outcome);
    else if (!concerned.some((screen) => screen.handleOutcome(outcome))) alertOutcome(client, outcome);
    await Promise.all(concerned.map((screen) => screen.refresh()));
  } catch (error) {
    // an error in a screen must not block the adverts for ever
    captureException(error as Error);
  }
  removeAction(key);
}

const restored = new Map<string, Promise<void>>();

async function restoreActions(client: Client, personId: string) {
  const { unsent, awaited } = await restoreStoredActions(personId);
  for (const action of awaited)
    awaitOutcome(client, action).then((outcome) => finish(client, outcome, alertRestored));
  alertUnsent(unsent);
  storeActions(personId);
}

/** Finds out the outcome of the actions that the user sent before the app was closed. */
export function restoreQueue(client: Client) {
  const personId = currentUserId();
  const restoring = restored.get(personId) ?? restoreActions(client, personId);
  restored.set(personId, restoring);
  return restoring;
}

/** A request that must not be sent twice waits longer for its answer. */
export const paymentContext = { fetchOptions: { limit: PAYMENT_LIMIT } };

export type PaymentContext = typeof paymentContext;

export type NewAction<Kind extends ActionKind, Answer> = Pick<
  PendingAction<Kind>,
  'kind' | 'ids' | 'details' | 'successText' | 'failureText' | 'link'
> & {
  /**
   * Resolves to nothing if the answer has no result: then the outcome is unknown. `ids` lacks adverts that a later
   * action hides, shows or deletes.
   */
  send: (context: PaymentContext, ids: string[]) => Promise<Answer | null | undefined>;
  /** Runs just before `send`. Nothing is sent if it rejects, for example because the screen is outdated. */
  check?: () => Promise<unknown>;
  /** Reports events and updates the cache, even if the screen is closed by then. `answer` is missing if it was lost. */
  onDone?: (answer?: Answer) => void;
  /** Shows the outcome, for kinds with `waitsForTurn`. */
  showOutcome?: ShowOutcome;
} & (Kind extends PaidKind ? { prices: PriceCheck } : { prices?: undefined });

const offline = () => new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });

/** Waits for the action's turn, checks the prices, and stores the action so that a restarted app finds it. */
async function prepare(
  client: Client,
  action: PendingAction,
  { check, prices }: { check?: () => Promise<unknown>; prices?: PriceCheck },
): Promise<PendingAction> {
  if (!(await isConnected())) throw offline();
  const { isSeenInWallet, product } = actionKinds[action.kind];
  const isWithdrawn = () => listActions().some(({ key, isWithdrawn }) => key === action.key && isWithdrawn);
  await waitUntil(subscribeToQueue, () => {
    const actions = listActions();
    return isWithdrawn() || (isFirst(actions, action) && !mayBeUndone(actions, action));
  });
  if (isWithdrawn()) return { ...action, ids: [], isWithdrawn: true };
  const [paymentsBefore] = await Promise.all([
    isSeenInWallet ? fetchPaymentIds(client) : undefined,
    prices && checkPrices(prices),
    check?.(),
  ]);
  const ids = findRemainingIds(listActions(), action).filter((id) => !deletedIds.has(id));
  // the buyer has agreed to one price for all of them
  if (ids.length < action.ids.length && product !== 'visibility') throw refusalError('myad_deleted');
  const progress = { ids, paymentsBefore, sentAt: Date.now() };
  updateAction(action.key, progress);
  await storeActions(action.personId);
  return { ...action, ...progress };
}

let lastNumber = 0;

/**
 * Sends an action. If another action of the same adverts is pending, it is dropped, unless its kind has `waitsForTurn`.
 */
export async function enqueueAction<Kind extends ActionKind, Answer>(
  client: Client,
  { send, check, prices, onDone, showOutcome, ...description }: NewAction<Kind, Answer>,
) {
  const { kind, ids } = description;
  const { product, waitsForTurn } = actionKinds[kind];
  const personId = currentUserId();
  if (!personId || (!waitsForTurn && findPending(product, ids))) return;
  lastNumber += 1;
  const key = `${kind} ${ids} ${Date.now()} ${lastNumber}`;
  const [firstId = ''] = ids;
  const title = ids.length > 1 ? advertTitles(client.cache, ids) : advertTitle(client.cache, firstId);
  const action = {
    ...description,
    title,
    key,
    personId,
    sentAt: 0,
    isLate: false,
    isFinished: false,
  } as PendingAction;
  addAction(action);
  await restoreQueue(client);
  if (action.failureText) storeActions(personId);
  if (!waitsForTurn && !isFirst(listActions(), action)) {
    removeAction(key);
    return;
  }

  const timer = setTimeout(() => updateAction(key, { isLate: true }), REQUEST_LIMIT / 4);
  const outcome = await prepare(client, action, { check, prices })
    .then(async (ready): Promise<Outcome> => {
      if (!ready.ids.length) return { action: ready, doneIds: [] };
      // once another user has signed in, the request would take that user's money
      const isSameUser = currentUserId() === personId;
      return awaitOutcome(client, ready, isSameUser ? send(paymentContext, ready.ids) : undefined);
    })
    .catch(async (error): Promise<Outcome> => {
      await waitUntilSignedIn(personId);
      return { action, doneIds: [], error };
    });
  clearTimeout(timer);
  try {
    if (outcome.doneIds.length === ids.length) onDone?.(outcome.answer as Answer | undefined);
  } catch (error) {
    // an error in analytics must not keep the action pending
    captureException(error as Error);
  }
  await finish(client, outcome, showOutcome);
}
