import { type ApolloClient, ApolloError } from '@apollo/client';
import { advertTitle, advertTitles } from '@/adverts/advertTitles';
import { outdate, outdatedBy } from '@/api/client/changes';
import { isUnauthorized } from '@/api/client/errorLink';
import { alertFailure, refusalError } from '@/api/failures';
import { i18n } from '@/i18n/i18n';
import { currentUserId, userStorage } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { captureException } from '@/platform/errorReporter';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { isConnected } from '@/platform/reachability';
import { openRoute } from '@/routes/openRoute';
import { fetchPaymentIds } from '../payments';
import { checkPrices, type PriceCheck } from '../priceCheck';
import { type ActionKind, actionKinds, type Product } from './actionKinds';
import { awaitOutcome, waitUntil, waitUntilSignedIn } from './awaitOutcome';
import type { PaidKind } from './kindNames';
import type { Outcome, PendingAction } from './pendingAction';
import {
  findBlocking,
  findRemainingIds,
  findVisibilityChange,
  hasLostDuplicate,
  isFirst,
  mayBeUndone,
} from './queueOrder';
import { readStoredActions } from './readStoredActions';

type Client = ApolloClient<object>;

type Screen = {
  isConcerned: (action: PendingAction) => boolean;
  /** Returns whether the screen shows the outcome, or closes because of it. Otherwise an alert shows it. */
  handleOutcome: (outcome: Outcome) => boolean;
  refresh: () => Promise<unknown>;
};

/** The pending actions of all users of this phone. They outlive the screens that sent them. */
let pendingActions: readonly PendingAction[] = [];
const subscribers = new Set<() => void>();
/** In the order of opening. */
const screens = new Set<Screen>();

const write = (next: readonly PendingAction[]) => {
  pendingActions = next;
  for (const notify of subscribers) notify();
};

type Progress = Partial<
  Pick<PendingAction, 'isLate' | 'isWithdrawn' | 'isFinished' | 'paymentsBefore' | 'sentAt'>
>;

const update = (key: string, progress: Progress) =>
  write(pendingActions.map((action) => (action.key === key ? { ...action, ...progress } : action)));

const remove = (key: string) => write(pendingActions.filter((action) => action.key !== key));

export const subscribeToQueue = (subscriber: () => void) => {
  subscribers.add(subscriber);
  return () => {
    subscribers.delete(subscriber);
  };
};

export const registerScreen = (screen: Screen) => {
  screens.add(screen);
  return () => {
    screens.delete(screen);
  };
};

/** The pending action that blocks a change of this product for these adverts. */
export const findPending = (product: Product, ids: string[]) => findBlocking(pendingActions, product, ids);

/** The pending action that hides, shows or deletes the advert. */
export const findPendingVisibility = (adId: string) => findVisibilityChange(pendingActions, adId);

export const isVisibilityPending = () =>
  pendingActions.some(({ ids }) => ids.some((id) => findPendingVisibility(id)));

/** Cancels an action that hasn't been sent yet. */
export function withdrawAction(kind: ActionKind, ids: string[]) {
  for (const action of pendingActions)
    if (action.kind === kind && !action.sentAt && action.ids.every((id) => ids.includes(id)))
      update(action.key, { isWithdrawn: true });
}

/** Adverts that were deleted since the app was started. */
const deletedIds = new Set<string>();

const storage = userStorage('paidWishes');

async function store(personId: string) {
  // after a restart the app finds out what became of sent actions, and reports unsent ones as failed
  const unfinished = pendingActions.filter(
    (action) => action.personId === personId && (action.sentAt || action.failureText) && !action.isFinished,
  );
  try {
    await (unfinished.length ? storage.write(unfinished, personId) : storage.remove(personId));
  } catch (error) {
    // the actions stay in memory until the app is closed
    captureException(error as Error);
  }
}

/** After PAYMENT_LIMIT a lost request can't reach the server any more. */
function removeLostLater({ key, personId, sentAt }: PendingAction) {
  const age = Math.max(0, Date.now() - sentAt);
  setTimeout(() => {
    remove(key);
    store(personId);
  }, PAYMENT_LIMIT - age);
}

function rememberLost({ action, doneIds, isUnanswered }: Outcome) {
  const isDone = doneIds.length === action.ids.length && !hasLostDuplicate(pendingActions, action);
  if (!actionKinds[action.kind].isRepeatable || !isUnanswered || isDone) return;
  const lost = { ...action, key: `${action.key} lost`, isLost: true };
  write([...pendingActions, lost]);
  removeLostLater(lost);
}

