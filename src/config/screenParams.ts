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
  /** The advert's id in links to the site's own advert pages. */
  externalId?: string;
  analyticsLocation?: string;
  /** File names, shown while the advert loads. */
  images?: string[];
  /** The card's index in its list. */
  index?: number;
  /** The link or push notification that opened the screen. */
  openedBy?: string;
};

type FilterParams = { filter: Filter };

/** What the first screen of a paid flow passes to its confirmation. */
export type FlowParams = {
  adIds?: string[];
  /** Called when the user removes an advert's card. */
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

/** The parameters of each screen. A route that is missing here takes none. */
export interface ScreenParams {
  [Route.SUBCATEGORY_AD]: AdvertParams;
  [Route.SUBCATEGORY_AD_WITHOUT_LANG]: AdvertParams;
  [Route.SUBCATEGORY_AD_PHOTO]: {
    /** Addresses. */
    imageItems: string[];
    /** The picture shown first, counted from one. */
    sliderIndex: number;
    /** Called when the user turns to another picture. */
    setSliderIndex?: (index: number) => void;
    imagesLoadingCache?: ImagesLoadingCache;
  };
  [Route.PHONES_TO_CALL_MODAL]: { phones: string[] };
  [Route.MAP_AD_VIEW]: { centerCoordinates: Position; tooltipText?: string; polygonCoordinates?: Position[] };

  [Route.SELLER_PROFILE]: { userLogin: string; screen?: 'ads' | 'reviews' | 'contacts' };
  [Route.COMPANY_PAGE]: { companyId: string };
  [Route.LIMIT_FAVOURITES]: { location?: string };
  /** The subscription as it was when the sheet opened. */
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
    /** The part of the site's address after "/list/" or "/category/". */
    categoryFullUrl?: string;
    filters?: Ads_FiltersValue[];
    searchQuery?: string;
    /** The site's name for the order of the results. */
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
    /** The found message if `type` is "search". Otherwise it isn't the id of a message. */
    msgId?: number | string | null;
    /** Whether the last message has been read. Only given by the list of conversations. */
    isNotReaded?: boolean;
    /** The last message that the list of conversations knows. */
    updatedId?: number | null;
    topic?: { topicId: string; topicType: 'ad'; topicTitle: string; topicUrl: string };
    channelId?: string;
  };

  [Route.AD_CREATION_SELECT_CATEGORY]: { location?: string; category?: string };
  [Route.AD_CREATION_SELECT_SUBCATEGORY]: { location?: string };
  [Route.CREATION_DROP_DOWN_PAGE]: {
    /** The user chooses from the options of its feature. */
    field: AdFormControl;
    /** "" if nothing is selected. */
    selectedValue: string | number;
    /** The advert has no place on the map, because the request for its town failed. */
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
    /** The event that reports the publication, by default "ad_publish". */
    analyticsEvent?: string;
    /** An offered package, or the advert's current one, which has a `name` instead of `id` and `alias`. */
    selectedPackage?: {
      id?: string | null;
      alias?: PackageAlias | null;
      name?: PackageAlias | null;
      /** In cents. */
      price?: number | null;
      autoRepublish?: { totalCount?: number | null; enable?: boolean | null } | null;
    } | null;
    /** Whether the chosen package is renewed automatically. */
    renew?: boolean;
    /** Whether there are several packages to choose from. */
    isMultiPackages?: boolean;
    /** The screen from which the advert was created. */
    from?: Route;
  };
  [Route.CREDIT_CARD_REPLENISHMENT]: {
    /** The saved card that pays. Missing for a new card. */
    cardId?: string;
    /** The provider that stores the card, such as "platon". */
    cardType?: string;
    /** The payment page's title, as a translation key. */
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
    /** A report that the user has bought earlier. */
    report?: string;
  };
  [Route.AUTO_REPUBLICATION_LIST]: FlowParams & {
    /** Whether to start the week from the editor, which can differ by day. */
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
    /** The chosen highlight. */
    selectedProductAlias?: string;
    productType: Ad_ProductType;
  };
  [Route.PREVIEW_FINAL]: { adId: string };

  /** `screen` and `params` choose the tab. */
  [Route.AD_STATISTIC]: { id: string; screen?: Route; params?: { id: string } };
  [Route.AD_STATISTIC_SIMPLE]: { id: string };
  [Route.AD_STATISTIC_BOOSTER]: { id: string };
  /** With `type`, shows that metric of the booster instead of the views. */
  [Route.AD_STATISTIC_DAY]: { id: string; date: string; type?: BoosterStatisticsDataEnum };
  [Route.AD_EVENT_HISTORY]: { id: string };
  [Route.HISTORY_EVENT_DETAILS]: PastEvent & { date?: number | string | null };
  [Route.HISTORY_EVENT]: PastEvent & { date?: string };

  [Route.LOGIN]: { registration?: boolean; onCompleted?: () => void };
  [Route.MULTI_ACCOUNTING]: { onCompleted?: () => void };
  [Route.SESSION_EXPIRED]: { login?: string };
  /** `editMode` is set while the header of the tabs is in its edit mode. */
  [Route.EMAIL]: { editMode?: boolean };
  [Route.PHONE_NUMBERS]: { editMode?: boolean };
  [Route.PHONE_CONFIRMATION]: { step?: 1 | 2; phone?: AccountPhone };
  [Route.SETTINGS]: { isUpdateNeeded?: boolean };
  [Route.INCOMING_TRANSACTIONS]: TransactionParams;
  [Route.OUTGOING_TRANSACTIONS]: TransactionParams;
  /** The activation token of a link. */
  [Route.VIBER_BOT]: { token: string };

  [Route.BLOG_ELEMENT]: {
    /** The article's id. Links may also have the name of the article here. */
    itemId?: string;
    /** The part of its address after "/blog/". */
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
    /** Whether the page gets the user's token. */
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
