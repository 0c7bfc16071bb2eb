import type { AccountServiceState, SiteState } from './accountTypes.ts';
import type { Seconds, Text } from './basicTypes.ts';
import type { RemoteState } from './remoteTypes.ts';
import type { SignInState } from './signInTypes.ts';

export type { Seconds, Text };

export type Phone = {
  /** The whole number in digits, without "+". */
  number: string;
  nationalNumber: string;
  countryCode: string;
  /** Null until the number is verified. */
  verified: Seconds | null;
};

export type Business = {
  id: string;
  plan: 'PREMIUM' | 'PRO' | 'ENTERPRISE';
  name: string;
  description: Text;
  /** File name in the media host's company folder. */
  logo: string;
  site: string;
  hasDelivery: boolean;
};

export type Account = {
  id: string;
  login: string;
  password: string;
  email: string;
  firstName: string;
  lastName: string;
  /** File name in the media host's avatar folder; null shows the placeholder. */
  avatar: string | null;
  coverImage: string | null;
  created: Seconds;
  phones: Phone[];
  business: Business | null;
  /** When the user's identity was verified; null if it wasn't. */
  verified: Seconds | null;
  isSuspicious: boolean;
  currency: 'mdl' | 'eur' | 'usd';
  hideAutoRepublishPopup: boolean;
  /** The user doesn't accept reviews. */
  reviewsClosed: boolean;
};

type Session = { token: string; accountId: string; created: Seconds };

export type AdvertState =
  | 'AD_STATE_PUBLIC'
  | 'AD_STATE_HIDDEN'
  | 'AD_STATE_BLOCKED'
  | 'AD_STATE_DRAFT'
  | 'AD_STATE_NEED_PAY'
  | 'AD_STATE_PRE_MODERATION'
  | 'AD_STATE_REMOVED';

export type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';
export type Schedule = Record<Weekday, { enabled: boolean; times: string[] }>;

export type PackageAlias = 'PACKAGE_ALIAS_LITE' | 'PACKAGE_ALIAS_PLUS' | 'PACKAGE_ALIAS_TURBO';

export type AdvertPackage = {
  alias: PackageAlias;
  state: 'AD_PRODUCT_STATE_ACTIVE' | 'AD_PRODUCT_STATE_UNPAID';
  startedAt: Seconds;
  renewAutomatically: boolean;
  /** The number of the label that the owner has chosen instead of the package's own. */
  labelId?: number;
};

/** A label or a highlighting that was bought for an advert. */
export type AdvertProduct = {
  productId: string;
  /** Days. */
  duration: number;
  /** Cents for the whole time. */
  price: number;
  activeUntil: Seconds;
  /** Only for a label: its number. */
  labelId?: number;
};

/** Pay-per-click promotion; money in cents. `boosterState` tells whether the advert is being promoted. */
type Booster = {
  id: string;
  state: 'RUNNING' | 'STOPPED' | 'BUDGET_EXCEEDED';
  clickPrice: number;
  dailyLimit: number;
  /** Days; 999 means no limit. */
  period: number;
  republish: boolean;
  startedAt: Seconds;
  /** Null while it runs. */
  stoppedAt: Seconds | null;
};

export type Price = {
  value: number;
  unit: 'UNIT_MDL' | 'UNIT_EUR' | 'UNIT_USD';
  mode?: 'PM_FIXED' | 'PM_FROM';
  measurement?: string;
  bargain?: boolean;
  down_payment?: number;
};

/**
 * An advert's content by feature id. The common ones: 1 offer type, 2 `Price`, 12 title and 13 description
 * (`Text`), 14 photos (file names), 15 videos, 16 contacts. `catalogue/features.ts` has all. A choice is its option's id.
 */
export type FeatureValues = Record<number, unknown>;

export type Advert = {
  /** Digits. */
  id: string;
  ownerId: string;
  subcategoryId: number;
  state: AdvertState;
  /** An advert past `expire` keeps its state. */
  posted: Seconds;
  reseted: Seconds;
  expire: Seconds;
  features: FeatureValues;
  package: AdvertPackage | null;
  autoRepublish: { enabled: boolean; schedule: Schedule };
  label: AdvertProduct | null;
  labelChangedAt?: Seconds;
  highlighting: AdvertProduct | null;
  booster: Booster | null;
  blockReasons: string[];
};

