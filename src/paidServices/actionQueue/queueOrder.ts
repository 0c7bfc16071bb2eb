import { actionKinds, type Product } from './actionKinds';
import { canUndo, isSuperseded } from './conflicts';
import { concerns, type PendingAction } from './pendingAction';

// What follows from the pending actions, in the order in which they were pressed. Lost ones don't take a turn any more.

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

/** The last press that hides, shows or deletes the advert. */
export const findVisibilityChange = (actions: Actions, adId: string) =>
  waiting(actions)
    .filter(({ kind }) => actionKinds[kind].product === 'visibility')
    .filter((action) => concerns(action, 'visibility', [adId]))
    .at(-1);

/** Whether all earlier actions of its adverts have finished. */
export const isFirst = (actions: Actions, action: PendingAction) =>
  !waiting(actions.slice(0, positionOf(actions, action))).some(isForSameAdverts(action));

/** Whether a lost request may still arrive, and undo what this action pays for. */
export const mayBeUndone = (actions: Actions, action: PendingAction) =>
  actions.filter(({ kind, isLost }) => isLost && canUndo(kind, action.kind)).some(isForSameAdverts(action));

/** Its adverts without those for which a later press has taken its place. */
export function findRemainingIds(actions: Actions, action: PendingAction) {
  const later = waiting(actions.slice(positionOf(actions, action) + 1));
  const replacing = later.filter(({ kind }) => isSuperseded(action.kind, kind));
  return action.ids.filter((id) => !replacing.some(isForSameAdverts({ ...action, ids: [id] })));
}

/** Whether an earlier request of the same kind was lost, and may have done what this one was sent for. */
export const hasLostTwin = (actions: Actions, action: PendingAction) =>
  actions.filter(({ kind, isLost }) => isLost && kind === action.kind).some(isForSameAdverts(action));
