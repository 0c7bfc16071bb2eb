import {
  type Ad_FreeAdRestriction,
  Ad_ProductState,
  type Ad_State,
  PackageAlias,
  type Structure_Product,
} from './schemaTypes';

/** Features that the ad form treats apart; a form field is named by the id followed by ".value". */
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

/** The flow that led to a success screen. */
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

/** The advert in the form, as the form's older ways in keep it. */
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

/** What tells an advert that was sent from the account's others. */
export type SentAdvert = {
  sentAt: number;
  subcategoryId: number;
  titles: unknown[];
  price: number;
  photos: string[];
  /** Own adverts that were there before: none of them was made of this one. */
  earlierIds?: string[];
  /** When the last of them was published or raised, by the server's clock: the phone's may be hours ahead. */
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
  /** A new advert, each time that it was sent without hearing back yet: the server may have it all the same. */
  unheard: SentAdvert[];
  isBusinessAccount?: boolean;
  /** The camera or the library is open for it. */
  isPhotoAwaited?: boolean;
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

/** The free package: an advert with it is sent without a package. */
export const BASIC_PACKAGE_ID = '-1';

/** Photos, and separately videos, of one advert. */
export const MAX_MEDIA_UPLOAD_LENGTH = 10;
export const MAX_BUSINESS_MEDIA_UPLOAD_LENGTH = 20;

/** A page with more options than this splits them into popular and other ones. */
export const MAX_FEATURES_LENGHT = 10;

/** Row kinds of the category search. */
export const AUTOCOMPLETE = {
  IN_SUBCATEGORIES: 'inSubcategories',
  SUBCATEGORIES: 'subcategories',
} as const;

/** Storage keys of the draft kept on the phone. */
export const AD_FORM_VARIABLES = 'adFormVariables';
export const ANALYTICS_FORM_VARIABLES = 'analyticsFormVariables';

export enum PackageRenewAutomatEnum {
  ON = 'on',
  OFF = 'off',
}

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
