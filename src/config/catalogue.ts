// The gateway's category ids are numbers. Adverts of the REST services have the same ids as strings.
export const REAL_ESTATE_CATEGORY_ID = 270;
export const WORK_CATEGORY_ID = 6146;
export const TRANSPORT_CATEGORY_ID = 658;
export const RENDEZVOUS_CATEGORY_ID = 1187;

export const REAL_ESTATE_URL = 'real-estate';
export const WORK_CATEGORY_URL = 'work';

/** Real-estate subcategories whose results can't be shown on a map. */
export const MAP_RESTRICTED_CATEGORIES = [1410, 6655, 6959, 1409];

enum CategoriesIdsEnum {
  BUSINESS = '1182',
  SPORT_HEALTHY_BEAUTY = '1155',
}

/** Subcategories with special rules. */
export enum SubcategoriesIdsEnum {
  REAL_ESTATE_APARTMENTS_AND_ROOMS = '1404',
  REAL_ESTATE_HOUSE_AND_GARDEN = '1406',
  AUTO_CARS = '659',
  WORK_ABROAD = '6644',
  REAL_ESTATE_ABROAD = '6655',
  MEDICINES_VITAMINS = '1166',
  FIREWORKS = '6615',
  ALL_ELSE_SECURITY_AND_SAFETY = '1149',
  HARDCODED_SELF_HELP_QUARANTINE = '6640',
  REAL_ESTATE_HOUSING_FOR_REFUGEES = '6678',
  ALL_ELSE_SERVICES_REFUGEES = '6681',
  WORK_REFUGEES = '6682',
}

const RESTRICTED_SUBCATEGORIES_FOR_BOOSTER: string[] = [
  SubcategoriesIdsEnum.ALL_ELSE_SECURITY_AND_SAFETY,
  SubcategoriesIdsEnum.ALL_ELSE_SERVICES_REFUGEES,
  SubcategoriesIdsEnum.REAL_ESTATE_HOUSING_FOR_REFUGEES,
  SubcategoriesIdsEnum.WORK_REFUGEES,
  SubcategoriesIdsEnum.HARDCODED_SELF_HELP_QUARANTINE,
];

export const getIsBoosterFromAllowedSubcategory = (subcategoryId: string | number) =>
  !RESTRICTED_SUBCATEGORIES_FOR_BOOSTER.includes(String(subcategoryId));

/** Categories whose adverts need a phone number: the form doesn't offer contact by messages only. */
export const RESTRICTED_CATEGORIES_WITHOUT_PHONE: string[] = [
  CategoriesIdsEnum.BUSINESS,
  CategoriesIdsEnum.SPORT_HEALTHY_BEAUTY,
];

/** An advert whose `widecard` product equals this is drawn as a wide card. */
export const WIDE_CARD_FEATURE = 'PRODUCT_ID_AD_WIDE_CARD';

/** The filters screen can be expanded when a subcategory has more filters than this. */
export const minFiltersForExpand = 5;

export const deafaultExpandedFilters = [
  '30',
  '2307',
  '4116',
  '5077',
  '5079',
  '5078',
  '4193',
  '6325',
  '6326',
  '6330',
];

/** Parameters of category links that aren't filters. */
enum FilterIdName {
  EXPAND_FILTER = 'ef',
  EXPAND_OPTION = 'eo',
  APPLIED_FILTER = 'applied',
  SHOW_ALL_CHECKED = 'show_all_checked_childrens',
  MILEAGE_UNIT = 'r_1081_104_unit',
  PRICE_UNIT = 'r_6_2_unit',
}

export const excludedFiltersForCounter: string[] = Object.values(FilterIdName);

export enum OptionIdsEnum {
  SELL = '776',
  MARKETPLACE_OFFER = '23725',
}

/** Three kinds of ids that the filters screen handles specially. */
export enum FilterIdsEnum {
  // a filter
  OFFER_TYPE = 16,
  // features: the levels of the region filter
  MUNICIPALITY = 7,
  CITY = 8,
  REGION = 9,
  // options of the first and second level
  MUN_CHISINAU = 12900,
  CHISINAU = 13859,
}
