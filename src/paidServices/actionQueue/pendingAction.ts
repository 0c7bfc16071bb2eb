import type { ScreenNamesEnum } from '@/config/screenNames';
import type { TextKey } from '@/i18n/textOf';
import { currentUserId } from '@/platform/account/userScope';
import { type ActionKind, actionKinds, type DetailsOf, type Product } from './actionKinds';
import { isSameQueue } from './conflicts';

/** An action whose outcome isn't known yet. It is plain data, since it is stored on the phone. */
export type PendingAction<Kind extends ActionKind = ActionKind> = {
  key: string;
  kind: Kind;
  /** Ids of adverts, or the user's id for the ad-free subscription. */
  ids: string[];
  /** What `findDoneIds` needs to recognise the wanted state. */
  details: DetailsOf<Kind>;
  /** The titles of the adverts for the alert. The cache may have lost them by then. */
  title?: string;
  /** The ids of earlier payments, for kinds with `isSeenInWallet`. */
  paymentsBefore?: string[];
  /** The title of the success alert, for a user who has left the screen. */
  successText: TextKey;
  /**
   * The title of the alert after a restart if the action has failed. Only for actions that screens show as done at
   * once.
   */
  failureText?: TextKey;
  /** A screen that the success alert offers to open. */
  link?: { route: ScreenNamesEnum; params: object };
  personId: string;
  /** Milliseconds since 1970; 0 until the request is sent. */
  sentAt: number;
  /** The screen shows that the network is slow. */
  isLate: boolean;
  /** Cancelled by the user before it was sent. */
  isWithdrawn?: boolean;
  /** The outcome is known, and the screens are being refreshed. */
  isFinished: boolean;
  /**
   * The answer to a free request was lost. The action was reported as failed, but the request may still reach the
   * server.
   */
  isLost?: boolean;
};

export type Outcome = {
  action: PendingAction;
  /** The ids for which the action has worked. */
  doneIds: string[];
  /** Missing if it was lost. */
  answer?: unknown;
  error?: Error;
  /** The server may still be working on the request. */
  isUnanswered?: boolean;
};

/** Whether the action has to finish before this product of any of these adverts can be changed. */
export const concerns = (
  { personId, kind, ids }: PendingAction,
  product: Product,
  otherIds: string[],
  person = currentUserId(),
) =>
  personId === person &&
  isSameQueue(actionKinds[kind].product, product) &&
  ids.some((id) => otherIds.includes(id));
