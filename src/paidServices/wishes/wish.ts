import type { ScreenNamesEnum } from '@/config/screenNames';
import type { TextKey } from '@/i18n/textOf';
import { currentUserId } from '@/platform/account/userScope';
import { type Before, type Kind, kinds, type Product } from './kinds';

/** Plain data: it is kept on the phone until the end is known. */
export type Wish<Wished extends Kind = Kind> = {
  key: string;
  kind: Wished;
  /** What it is for: adverts, as a rule. */
  ids: string[];
  before: Before<Wished>;
  /** The title of a single advert: by the time of the news it may be long out of sight. */
  title?: string;
  /** Payments that the wallet had made before, where only it tells of this one. */
  noted?: string[];
  /** Tells whoever has left the screen that it has worked. */
  news: TextKey;
  /** Where the news lead, when nothing else does. */
  way?: { route: ScreenNamesEnum; params: object };
  personId: string;
  /** Milliseconds since 1970; 0 until then. */
  sentAt: number;
  /** By now people want to know what is going on. */
  isLate: boolean;
  /** The end is known, and the screens read what stands by now. */
  isOver: boolean;
  /** A stop that was told as failed, but may still arrive: what it would end isn't bought or changed before that. */
  isStray?: boolean;
};

export type Ended = {
  wish: Wish;
  /** For which ids it has worked. */
  done: string[];
  /** Missing when it got lost. */
  answer?: unknown;
  error?: Error;
  /** The service hasn't said that it is through with it. */
  isUnanswered?: boolean;
};

export const isAbout = (
  { personId, kind, ids }: Wish,
  product: Product,
  others: string[],
  person = currentUserId(),
) => personId === person && kinds[kind].product === product && ids.some((id) => others.includes(id));
