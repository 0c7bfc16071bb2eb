import { type ActionKind, actionKinds, type Product } from './actionKinds';

/** False for cadastral reports and the ad-free subscription. */
export const changesAdvert = (product: Product) => product !== 'report' && product !== 'adFree';

/** Whether actions for these products of the same advert have to wait for each other. */
export const isSameQueue = (one: Product, other: Product) =>
  one === other || (changesAdvert(one) && changesAdvert(other));

/** Whether a later action in the queue makes an unsent one pointless. */
export const isSuperseded = (kind: ActionKind, later: ActionKind) =>
  actionKinds[kind].product === 'visibility'
    ? actionKinds[later].product === 'visibility'
    : later === 'deletion' && isSameQueue(actionKinds[kind].product, 'visibility');

/** Whether a lost request, if it arrives late, would undo a paid action or make a free one cost money. */
export function canUndo(lost: ActionKind, kind: ActionKind) {
  const { isRepeatable, product } = actionKinds[kind];
  if (isRepeatable || !isSameQueue(actionKinds[lost].product, product)) return false;
  // changing a package's label is free, but without the package the same request buys a label
  if (lost === 'packageEnd' && kind === 'labelChange') return true;
  switch (lost) {
    case 'hiding':
    case 'deletion':
      return true;
    case 'saving':
      // the form's unpaid package would replace the paid one
      return kind === 'package';
    default:
      // the advert stays published when its package ends
      return actionKinds[lost].product === product && kind !== 'publication' && kind !== 'republication';
  }
}
