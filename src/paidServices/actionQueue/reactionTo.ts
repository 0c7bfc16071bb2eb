import { actionKinds, type Product } from './actionKinds';
import type { Outcome } from './pendingAction';

type Facts = {
  /** What the screen sells. */
  product: Product;
  /** The adverts that must be done before the screen closes. */
  requiredIds: string[];
  /** The screen has a line for failures. */
  showsFailure: boolean;
  isFocused: boolean;
  /** Where the screen goes on after this action: it closes `screens` screens, or none with 0. */
  way?: { screens?: number };
};

/**
 * What an outcome means for a screen. After 'nothing', 'keep failure' and 'remove done' the person has to read the outcome
 * in an alert.
 */
export type Reaction = 'nothing' | 'show failure' | 'keep failure' | 'remove done' | 'show result' | 'close';

export function reactionTo(
  { action, doneIds }: Pick<Outcome, 'action' | 'doneIds'>,
  { product, requiredIds, showsFailure, isFocused, way }: Facts,
): Reaction {
  if (actionKinds[action.kind].product !== product) return 'nothing';
  if (!doneIds.length) return showsFailure && isFocused ? 'show failure' : 'keep failure';
  if (!way) return 'nothing';
  if ([...action.ids, ...requiredIds].some((id) => !doneIds.includes(id))) return 'remove done';
  if (way.screens !== 0) return 'close';
  return isFocused ? 'show result' : 'nothing';
}
