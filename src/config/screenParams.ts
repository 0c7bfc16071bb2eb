import type { AccountPhone } from '@/platform/account/types';
import type { AdForm, AdFormControl, AdFormGroup, ChosenOption, MapLocation } from './adFormTypes';
import type { FinishedAdvert } from './finishedAdvert';
import type { ImagesLoadingCache } from './pictures';
import type {
  Ad_ProductType,
  Ads_FiltersValue,
  Filter,
  PackageAlias,
  Subscriptions_SubscriptionTavlo,
} from './schemaTypes';
import { ScreenNamesEnum as Route } from './screenNames';
import type { BoosterStatisticsDataEnum } from './statistics';

type Position = [longitude: number, latitude: number];

type AdvertParams = {
  id?: string;
  /** Links to the site's own advert pages name the advert so. */
  externalId?: string;
  analyticsLocation?: string;
  /** File names, shown while the advert loads. */
  images?: string[];
  /** The card's place in its list. */
  index?: number;
  /** The link or push that led here from outside. */
  openedBy?: string;
};

type FilterParams = { filter: Filter };

/** What the first screen of a paid flow hands to its confirmation. */
export type FlowParams = {
  adIds?: string[];
  /** Told of each advert whose card was taken away. */
  onRemoveAdvert?: (id: string) => void;
};
type TransactionParams = { type?: 'income' | 'outcome' };

type WebAppParams = { appName: string };

type PastEvent = {
  /** A translation key, or the server's own word for a type without one. */
  eventTitle?: string;
  title?: string;
  ip?: string;
  adId?: string | null;
};

/** What each screen is opened with; a route that isn't here takes nothing. */
export interface ScreenParams {
  [Route.SUBCATEGORY_AD]: AdvertParams;
  [Route.SUBCATEGORY_AD_WITHOUT_LANG]: AdvertParams;
  [Route.SUBCATEGORY_AD_PHOTO]: {
    /** Addresses. */
    imageItems: string[];
    /** The picture shown first, counted from one. */
    sliderIndex: number;
    /** Told of each picture that is turned to. */
    setSliderIndex?: (index: number) => void;
    imagesLoadingCache?: ImagesLoadingCache;
  };
  [Route.PHONES_TO_CALL_MODAL]: { phones: string[] };
  [Route.MAP_AD_VIEW]: { centerCoordinates: Position; tooltipText?: string; polygonCoordinates?: Position[] };

  [Route.SELLER_PROFILE]: { userLogin: string; screen?: 'ads' | 'reviews' | 'contacts' };
  [Route.COMPANY_PAGE]: { companyId: string };
  [Route.LIMIT_FAVOURITES]: { location?: string };
  /** As it was when the sheet opened. */
  [Route.SUBSCRIPTION_MODAL]: { subscription: Subscriptions_SubscriptionTavlo };

  [Route.SEARCH_RESULTS]: { analyticsLocation?: string };
  [Route.MAP_CLUSTER]: { categoryId?: number; subcategoryId?: number; adsCounter?: number };
  [Route.FAVORITES_SUBSCRIPTION_MODAL]: {
    subscriptionId: string;
    subscriptionTitle: string;
    handleSubscribe: (title: string, noNotifications: boolean) => void;
    handleDelete: () => void;
  };
  [Route.FILTERS]: { location?: string };
  [Route.SELECT_SUBCATEGORY]: { categoryUrl?: string };
  [Route.FILTERS_MODAL_OPTIONS]: FilterParams;
  [Route.FILTERS_MODAL_AND]: FilterParams;
  [Route.FILTERS_MODAL_OR]: FilterParams;
  [Route.STORIES_SLIDER]: {
    boosterChunks: { boosters?: object[] | null; impressionToken?: string | null }[];
    /** The story shown first. */
    sliderIndex: number;
    location: string;
    placement: string;
    storiesVariables?: object;
  };

  [Route.ALL_CATEGORIES]: { location?: string };
  [Route.DEEPLINK_NAVIGATION]: {
    /** What follows "/list/" or "/category/" in the site's address. */
    categoryFullUrl?: string;
    filters?: Ads_FiltersValue[];
    searchQuery?: string;
    /** A sort name of the site. */
    sort?: string;
  };

  [Route.MESSAGES_LIST]: { chatNotification?: { userId: string } };
  [Route.MESSAGE_USER]: {
    contactUserId: string;
    /** An address, or a file name. */
    userIcon?: string | null;
    /** The contact's login. */
    title: string;
    type?: 'search' | 'simple';
    /** With "search" the found message; else something that names no message. */
    msgId?: number | string | null;
    /** Whether the last message has been read; unknown to all but the list of conversations. */
    isNotReaded?: boolean;
    /** The last message that the list of conversations knows. */
    updatedId?: number | null;
    topic?: { topicId: string; topicType: 'ad'; topicTitle: string; topicUrl: string };
    channelId?: string;
  };

