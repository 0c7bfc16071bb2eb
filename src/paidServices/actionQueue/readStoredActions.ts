import { actionKinds } from './actionKinds';
import type { PendingAction } from './pendingAction';

/** The names of these fields in what earlier versions of the app have stored. */
type Renamed = {
  before?: unknown;
  noted?: string[];
  news?: PendingAction['successText'];
  way?: PendingAction['link'];
  isStray?: boolean;
};

export function readStoredActions(stored: unknown): PendingAction[] {
  const actions = (stored ?? []) as (PendingAction & Renamed)[];
  return actions.flatMap(({ before, noted, news, way, isStray, ...action }) =>
    action.kind in actionKinds
      ? {
          ...action,
          details: action.details ?? (before as never),
          paymentsBefore: action.paymentsBefore ?? noted,
          successText: action.successText ?? news,
          link: action.link ?? way,
          isLostStop: action.isLostStop ?? isStray,
          isLate: true,
        }
      : [],
  );
}
