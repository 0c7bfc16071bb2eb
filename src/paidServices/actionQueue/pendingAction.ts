import type { ScreenNamesEnum } from '@/config/screenNames';
import type { TextKey } from '@/i18n/textOf';
import { currentUserId } from '@/platform/account/userScope';
import { type ActionKind, actionKinds, type DetailsOf, type Product } from './actionKinds';
import { isSameQueue } from './conflicts';

/** An action whose outcome isn't known yet. It is plain data, because the phone stores it. */
export type PendingAction<Kind extends ActionKind = ActionKind> = {
  key: string;
  kind: Kind;
  /** As a rule the ids of adverts. */
  ids: string[];
  /** What `findDoneIds` compares the servers' answers with. */
  details: DetailsOf<Kind>;
  /** What the adverts are called: the cache may have lost it by the time of the alert. */
  title?: string;
  /** The ids of earlier payments, for a kind whose payment only the wallet shows. */
  paymentsBefore?: string[];
  /** The alert's title when the person has left the screen and the action has worked. */
  successText: TextKey;
  /**
   * The alert's title when it hasn't worked and the app was closed in between. For what the screens show as done from the
   * press on: a restarted app has to take that back.
   */
  failureText?: TextKey;
  /** The screen that this alert offers to open. */
  link?: { route: ScreenNamesEnum; params: object };
  personId: string;
  /** Milliseconds since 1970; 0 until the request is sent. */
  sentAt: number;
  /** The screen says that the network is slow. */
  isLate: boolean;
  /** Taken back by the person before its turn came. */
  isWithdrawn?: boolean;
  /** The outcome is known, and the screens are being refreshed. */
  isFinished: boolean;
  /** The answer to a free request got lost. It was reported as failed, but may still reach the server. */
  isLost?: boolean;
};

export type Outcome = {
  action: PendingAction;
  /** The ids for which the action has worked. */
  doneIds: string[];
  /** Missing when it got lost. */
  answer?: unknown;
  error?: Error;
  /** The server may still be working on the request. */
  isUnanswered?: boolean;
};

/** Whether these adverts, or one of them, can get this product only after the action has finished. */
export const concerns = (
  { personId, kind, ids }: PendingAction,
  product: Product,
  otherIds: string[],
  person = currentUserId(),
) =>
  personId === person &&
  isSameQueue(actionKinds[kind].product, product) &&
  ids.some((id) => otherIds.includes(id));
