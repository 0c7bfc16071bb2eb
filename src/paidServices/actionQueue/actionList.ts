import { userStorage } from '@/platform/account/userScope';
import { captureException } from '@/platform/errorReporter';
import { PAYMENT_LIMIT } from '@/platform/fetch';
import { type ActionKind, actionKinds, type Product } from './actionKinds';
import type { Outcome, PendingAction } from './pendingAction';
import { findBlocking, findVisibilityChange, hasLostDuplicate } from './queueOrder';
import { readStoredActions } from './readStoredActions';

/** The pending actions of all users of this phone. They outlive the screens that sent them. */
let pendingActions: readonly PendingAction[] = [];
const subscribers = new Set<() => void>();

const write = (next: readonly PendingAction[]) => {
  pendingActions = next;
  for (const notify of subscribers) notify();
};

export const subscribeToQueue = (subscriber: () => void) => {
  subscribers.add(subscriber);
  return () => {
    subscribers.delete(subscriber);
  };
};

/** In the order of pressing. */
export const listActions = () => pendingActions;

export const addAction = (action: PendingAction) => write([...pendingActions, action]);

type Progress = Partial<
  Pick<PendingAction, 'isLate' | 'isWithdrawn' | 'isFinished' | 'paymentsBefore' | 'sentAt'>
>;

export const updateAction = (key: string, progress: Progress) =>
  write(pendingActions.map((action) => (action.key === key ? { ...action, ...progress } : action)));

export const removeAction = (key: string) => write(pendingActions.filter((action) => action.key !== key));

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
      updateAction(action.key, { isWithdrawn: true });
}

const storage = userStorage('paidWishes');

export async function storeActions(personId: string) {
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
    removeAction(key);
    storeActions(personId);
  }, PAYMENT_LIMIT - age);
}

/** Keeps a free action on the list while its lost request may still reach the server. */
export function rememberLost({ action, doneIds, isUnanswered }: Outcome) {
  const isDone = doneIds.length === action.ids.length && !hasLostDuplicate(pendingActions, action);
  if (!actionKinds[action.kind].isRepeatable || !isUnanswered || isDone) return;
  const lost = { ...action, key: `${action.key} lost`, isLost: true };
  addAction(lost);
  removeLostLater(lost);
}

const isUnsent = ({ sentAt, failureText }: PendingAction) => !sentAt && !!failureText;

/**
 * Puts the user's stored actions back on the list, except unsent ones. Returns the unsent ones, and the sent ones whose
 * outcome isn't known yet.
 */
export async function restoreStoredActions(personId: string) {
  const stored = readStoredActions(await storage.read(personId));
  const sent = stored.filter((action) => !isUnsent(action));
  // they were sent before all actions of this session
  write([...sent, ...pendingActions]);
  for (const action of sent) if (action.isLost) removeLostLater(action);
  return { unsent: stored.filter(isUnsent), awaited: sent.filter(({ isLost }) => !isLost) };
}
