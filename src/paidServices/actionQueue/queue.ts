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
  hasLostTwin,
  isFirst,
  mayBeUndone,
} from './queueOrder';
import { readStoredActions } from './readStoredActions';

type Client = ApolloClient<object>;

type Screen = {
  isConcerned: (action: PendingAction) => boolean;
  /** Whether the screen shows the outcome or closes after it. Otherwise an alert tells it. */
  handleOutcome: (outcome: Outcome) => boolean;
  refresh: () => Promise<unknown>;
};

/** The actions of everybody who uses this phone. They outlive the screens that sent them. */
let pendingActions: readonly PendingAction[] = [];
const subscribers = new Set<() => void>();
/** In the order in which they were opened. */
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

/** The pending action that has to finish before this product of these adverts can be changed. */
export const findPending = (product: Product, ids: string[]) => findBlocking(pendingActions, product, ids);

/** Whether the advert is being hidden, shown or deleted, or waits for it. */
export const findPendingVisibility = (adId: string) => findVisibilityChange(pendingActions, adId);

export const isVisibilityPending = () =>
  pendingActions.some(({ ids }) => ids.some((id) => findPendingVisibility(id)));

/** Takes back a press that still waits for its turn. What has been sent can't be taken back. */
export function withdrawAction(kind: ActionKind, ids: string[]) {
  for (const action of pendingActions)
    if (action.kind === kind && !action.sentAt && action.ids.every((id) => ids.includes(id)))
      update(action.key, { isWithdrawn: true });
}

/** Deleted since the app was started. */
const deletedIds = new Set<string>();

const storage = userStorage('paidWishes');

async function store(personId: string) {
  // a restarted app looks for the outcome of what was sent, and tells what wasn't
  const unfinished = pendingActions.filter(
    (action) => action.personId === personId && (action.sentAt || action.failureText) && !action.isFinished,
  );
  try {
    await (unfinished.length ? storage.write(unfinished, personId) : storage.remove(personId));
  } catch (error) {
    // the actions are still known until the app is closed
    captureException(error as Error);
  }
}

/** After PAYMENT_LIMIT the request can't arrive any more. */
function removeLostLater({ key, personId, sentAt }: PendingAction) {
  const age = Math.max(0, Date.now() - sentAt);
  setTimeout(() => {
    remove(key);
    store(personId);
  }, PAYMENT_LIMIT - age);
}

function rememberLost({ action, doneIds, isUnanswered }: Outcome) {
  const isDone = doneIds.length === action.ids.length && !hasLostTwin(pendingActions, action);
  if (!actionKinds[action.kind].isRepeatable || !isUnanswered || isDone) return;
  const lost = { ...action, key: `${action.key} lost`, isLost: true };
  write([...pendingActions, lost]);
  removeLostLater(lost);
}

/** The outcome waits until the person has signed in again: by then the server's own words would ask for it in vain. */
function explainSignIn(error?: Error) {
  const { graphQLErrors, networkError } = (error ?? {}) as Partial<ApolloError>;
  return isUnauthorized(graphQLErrors, networkError ?? {}) ? refusalError('nothing_paid_sign_in') : error;
}

/** For a person who has left the action's screens. */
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

/** The action stays pending until its screens have closed or been refreshed: only then can they be pressed again. */
async function finish(client: Client, { action, ...result }: Outcome, showOutcome?: ShowOutcome) {
  const { key, personId, kind, ids } = action;
  const { doneIds, answer } = result;
  const successText =
    (doneIds.length && (await actionKinds[kind].saveResult?.(ids, answer))) || action.successText;
  const { waitsForTurn } = actionKinds[kind];
  const error = waitsForTurn ? result.error : explainSignIn(result.error);
  const outcome = { ...result, action: { ...action, successText }, error };
  // without an answer the client doesn't know yet that the cache is outdated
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
    // the adverts can be changed again even when a screen fails
    captureException(error as Error);
  }
  remove(key);
}

const isUnsent = ({ sentAt, failureText }: PendingAction) => !sentAt && !!failureText;

const alertNotDone = ({ failureText, title }: PendingAction) =>
  failureText && showAlert(i18n.t(failureText), title, [{ text: 'OK' }]);

/** They aren't sent now: the adverts may have been changed on another phone since. */
function alertUnsent(actions: PendingAction[]) {
  for (const action of actions) if (findRemainingIds(actions, action).length) alertNotDone(action);
}

/** For what waits for its turn: the caller that would have shown the outcome is gone. */
const showRestored = ({ action, doneIds }: Outcome) => {
  if (doneIds.length < action.ids.length) alertNotDone(action);
};

const restored = new Map<string, Promise<void>>();

async function restoreActions(client: Client, personId: string) {
  const stored = readStoredActions(await storage.read(personId));
  const actions = stored.filter((action) => !isUnsent(action));
  // they were sent before anything that is pressed now
  write([...actions, ...pendingActions]);
  for (const action of actions) {
    if (action.isLost) removeLostLater(action);
    else awaitOutcome(client, action).then((outcome) => finish(client, outcome, showRestored));
  }
  alertUnsent(stored.filter(isUnsent));
  store(personId);
}

/** Looks for the outcome of what the person had sent before the app was closed. */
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
   * An answer without a result doesn't say that it has worked. `ids` are fewer than the action's when some adverts were
   * hidden, shown or deleted in the meantime.
   */
  send: (context: PaymentContext, ids: string[]) => Promise<Answer | null | undefined>;
  /** Runs just before `send`. Rejects when what the screen shows is outdated: then nothing is sent. */
  check?: () => Promise<unknown>;
  /** For events and cache updates, also when the screen is closed by then. `answer` is missing when it got lost. */
  onDone?: (answer?: Answer) => void;
  /** For kinds that wait for their turn: no screen of the queue and no alert shows their outcome. */
  showOutcome?: ShowOutcome;
} & (Kind extends PaidKind ? { prices: PriceCheck } : { prices?: undefined });

const offline = () => new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });

/** Waits for the action's turn, and stores it before its request leaves, so that a restarted app finds it. */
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
  // a price was named for all of them together
  if (ids.length < action.ids.length && product !== 'visibility') throw refusalError('myad_deleted');
  const progress = { ids, paymentsBefore, sentAt: Date.now() };
  update(action.key, progress);
  await store(action.personId);
  return { ...action, ...progress };
}

let lastNumber = 0;

/**
 * Sends an action. One that doesn't wait for its turn is dropped while another one of the same adverts is pending: its
 * screen shows that one as `isBusy`.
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
      // after a change of user the request would take the next user's money
      const isSamePerson = currentUserId() === personId;
      return awaitOutcome(client, ready, isSamePerson ? send(paymentContext, ready.ids) : undefined);
    })
    .catch(async (error): Promise<Outcome> => {
      await waitUntilSignedIn(personId);
      return { action, doneIds: [], error };
    });
  clearTimeout(timer);
  try {
    if (outcome.doneIds.length === ids.length) onDone?.(outcome.answer as Answer | undefined);
  } catch (error) {
    // the action has to finish even when an event fails
    captureException(error as Error);
  }
  await finish(client, outcome, showOutcome);
}
