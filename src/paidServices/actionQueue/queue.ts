import { type ApolloClient, ApolloError } from '@apollo/client';
import { namesOf, titleOf } from '@/adverts/titleOf';
import { alertFailure } from '@/api/alertWhenOffline';
import { outdate, outdatedBy } from '@/api/client/changes';
import { i18n } from '@/i18n/i18n';
import { currentUserId, userStorage } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { captureException } from '@/platform/errorReporter';
import { NETWORK_FAILED, PAYMENT_LIMIT, REQUEST_LIMIT } from '@/platform/fetch';
import { isConnected } from '@/platform/reachability';
import { openRoute } from '@/routes/openRoute';
import { checkPrices, type NamedPrices } from '../namedPrices';
import { notePayments } from '../payments';
import { type ActionKind, actionKinds, type Product } from './actionKinds';
import { awaitOutcome, waitUntil, waitUntilSignedIn } from './awaitOutcome';
import type { PaidKind } from './kindNames';
import { concerns, type Outcome, type PendingAction } from './pendingAction';
import { readStoredActions } from './readStoredActions';

type Client = ApolloClient<object>;

type Screen = {
  isConcerned: (action: PendingAction) => boolean;
  /** Whether the screen shows the outcome or closes after it. Otherwise an alert tells it. */
  handleOutcome: (outcome: Outcome) => boolean;
  readAnew: () => Promise<unknown>;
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

type Progress = Partial<Pick<PendingAction, 'isLate' | 'isFinished' | 'paymentsBefore' | 'sentAt'>>;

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

/** The pending action for a product of these adverts, whichever screen has sent it. */
export const findPending = (product: Product, ids: string[], ownKey = '') =>
  pendingActions.find(
    (action) => action.key !== ownKey && !action.isLostStop && concerns(action, product, ids),
  );

const hasLostStop = ({ kind, ids, personId }: PendingAction) =>
  pendingActions.some(
    (action) => action.isLostStop && concerns(action, actionKinds[kind].product, ids, personId),
  );

const storage = userStorage('paidWishes');

async function store(personId: string) {
  // a restarted app looks for the outcome of what was sent, and forgets the rest
  const sent = pendingActions.filter(
    (action) => action.personId === personId && action.sentAt && !action.isFinished,
  );
  try {
    await (sent.length ? storage.write(sent, personId) : storage.remove(personId));
  } catch (error) {
    // the actions are still known until the app is closed
    captureException(error as Error);
  }
}

/** After PAYMENT_LIMIT the request can't arrive any more. */
function removeLostStopLater({ key, personId, sentAt }: PendingAction) {
  const age = Math.max(0, Date.now() - sentAt);
  setTimeout(() => {
    remove(key);
    store(personId);
  }, PAYMENT_LIMIT - age);
}

/** With an earlier lost stop pending, the service may have been ended by that one, and this one may still arrive. */
function rememberLostStop({ action, doneIds, isUnanswered }: Outcome) {
  const isDone = doneIds.length === action.ids.length && !hasLostStop(action);
  if (!actionKinds[action.kind].isFree || !isUnanswered || isDone) return;
  const lostStop = { ...action, key: `${action.key} lost`, isLostStop: true };
  write([...pendingActions, lostStop]);
  removeLostStopLater(lostStop);
}

/** For a person who has left the action's screens. */
function alertOutcome(client: Client, { action, doneIds, error }: Outcome) {
  const { successText, link, ids, title } = action;
  // of several adverts it may have worked for some
  const names = ids.length === 1 ? title : namesOf(client.cache, doneIds.length ? doneIds : ids);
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

/** The action stays pending until its screens have closed or been refreshed: only then can they be pressed again. */
async function finish(client: Client, { action, ...result }: Outcome) {
  const { key, personId, kind, ids } = action;
  const { doneIds, answer } = result;
  const successText =
    (doneIds.length && (await actionKinds[kind].saveResult?.(ids, answer))) || action.successText;
  const outcome = { ...result, action: { ...action, successText } };
  // without an answer the client doesn't know yet that the cache is outdated
  if (doneIds.length && !answer) outdate(outdatedBy('StartPackage'));
  rememberLostStop(outcome);
  update(key, { isFinished: true });
  store(personId);
  const concerned = [...screens].reverse().filter((screen) => screen.isConcerned(action));
  if (!concerned.some((screen) => screen.handleOutcome(outcome))) alertOutcome(client, outcome);
  await Promise.all(concerned.map((screen) => screen.readAnew()));
  remove(key);
}

const restored = new Map<string, Promise<void>>();

async function restoreActions(client: Client, personId: string) {
  const actions = readStoredActions(await storage.read(personId));
  write([...pendingActions, ...actions]);
  for (const action of actions) {
    if (action.isLostStop) removeLostStopLater(action);
    else awaitOutcome(client, action).then((outcome) => finish(client, outcome));
  }
}

/** Looks for the outcome of what the person had sent before the app was closed. */
export function restoreQueue(client: Client) {
  const personId = currentUserId();
  const restoring = restored.get(personId) ?? restoreActions(client, personId);
  restored.set(personId, restoring);
  return restoring;
}

/** A request that takes money waits longer for its answer. */
const paymentContext = { fetchOptions: { limit: PAYMENT_LIMIT } };

export type PaymentContext = typeof paymentContext;

export type NewAction<Kind extends ActionKind, Answer> = Pick<
  PendingAction<Kind>,
  'kind' | 'ids' | 'details' | 'successText' | 'link'
> & {
  /** An answer without a result doesn't say that it has worked. */
  send: (context: PaymentContext) => Promise<Answer | null | undefined>;
  /** Runs just before `send`. Rejects when what the screen shows is outdated: then nothing is sent. */
  check?: () => Promise<unknown>;
  /** For events and cache updates, also when the screen is closed by then. `answer` is missing when it got lost. */
  onDone?: (answer?: Answer) => void;
} & (Kind extends PaidKind ? { prices: NamedPrices } : { prices?: undefined });

const offline = () => new ApolloError({ networkError: new TypeError(NETWORK_FAILED) });

/** Stores the action before its request leaves, so that a restarted app finds it. */
async function prepare(
  client: Client,
  action: PendingAction,
  { check, prices }: { check?: () => Promise<unknown>; prices?: NamedPrices },
): Promise<PendingAction> {
  if (!(await isConnected())) throw offline();
  const { canBeEndedByLostStop, isSeenInWallet } = actionKinds[action.kind];
  if (canBeEndedByLostStop) await waitUntil(subscribeToQueue, () => !hasLostStop(action));
  const [paymentsBefore] = await Promise.all([
    isSeenInWallet ? notePayments(client) : undefined,
    prices && checkPrices(prices),
    check?.(),
  ]);
  const progress = { paymentsBefore, sentAt: Date.now() };
  update(action.key, progress);
  await store(action.personId);
  return { ...action, ...progress };
}

/** Sends an action, unless another one for the same product is pending. */
export async function enqueueAction<Kind extends ActionKind, Answer>(
  client: Client,
  { send, check, prices, onDone, ...description }: NewAction<Kind, Answer>,
) {
  const { kind, ids } = description;
  const { product } = actionKinds[kind];
  const personId = currentUserId();
  if (!personId || findPending(product, ids)) return;
  const key = `${kind} ${ids} ${Date.now()}`;
  const [onlyId = ''] = ids.length === 1 ? ids : [];
  const title = titleOf(client.cache, onlyId);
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
  if (findPending(product, ids, key)) {
    remove(key);
    return;
  }

  const timer = setTimeout(() => update(key, { isLate: true }), REQUEST_LIMIT / 4);
  const outcome = await prepare(client, action, { check, prices }).then(
    // after a change of person the request would take the next person's money
    (ready) => awaitOutcome(client, ready, currentUserId() === personId ? send(paymentContext) : undefined),
    async (error): Promise<Outcome> => {
      await waitUntilSignedIn(personId);
      return { action, doneIds: [], error };
    },
  );
  clearTimeout(timer);
  try {
    if (outcome.doneIds.length === ids.length) onDone?.(outcome.answer as Answer | undefined);
  } catch (error) {
    // the action has to finish even when an event fails
    captureException(error as Error);
  }
  await finish(client, outcome);
}
