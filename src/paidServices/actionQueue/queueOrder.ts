import { actionKinds, type Product } from './actionKinds';
import { canUndo, isSuperseded } from './conflicts';
import { concerns, type PendingAction } from './pendingAction';

// Rules for the order of pending actions, which are listed in the order of pressing. Lost ones no longer block others.

type Actions = readonly PendingAction[];

const waiting = (actions: Actions) => actions.filter(({ isLost }) => !isLost);

const isForSameAdverts =
  ({ kind, ids, personId }: PendingAction) =>
  (other: PendingAction) =>
    concerns(other, actionKinds[kind].product, ids, personId);

const positionOf = (actions: Actions, { key }: PendingAction) =>
  actions.findIndex((other) => other.key === key);

/** The action that has to finish before this product of these adverts can be changed. */
export const findBlocking = (actions: Actions, product: Product, ids: string[]) =>
  waiting(actions).find((action) => concerns(action, product, ids));

/** The latest action that hides, shows or deletes the advert. */
export const findVisibilityChange = (actions: Actions, adId: string) =>
  waiting(actions)
    .filter(({ kind }) => actionKinds[kind].product === 'visibility')
    .filter((action) => concerns(action, 'visibility', [adId]))
    .at(-1);

/** Whether all earlier actions of its adverts have finished. */
export const isFirst = (actions: Actions, action: PendingAction) =>
  !waiting(actions.slice(0, positionOf(actions, action))).some(isForSameAdverts(action));

/** Whether a lost request may still arrive and undo this paid action. */
export const mayBeUndone = (actions: Actions, action: PendingAction) =>
  actions.filter(({ kind, isLost }) => isLost && canUndo(kind, action.kind)).some(isForSameAdverts(action));

/** The action's adverts, without those for which a later action replaces it. */
export function findRemainingIds(actions: Actions, action: PendingAction) {
  const later = waiting(actions.slice(positionOf(actions, action) + 1));
  const replacing = later.filter(({ kind }) => isSuperseded(action.kind, kind));
  return action.ids.filter((id) => !replacing.some(isForSameAdverts({ ...action, ids: [id] })));
}

/** Whether an earlier request of the same kind was lost. It may have caused the state that this action was sent for. */
export const hasLostDuplicate = (actions: Actions, action: PendingAction) =>
  actions.filter(({ kind, isLost }) => isLost && kind === action.kind).some(isForSameAdverts(action));