  [Route.AD_CREATION_SELECT_CATEGORY]: { location?: string; category?: string };
  [Route.AD_CREATION_SELECT_SUBCATEGORY]: { location?: string };
  [Route.CREATION_DROP_DOWN_PAGE]: {
    /** Its feature's options are those to choose from. */
    field: AdFormControl;
    /** "" without a choice. */
    selectedValue: string | number;
    /** The advert isn't on the map: its town couldn't be looked up. */
    lacksPlace?: boolean;
    onFieldChange: (choice: ChosenOption | '') => void;
    setValue: AdForm['setValue'];
  };
  [Route.CREATION_FEATURES_PAGE]: { group: AdFormGroup; form: AdForm };
  [Route.CREATION_COMPANIES]: {
    handleSelectCompany?: (company: { id: string; name: string; logo: string | null }) => void;
  };
  [Route.MAP]: {
    mapData: { featureId: number; currentFeature: MapLocation; mapType: 'add' };
    setValue: AdForm['setValue'];
  };
  [Route.EDIT_PACKAGES]: { id?: string; analyticsLocation?: string; packageLabel?: string; renew?: boolean };
  [Route.HIGHLIGHT_AD]: { id?: string };
  [Route.PAY_AD]: FlowParams & {
    analyticsLocation?: string;
    /** What the publication is reported as; "ad_publish" without it. */
    analyticsEvent?: string;
    /** One that was offered, or the advert's own, which has a `name` in place of `id` and `alias`. */
    selectedPackage?: {
      id?: string | null;
      alias?: PackageAlias | null;
      name?: PackageAlias | null;
      /** In cents. */
      price?: number | null;
      autoRepublish?: { totalCount?: number | null; enable?: boolean | null } | null;
    } | null;
    /** Whether the chosen package is renewed by itself. */
    renew?: boolean;
    /** There are packages to choose from. */
    isMultiPackages?: boolean;
    /** The screen on which the advert was begun. */
    from?: Route;
  };
  [Route.CREDIT_CARD_REPLENISHMENT]: {
    /** Without one a new card pays. */
    cardId?: string;
    /** The provider that keeps the card, as "platon". */
    cardType?: string;
    /** The payment page's, as a translation key. */
    title?: string;
  };
  [Route.PLATON_WEB_SERVICE]: {
    cardId?: string;
    cardType?: string;
    /** In lei. */
    cardAmount?: number;
    email?: string;
    title?: string;
  };
  [Route.CADASTRAL_BUY]: {
    id?: string;
    /** One that was bought earlier. */
    report?: string;
  };
  [Route.AUTO_REPUBLICATION_LIST]: FlowParams & {
    /** The week that was edited is the one to begin. */
    business?: boolean;
  };
  [Route.AUTO_REPUBLICATION_PREVIEW]: { items: FinishedAdvert[] };
  [Route.BLOCK_ADS]: { id?: string };
  [Route.WIDE_CARD]: { id?: string };
  [Route.BOOSTER_PREVIEW]: { adId: string };
  /** Amounts in lei, the period in days. */
  [Route.MY_AD_BOOSTER_CONFIRM]: FlowParams & {
    dailyLimit: number;
    clickPrice: number;
    period: number;
    republish: boolean;
  };
  [Route.PRODUCT_CONFIRM]: FlowParams & {
    /** In days. */
    duration: number;
    productId: string;
    labelId?: number | null;
    /** Which highlight. */
    selectedProductAlias?: string;
    productType: Ad_ProductType;
  };
  [Route.PREVIEW_FINAL]: { adId: string };

  /** `screen` and `params` choose the tab. */
  [Route.AD_STATISTIC]: { id: string; screen?: Route; params?: { id: string } };
  [Route.AD_STATISTIC_SIMPLE]: { id: string };
  [Route.AD_STATISTIC_BOOSTER]: { id: string };
  /** With a metric of the booster the day is the booster's. */
  [Route.AD_STATISTIC_DAY]: { id: string; date: string; type?: BoosterStatisticsDataEnum };
  [Route.AD_EVENT_HISTORY]: { id: string };
  [Route.HISTORY_EVENT_DETAILS]: PastEvent & { date?: number | string | null };
  [Route.HISTORY_EVENT]: PastEvent & { date?: string };

  [Route.LOGIN]: { registration?: boolean; onCompleted?: () => void };
  [Route.MULTI_ACCOUNTING]: { onCompleted?: () => void };
  [Route.SESSION_EXPIRED]: { login?: string };
  /** Only while the header above them is in its edit mode. */
  [Route.EMAIL]: { editMode?: boolean };
  [Route.PHONE_NUMBERS]: { editMode?: boolean };
  [Route.PHONE_CONFIRMATION]: { step?: 1 | 2; phone?: AccountPhone };
  [Route.SETTINGS]: { isUpdateNeeded?: boolean };
  [Route.INCOMING_TRANSACTIONS]: TransactionParams;
  [Route.OUTGOING_TRANSACTIONS]: TransactionParams;
  /** The activation token of a link. */
  [Route.VIBER_BOT]: { token: string };

  [Route.BLOG_ELEMENT]: {
    /** The article's id; links also give other names for it. */
    itemId?: string;
    /** What follows "/blog/" in its address. */
    url?: string;
  };
  [Route.PROJECT_POLICY_PAGE]: {
    path?: string;
    /** A translation key. */
    title?: string;
    anchor?: string;
  };
  [Route.WEB_VIEW]: {
    url: string;
    title?: string;
    /** The page needs to know who the user is. */
    withSignIn?: boolean;
  };
  [Route.SUPER_APPS_SCREEN]: WebAppParams;
  [Route.BUSINESS_TARIFFS]: WebAppParams;
  /** All texts are translation keys. */
  [Route.SUCCESS_PAGE]: {
    headerTitle: string;
    noBack?: boolean;
    type: 'success' | (string & {});
    pageTitle: string;
    pageDescription: string;
    /** Lei that a card added to the wallet. */
    cardAmount?: number;
    buttonText: string;
    /** Runs after the page has closed. */
    onCompleted?: () => void;
  };
}

export type ParamsOf<Name> = Name extends keyof ScreenParams ? ScreenParams[Name] : Record<never, never>;