/** The outcome is shown after the user has signed in again, so the server's message "sign in" would be confusing. */
function explainSignIn(error?: Error) {
  const { graphQLErrors, networkError } = (error ?? {}) as Partial<ApolloError>;
  return isUnauthorized(graphQLErrors, networkError ?? {}) ? refusalError('nothing_paid_sign_in') : error;
}

/** For a user who has left the action's screens. */
function alertOutcome(client: Client, { action, doneIds, error }: Outcome) {
  const { successText, link, ids, title } = action;
  const isPartlyDone = doneIds.length > 0 && doneIds.length < ids.length;
  const names = isPartlyDone ? advertTitles(client.cache, doneIds) : title;
  if (doneIds.length) {
    const open = link && {
      text: i18n.t('display'),
      onPress: () => openRoute(link.route, link.params as never),
    };
    showAlert(
      i18n.t(successText),
      names ?? '',
      open ? [{ text: i18n.t('close'), style: 'cancel' }, open] : [{ text: 'OK' }],
    );
  } else alertFailure((error as ApolloError) ?? new ApolloError({ errorMessage: 'cadastr_error' }), names);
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
  update(key, { isFinished: true });
  store(personId);
  try {
    const concerned = [...screens].reverse().filter((screen) => screen.isConcerned(action));
    if (waitsForTurn) showOutcome?.(outcome);
    else if (!concerned.some((screen) => screen.handleOutcome(outcome))) alertOutcome(client, outcome);
    await Promise.all(concerned.map((screen) => screen.refresh()));
  } catch (error) {
    // an error in a screen must not block the adverts for ever
    captureException(error as Error);
  }
  remove(key);
}

const isUnsent = ({ sentAt, failureText }: PendingAction) => !sentAt && !!failureText;

const alertNotDone = ({ failureText, title }: PendingAction) =>
  failureText && showAlert(i18n.t(failureText), title, [{ text: 'OK' }]);

/** Unsent actions aren't sent after a restart: the adverts may have been changed on another phone. */
function alertUnsent(actions: PendingAction[]) {
  for (const action of actions) if (findRemainingIds(actions, action).length) alertNotDone(action);
}

/** For actions whose caller would have shown the outcome, but was closed with the app. */
const showRestored = ({ action, doneIds }: Outcome) => {
  if (doneIds.length < action.ids.length) alertNotDone(action);
};

const restored = new Map<string, Promise<void>>();

async function restoreActions(client: Client, personId: string) {
  const stored = readStoredActions(await storage.read(personId));
  const actions = stored.filter((action) => !isUnsent(action));
  // they were sent before all actions of this session
  write([...actions, ...pendingActions]);
  for (const action of actions) {
    if (action.isLost) removeLostLater(action);
    else awaitOutcome(client, action).then((outcome) => finish(client, outcome, showRestored));
  }
  alertUnsent(stored.filter(isUnsent));
  store(personId);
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
  const isWithdrawn = () => pendingActions.some(({ key, isWithdrawn }) => key === action.key && isWithdrawn);
  await waitUntil(subscribeToQueue, () => {
    const actions = pendingActions;
    return isWithdrawn() || (isFirst(actions, action) && !mayBeUndone(actions, action));
  });
  if (isWithdrawn()) return { ...action, ids: [], isWithdrawn: true };
  const [paymentsBefore] = await Promise.all([
    isSeenInWallet ? fetchPaymentIds(client) : undefined,
    prices && checkPrices(prices),
    check?.(),
  ]);
  const ids = findRemainingIds(pendingActions, action).filter((id) => !deletedIds.has(id));
  // the buyer has agreed to one price for all of them
  if (ids.length < action.ids.length && product !== 'visibility') throw refusalError('myad_deleted');
  const progress = { ids, paymentsBefore, sentAt: Date.now() };
  update(action.key, progress);
  await store(action.personId);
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
  write([...pendingActions, action]);
  await restoreQueue(client);
  if (action.failureText) store(personId);
  if (!waitsForTurn && !isFirst(pendingActions, action)) {
    remove(key);
    return;
  }

  const timer = setTimeout(() => update(key, { isLate: true }), REQUEST_LIMIT / 4);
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
