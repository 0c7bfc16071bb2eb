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
  /** Rises with time. */
  id: number;
  senderId: string;
  receiverId: string;
  type: 'text' | 'image' | 'call' | 'bid';
  /** As it was typed. */
  text: string;
  /** The stored name of a picture. */
  file: string | null;
  call: { status: 'missed' | 'finished' | 'canceled'; duration: number } | null;
  bid: ChatBid | null;
  topic: { id: string; title: string } | null;
  sent: Seconds;
  /** By its receiver. */
  read: boolean;
};

export type Chat = {
  /** The oldest first. */
  messages: ChatMessage[];
  blocked: { accountId: string; userId: string }[];
  /** The last message that a person no longer sees, by "person:contact". */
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
  /** Who keeps the card's number. */
  provider: 'platon' | 'paynet';
};

/** One that the card's bank has still to confirm. */
export type StartedPayment = { id: string; accountId: string; cents: number; newCard: PaymentCard | null };

/** What the account service keeps besides the accounts themselves. */
export type AccountServiceState = {
  chat: Chat;
  /** The newest first. */
  notifications: Notification[];
  cards: PaymentCard[];
  startedPayments: StartedPayment[];
  /** Accounts that asked to be deleted. */
  deletionRequests: string[];
  /** A business account, and the accounts that share its subscription. */
  businessGroups: { parentId: string; memberIds: string[]; isActive: boolean }[];
};

/** What only the site's older interface knows. */
export type SiteState = {
  companySubscriptions: { id: string; accountId: string; companyId: string; notifications: boolean }[];
  /** Subscriptions that switch outside advertising off, by account. */
  adFree: Record<string, { from: Seconds; until: Seconds; canceled: boolean }>;
  cadastreReports: { id: string; accountId: string; advertId: string }[];
  /** Adverts shown twice as wide, by advert. */
  wideCards: Record<string, { duration: number; activeUntil: Seconds }>;
  linkedBots: { accountId: string; token: string }[];
};
