import {
  type Ad_FreeAdRestriction,
  Ad_ProductState,
  type Ad_State,
  PackageAlias,
  type Structure_Product,
} from './schemaTypes';

/** The gateway's ids of features that the advert's form handles specially. A form field is named after its id: "2.value". */
export enum FeatureTypeId {
  OFFER_TYPE = 1,
  PRICE = 2,
  MAP = 3,
  COUNTRY = 5,
  REGION = 7,
  LOCALITY = 8,
  SECTOR = 9,
  STREET = 10,
  NUMBER_STREET = 11,
  TITLE = 12,
  DESC = 13,
  PHOTO = 14,
  VIDEO = 15,
  CONTACTS = 16,
  DOWN_PAYMENT = 1344,
  TAGS = 1404,
  OLD_PRICE = 1640,
  TITLE_ERROR = 'invalid_title',
  CONTACTS_CHAT = 'contacts_only_chat',
}

/** The flow that ended on a success screen. */
export enum TrackingAdSuccessFrom {
  CREATE = 'CREATE',
  EDIT = 'EDIT',
  REPUBLISH = 'REPUBLISH',
  CREATE_AUTOREBUBLICATOR = 'CREATE_AUTOREPUBLICATOR',
  EDIT_AUTOREBUBLICATOR = 'EDIT_AUTOREPUBLICATOR',
  REPUBLISH_AUTOREBUBLICATOR = 'REPUBLISH_AUTOREBUBLICATOR',
  BOOSTER = 'BOOSTER',
  PACKAGE_UPDATED_SUCCESSFULLY = 'PACKAGE_UPDATED_SUCCESSFULLY',
  NONE = 'NONE',
  CABINET_BUTTON = 'CABINET_BUTTON',
  ADS_LIST = 'ADS_LIST',
  VIEW_AD = 'VIEW_AD',
  MY_ADS = 'MY_ADS',
  PREVIEW_FINAL = 'PREVIEW_FINAL',
}

export type CategoryChoice = { id: string | number; title: string; url: string };

const noCategory: CategoryChoice = { id: '', title: '', url: '' };

/** The advert in the older form's format, which drafts still use. */
export const initialCreationVariables = {
  category: noCategory,
  subcategoryGroup: noCategory,
  subcategory: noCategory,
  chatDisabled: false,
  offerType: '',
  delivery: false,
  isBusinessAccount: false,
  features: {} as Record<string, unknown>,
  userPhones: [] as string[],
  edit: { isEdit: false, editAdId: '', formId: '', adState: '' as string | null },
  freeAds: { isPossible: false, isPossibleAt: 0 },
  isFormReady: false,
};

/** Identifies a sent advert among the account's others, to find out whether the server has saved it. */
export type SentAdvert = {
  sentAt: number;
  subcategoryId: number;
  titles: unknown[];
  price: number;
  photos: string[];
  /** The user's adverts that existed before, so that none of them is taken for this one. */
  earlierIds?: string[];
  /** When the latest of them was published or renewed, by the server's clock. The phone's clock may be wrong. */
  earlierPosted?: number;
};

/** The advert being created or edited. */
export type AdFormVars = {
  category: CategoryChoice;
  subcategory: CategoryChoice;
  /** An empty `editAdId` means a new advert. */
  edit: { isEdit: boolean; editAdId: string; adState: Ad_State | null; formId?: string };
  /** The price of the free package, when the next advert isn't free. */
  paymentProduct: Structure_Product | null;
  freeAdRestriction: Ad_FreeAdRestriction | null;
  lang: string;
  offerType: string | null;
  hasAnimation: boolean;
  selectedPackage: { state: Ad_ProductState | null; alias: PackageAlias | null; renew: boolean };
  /** Form values by feature id. */
  features: Record<string, unknown>;
  /** Attempts to send a new advert that got no answer. The server may have saved each of them. */
  unheard: SentAdvert[];
  isBusinessAccount?: boolean;
};

export const initialCreationVars: AdFormVars = {
  category: noCategory,
  subcategory: noCategory,
  edit: { isEdit: false, editAdId: '', adState: null },
  paymentProduct: null,
  lang: 'ro',
  offerType: null,
  hasAnimation: false,
  selectedPackage: { state: null, alias: null, renew: false },
  features: {},
  unheard: [],
  freeAdRestriction: null,
  isBusinessAccount: false,
};

/** The id of the free package. An advert with it is sent without a package. */
export const BASIC_PACKAGE_ID = '-1';

/** The limit for an advert's photos, and also for its videos. */
export const MAX_MEDIA_UPLOAD_LENGTH = 10;
export const MAX_BUSINESS_MEDIA_UPLOAD_LENGTH = 20;

/** With more options than this, a page shows popular ones first. */
export const MAX_FEATURES_LENGHT = 10;

/** Row kinds of the category search. */
export const AUTOCOMPLETE = {
  IN_SUBCATEGORIES: 'inSubcategories',
  SUBCATEGORIES: 'subcategories',
} as const;

/** Storage keys of the draft kept on the phone. */
export const AD_FORM_VARIABLES = 'adFormVariables';
export const ANALYTICS_FORM_VARIABLES = 'analyticsFormVariables';

/** Form fields of the package choice. */
export enum PackagesKeysEnum {
  PACKAGE_NAME = 'package_name',
  PACKAGE_RENEW_AUTOMAT = 'package_renew_automatically',
}

/** The free publication package, first in every package list. */
export const basicPackage = {
  alias: PackageAlias.PackageAliasBasic,
  state: Ad_ProductState.AdProductStateActive,
  description: '',
  price: 0,
  id: BASIC_PACKAGE_ID,
  duration: 30,
};
