import { actionKinds, type Product } from './actionKinds';
import type { Outcome } from './pendingAction';

type Facts = {
  /** The product that the screen sells. */
  product: Product;
  /** The adverts that must have succeeded before the screen closes. */
  requiredIds: string[];
  /** The screen shows failures itself. */
  showsFailure: boolean;
  isFocused: boolean;
  /** What the screen does after this action. With 0 `screens` it stays open. */
  nextStep?: { screens?: number };
};

/** How a screen reacts to an outcome. After 'nothing', 'keep failure' and 'remove done' an alert has to show it. */
export type Reaction = 'nothing' | 'show failure' | 'keep failure' | 'remove done' | 'show result' | 'close';

export function reactionTo(
  { action, doneIds }: Pick<Outcome, 'action' | 'doneIds'>,
  { product, requiredIds, showsFailure, isFocused, nextStep }: Facts,
): Reaction {
  if (actionKinds[action.kind].product !== product) return 'nothing';
  if (!doneIds.length) return showsFailure && isFocused ? 'show failure' : 'keep failure';
  if (!nextStep) return 'nothing';
  if ([...action.ids, ...requiredIds].some((id) => !doneIds.includes(id))) return 'remove done';
  if (nextStep.screens !== 0) return 'close';
  return isFocused ? 'show result' : 'nothing';
}
