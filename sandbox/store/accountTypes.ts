import type { Seconds, Text } from './basicTypes.ts';

export type ChatBid = {
  /** The advert. */
  id: string;
  status: 'STARTED_BID' | 'ACCEPTED_BID' | 'REFUSED_BID';
  owner: 'SELLER' | 'BUYER';
  title: string;
  price: number;
  currency: 'eur' | 'usd' | 'mdl';
  active: boolean;
  root_category_id: string;
  subcategory_id: string;
  ad_owner_id: string;
};

export type ChatMessage = {
  /** Later messages have higher ids. */
  id: number;
  senderId: string;
  receiverId: string;
  type: 'text' | 'image' | 'call' | 'bid';
  /** Plain text, not yet escaped for HTML. */
  text: string;
  /** The stored name of a picture. */
  file: string | null;
  call: { status: 'missed' | 'finished' | 'canceled'; duration: number } | null;
  bid: ChatBid | null;
  topic: { id: string; title: string } | null;
  sent: Seconds;
  /** Whether the receiver has read it. */
  read: boolean;
};

export type Chat = {
  /** The oldest first. */
  messages: ChatMessage[];
  blocked: { accountId: string; userId: string }[];
  /** Deleted conversations: the id of the last hidden message by "accountId:contactId". */
  removed: Record<string, number>;
};

export type Notification = {
  accountId: string;
  subject: Text;
  /** HTML. */
  body: Text;
  /** A picture's file name. */
  image: string;
  /** A path of the site, or another site's address. */
  path: string | null;
  date: Seconds;
  unread: boolean;
};

export type PaymentCard = {
  id: string;
  accountId: string;
  type: string;
  mask: string;
  /** The payment provider that stores the card's number. */
  provider: 'platon' | 'paynet';
};

/** A card payment that the bank hasn't confirmed yet. */
export type StartedPayment = { id: string; accountId: string; cents: number; newCard: PaymentCard | null };

/** The account service's data, apart from the accounts. */
export type AccountServiceState = {
  chat: Chat;
  /** The newest first. */
  notifications: Notification[];
  cards: PaymentCard[];
  startedPayments: StartedPayment[];
  /** Accounts that asked to be deleted. */
  deletionRequests: string[];
  /** Business accounts with the accounts that share their subscription. */
  businessGroups: { parentId: string; memberIds: string[]; isActive: boolean }[];
};

/** Data that only the site's older API uses. */
export type SiteState = {
  companySubscriptions: { id: string; accountId: string; companyId: string; notifications: boolean }[];
  /** Subscriptions without advertising, by account. */
  adFree: Record<string, { from: Seconds; until: Seconds; canceled: boolean }>;
  cadastreReports: { id: string; accountId: string; advertId: string }[];
  /** Wide cards, by advert. */
  wideCards: Record<string, { duration: number; activeUntil: Seconds }>;
  linkedBots: { accountId: string; token: string }[];
};