export type Favourite = {
  accountId: string;
  advertId: string;
  note: string;
  date: Seconds;
  updated: Seconds;
};

/** One filter of a search, in the gateway's format. */
export type FilterEntry = {
  filterId?: number | null;
  op?: 'AND' | 'OR' | null;
  features?:
    | {
        featureId?: number | null;
        optionIds?: number[] | null;
        range?: { min?: number | null; max?: number | null } | null;
        unit?: string | null;
      }[]
    | null;
};

export type Subscription = {
  id: number;
  accountId: string;
  type: 'TYPE_SEARCH' | 'TYPE_USER_ADS';
  title: string;
  noNotifications: boolean;
  status: 'STATUS_ACTIVE' | 'STATUS_EXPIRED' | 'STATUS_REMOVED';
  created: Seconds;
  updated: Seconds;
  search: {
    searchQuery: string;
    categoryId: number | null;
    subcategoryId: number | null;
    filters: FilterEntry[];
    adImageRequired: boolean;
    oneAdFromEachUserRequired: boolean;
    searchExactMatch: boolean;
    searchTitleOnly: boolean;
  } | null;
  /** The followed seller. */
  sellerId: string | null;
};

export type Review = {
  /** The reviewed account. */
  topicId: string;
  authorId: string;
  rating: number;
  text: string;
  created: Seconds;
  updated: Seconds;
  /** By account id: 1 likes it, -1 dislikes it. */
  reactions: Record<string, 1 | -1>;
  response: { text: string; created: Seconds; updated: Seconds } | null;
};

export type Complaint = {
  id: string;
  advertId: string;
  authorId: string;
  reasonId: string;
  description: string;
  files: string[];
  posted: Seconds;
};

/** An entry of an advert's history; `type` is a member of the gateway's `Event_Type`. */
export type AdvertEvent = {
  accountId: string;
  /** Null for events of the account itself. */
  advertId: string | null;
  type: string;
  date: Seconds;
  ip: string | null;
};

export type Transaction = {
  id: string;
  /** Cents; below 0 when money left the wallet. */
  amount: number;
  title: Text;
  /** The paid service, see `services` in `wallet.ts`. */
  service: string;
  date: Seconds;
  advertId: string | null;
};

export type Wallet = {
  /** Cents. */
  balance: number;
  /** The newest first. */
  transactions: Transaction[];
};

/** Tokens of promoted and recommended adverts, and the impressions and clicks that were reported with them. */
export type Promotion = {
  tokens: Record<string, { kind: 'booster' | 'recommendation'; advertIds: string[] }>;
  impressions: { token: string; advertIds: string[]; date: Seconds }[];
  clicks: { token: string; advertId: string; date: Seconds; accountId: string | null }[];
};

export type Sale = {
  /** Every price of the catalogue is multiplied by it. */
  factor: number;
  offSale: PackageAlias[];
};

/** A picture that was uploaded, by its stored name. */
type UploadedFile = { type: string; content: Buffer; sentAs: string };

export type State = RemoteState &
  AccountServiceState &
  SignInState &
  SiteState & {
    /** By id. */
    accounts: Record<string, Account>;
    /** By token. */
    sessions: Record<string, Session>;
    /** By id. */
    adverts: Record<string, Advert>;
    /** By account id; shared by every service that takes or shows money. */
    wallets: Record<string, Wallet>;
    favourites: Favourite[];
    subscriptions: Subscription[];
    reviews: Review[];
    complaints: Complaint[];
    /** The newest first. */
    events: AdvertEvent[];
    /** Visits of advert pages, the newest first; `viewer` is an account id or a device's tracking id. */
    viewedAdverts: { viewer: string; advertId: string; date: Seconds }[];
    viewedCategories: { viewer: string | null; categoryUrl: string; subcategoryUrl: string; date: Seconds }[];
    /** The newest first. */
    searchQueries: { accountId: string; query: string; date: Seconds }[];
    /** When each advert's page was opened, by advert id. Statistics add invented views. */
    views: Record<string, Seconds[]>;
    promotion: Promotion;
    sale: Sale;
    /** The advert ids of each endless list, by the time of its first request. */
    feeds: Record<string, string[]>;
    /** The advert ids of each cluster that a map has shown. */
    clusters: Record<number, string[]>;
    uploads: Record<string, UploadedFile>;
    /** The last number given to a new advert, subscription, transaction … */
    lastId: number;
  };
