import { OS } from '@/platform/os';
import {
  Ad_BoosterState,
  Ad_Source,
  Ad_State,
  Ads_Sort,
  Booster_Placement,
  PackageAlias,
} from './schemaTypes';

/**
 * Ids of characteristics at the older services: there a locality is 6 and a city 8. An advert's `features` are keyed by
 * them. The gateway's ids are in `FeatureTypeId`.
 */
export enum FEATURES {
  OFFER_TYPE = 1,
  MAP = 3,
  COUNTRY = 5,
  LOCALITY = 6,
  REGION = 7,
  CITY = 8,
  RAION = 9,
  STREET = 10,
  HOUSE_NUMBER = 11,
  ADD_IMAGES_ARRAY = 14,
  ADD_VIDEO_ARRAY = 15,
  PHONE = 16,
  CARS_YEAR_MANUFACTURE = 19,
  CARS_TRANSMISSION = 101,
  CARS_ENGINE_SIZE = 103,
  CARS_MILEAGE = 104,
  CARS_FUEL = 151,
  REAL_ESTATE_SQUARE_METERS = 244,
  REAL_ESTATE_FLOOR = 248,
  REAL_ESTATE_ALL_FLOORS = 249,
  REAL_ESTATE_ROOMS = 588,
  AUTHOR = 795,
  REAL_ESTATE_BUILDING_TYPE = 852,
  REAL_ESTATE_HOUSE_TYPE = 1311,
  OLD_PRICE = 1640,
}

/** Advert states of the REST side; the gateway's own are `Ad_State`. */
export enum AdStates {
  PUBLIC = 'public',
  NEED_PAY = 'need_pay',
  HIDDEN = 'hidden',
  EXPIRED = 'expired',
  DRAFT = 'draft',
  BLOCKED = 'blocked',
  BLOCKED_COMMERCIAL = 'blocked_commercial',
  PREMODERATION = 'premoderation',
  REMOVED = 'removed',
  STOPPED = 'stopped',
  EDIT_PACKAGE = 'edit-package',
  DEFAULT = '',
}

/** Rows on a page of the statistics tables. */
export const itemsToShowPerPageAdStatistics = { DEFAULT: 6, BOOSTER: 6, ALL_DAY: 10 };

export const STATUSES_ALLOWED_FOR_REPUBLICATION: Ad_State[] = [
  Ad_State.AdStatePublic,
  Ad_State.AdStateNeedPay,
  Ad_State.AdStateHidden,
];

export enum WeekDaysEnum {
  MONDAY = 'monday',
  TUESDAY = 'tuesday',
  WEDNESDAY = 'wednesday',
  THURSDAY = 'thursday',
  FRIDAY = 'friday',
  SATURDAY = 'saturday',
  SUNDAY = 'sunday',
}

export const WEEK_DAYS = Object.values(WeekDaysEnum);

/** Sort names of the site's own addresses and of the older search. */
export enum SortTypeEnum {
  PRICE_ASC = 'price_asc',
  PRICE_DESC = 'price_desc',
  RELEVANCE = 'relevance',
  DATE_DESC = 'date_desc',
  DATE_ASC = 'date_asc',
}

/** The choices of the sort sheet, in its order. */
export const allSortTypes = [
  Ads_Sort.SortAdsPriceAsc,
  Ads_Sort.SortAdsPriceDesc,
  Ads_Sort.SortAdsRelevance,
  Ads_Sort.SortAdsDateDesc,
  Ads_Sort.SortAdsDateAsc,
];

export const viewTypes = ['horizontal', 'vertical'] as const;

/** The type of a promoted entry that is a company instead of an advert. */
export enum BoostersTypesEnum {
  COMPANY = 'COMPANY',
}

export enum BoosterStateEnum {
  DRAFT = 'draft',
  RUNNING = 'running',
  BUDGET_EXCEEDED = 'budget_exceeded',
  EMPTY = '',
}

/** The gateway's booster states in which an advert counts as promoted. */
export const ACTIVE_BOOSTER_STATES: string[] = [
  Ad_BoosterState.Running,
  Ad_BoosterState.OutOfMoney,
  Ad_BoosterState.BudgetExceeded,
];

/** The two steps of the click-price picker. */
export enum AuctionActionsEnum {
  INCREASE = '+',
  DECREASE = '-',
}

/** Paid display products, by the names in an advert's `additionalProducts`. */
export enum AdProductType {
  LABEL = 'label',
  ANIMATION = 'animation',
  FRAME = 'frame',
  ANIMATION_FRAME = 'animation_and_frame',
  WIDE_CARD = 'PRODUCT_ID_AD_WIDE_CARD',
  EMPTY = '',
}

/** Products in an advert's list of bought products. */
export enum BoosterProductId {
  LABEL = '765e7334-8e24-4ff9-b0c2-5d48849af0f4',
  FRAME = '4739a81a-11d8-425b-a9ce-70561ed123fd',
  ANIMATION = '019e618c-4d96-4dfa-898d-599a4fe99590',
  ANIMATION_AND_FRAME = 'd85b9e80-8507-4cb5-9338-5f7990bdc37d',
  WIDE_CARD = 'e2a3e6bd-d34c-4390-8412-065fd44f7c8e',
}

/** The source in requests for promoted adverts. `device.ts` has another `SOURCE`, in lower case. */
export const SOURCE = OS === 'ios' ? Ad_Source.AdSourceIos : Ad_Source.AdSourceAndroid;

/** Placement and size of a request for promoted adverts. */
export const BoosterPlacementData = {
  HOMEPAGE_TOP: { placement: Booster_Placement.HomepageRecommendations, size: 6 },
  HOMEPAGE_INLINE: { placement: Booster_Placement.HomepageInline, size: 2, position: 0 },
  SEARCH: { placement: Booster_Placement.AdsListInline, size: 2 },
};

export const PackageTypeByAlias: Record<PackageAlias, string> = {
  [PackageAlias.PackageAliasBasic]: 'basic',
  [PackageAlias.PackageAliasLite]: 'lite',
  [PackageAlias.PackageAliasPlus]: 'plus',
  [PackageAlias.PackageAliasTurbo]: 'turbo',
  [PackageAlias.PackageAliasUnspecified]: '',
};
