import { actionKinds } from './actionKinds';
import type { PendingAction } from './pendingAction';

/** Field names that earlier versions of the app have stored. */
type Renamed = {
  before?: unknown;
  noted?: string[];
  news?: PendingAction['successText'];
  way?: PendingAction['link'];
  isStray?: boolean;
};

type Stored = Partial<PendingAction> & Renamed;

const isText = (value: unknown) => typeof value === 'string';

/**
 * Reads the actions stored on the phone, and drops damaged ones: an action that never finishes would block its adverts
 * for ever.
 */
export function readStoredActions(stored: unknown): PendingAction[] {
  const entries: (Stored | null)[] = Array.isArray(stored) ? stored : [];
  return entries.flatMap((entry) => {
    const { before, noted, news, way, isStray, ...action } = entry ?? {};
    const { key, kind = '', personId, ids, sentAt } = action;
    const isWhole =
      Object.keys(actionKinds).includes(kind) &&
      [key, personId].every(isText) &&
      Array.isArray(ids) &&
      ids.every(isText) &&
      Number.isFinite(sentAt);
    if (!isWhole) return [];
    const paymentsBefore = action.paymentsBefore ?? noted;
    return {
      ...action,
      details: action.details ?? before,
      paymentsBefore: Array.isArray(paymentsBefore) ? paymentsBefore : undefined,
      successText: action.successText ?? news,
      link: action.link ?? way,
      isLost: action.isLost ?? isStray,
      isLate: true,
    } as PendingAction;
  });
}
