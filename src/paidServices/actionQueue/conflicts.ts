import { type ActionKind, actionKinds, type Product } from './actionKinds';

/** A cadastral report and the ad-free subscription change no advert. */
export const changesAdvert = (product: Product) => product !== 'report' && product !== 'adFree';

/** Whether one of them has to wait until the other one has finished, if both are for the same advert. */
export const isSameQueue = (one: Product, other: Product) =>
  one === other || (changesAdvert(one) && changesAdvert(other));

/** Whether an action that hasn't been sent yet has lost its point because a later one is waiting behind it. */
export const isSuperseded = (kind: ActionKind, later: ActionKind) =>
  actionKinds[kind].product === 'visibility'
    ? actionKinds[later].product === 'visibility'
    : later === 'deletion' && isSameQueue(actionKinds[kind].product, 'visibility');

/** Whether a lost request that arrives late would undo what was paid for, or make a free change cost money. */
export function canUndo(lost: ActionKind, kind: ActionKind) {
  const { isRepeatable, product } = actionKinds[kind];
  if (isRepeatable || !isSameQueue(actionKinds[lost].product, product)) return false;
  // a label that came with a package is changed for nothing; without the package the same request buys one
  if (lost === 'packageEnd' && kind === 'labelChange') return true;
  switch (lost) {
    case 'hiding':
    case 'deletion':
      return true;
    case 'saving':
      // the form's unpaid package would take the place of the paid one
      return kind === 'package';
    default:
      // the end of a package leaves the advert published
      return actionKinds[lost].product === product && kind !== 'publication' && kind !== 'republication';
  }
}
