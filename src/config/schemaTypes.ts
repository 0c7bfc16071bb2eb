// Written by `npm run codegen`: change the .graphql files instead.
/* eslint-disable */
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** Any JSON value. The member descriptions of `FeatureType` give the shape for each type of feature. */
  JSON: { input: unknown; output: unknown; }
  /** A moment as whole seconds since 1970: a number, or its digits as text. */
  UnixTime: { input: number | string; output: number | string; }
};

export type Query = {
  __typename?: 'Query';
  /** The category named by `id`, or the root of the catalogue for `id` 0 or no `id`; its `categories` are the children. */
  categoryTree?: Maybe<Category>;
  category?: Maybe<Category>;
  /** The categories that hold adverts for a search text, with their counts. */
  categoriesWithCounters?: Maybe<Ads_CategoriesWithCountersResponse>;
  suggestions?: Maybe<Ads_SuggestionsResponse>;
  /** One feature with its options, narrowed by the chosen option of the parent feature and by a text. */
  feature?: Maybe<Feature>;
  /** The form description for a subcategory, with the stored values when an advert is edited. */
  getAdForm?: Maybe<Ad_Form>;
  /** The packages on offer for an advert or a subcategory, without the free basic package. */
  getPackages?: Maybe<Ad_PackagesResponse>;
  freeAdRestriction?: Maybe<Ad_FreeAdRestriction>;
  /** The signed-in user's own account. */
  myAccount?: Maybe<Accounts_MyAccount>;
  searchAds?: Maybe<Ads_SearchResponse>;
  clusters?: Maybe<Geo_ClustersResponse>;
  /** The adverts behind one cluster of the map. */
  buildingAds?: Maybe<Geo_BuildingAdsResponse>;
  infiniteScrollAds?: Maybe<InfinityScrollResponse>;
  banners?: Maybe<BannersListResponse>;
  /** Promoted adverts, drawn at random on every request. */
  boostersRandomChunks?: Maybe<Booster_ChunksResponse>;
  recommendations?: Maybe<Recommendations_RecommendationsResponse>;
  advert?: Maybe<Advert>;
  getAdsByIds?: Maybe<Ad_AdsResponse>;
  adViews?: Maybe<Views_AdViews>;
  getMainCurrenciesRates?: Maybe<Rates_MainCurrenciesRatesResponse>;
  complaints_ReasonsList?: Maybe<Complaints_ReasonsResponse>;
  /** `input` is the login. */
  getAccountByLogin?: Maybe<Account>;
  /** `input` is the user id. */
  getAccountById?: Maybe<Account>;
  profile?: Maybe<Profile_Profile>;
  ownProfile?: Maybe<Profile_Profile>;
  /** `input` is the user id. */
  userPhoneNumbers?: Maybe<Accounts_PhoneNumbersResponse>;
  profileAds?: Maybe<Ads_ProfileResponse>;
  /** A new tracking id for a device that has none. */
  getUserTrackingID?: Maybe<UserTracking>;
  cabinetAds?: Maybe<Ads_CabinetResponse>;
  adsViews?: Maybe<Views_AdsViewsResponse>;
  getAdProductSettings?: Maybe<Ad_ProductSettingsResponse>;
  productInfo?: Maybe<Ad_ProductInfoResponse>;
  multiProductInfo?: Maybe<Ad_ProductInfoResponse>;
  /** One entry per advert asked for. */
  getBoostersSettings?: Maybe<Ad_BoostersSettingsResponse>;
  adsViewsStats?: Maybe<ViewsStatsResponse>;
  /** How often adverts stand in favourites: one entry per advert, in the order of the ids. */
  favoritesCounter?: Maybe<Favorites_CounterResponse>;
  boosterAdStats?: Maybe<Booster_AdStatsResponse>;
  ownEvents?: Maybe<OwnEventsResponse>;
  userViews?: Maybe<Views_ListViewsResponse>;
  ownSearchQueries?: Maybe<OwnSearchQueriesResponse>;
  favorites?: Maybe<Favorites_ListResponse>;
  /** The ids of all the user's favourite adverts. */
  ownFavorites?: Maybe<Favorites_OwnResponse>;
  checkFavorites?: Maybe<Favorites_CheckResponse>;
  subscriptions?: Maybe<Subscriptions_ListResponse>;
  /** Null when the user has no such subscription. */
  subscriptionExists?: Maybe<Subscriptions_SubscriptionTavlo>;
  reviewsTopic?: Maybe<Reviews_Topic>;
  reviewsList?: Maybe<Reviews_ListResponse>;
};


export type QueryCategoryTreeArgs = {
  input: GetCategoryTreeRequestInput;
};


export type QueryCategoryArgs = {
  input: GetCategoryRequestInput;
};


export type QueryCategoriesWithCountersArgs = {
  input: Ads_CategoriesWithCountersInput;
};


export type QuerySuggestionsArgs = {
  input?: InputMaybe<Ads_SuggestionsInput>;
};


export type QueryFeatureArgs = {
  input: FeatureRequestInput;
};


export type QueryGetAdFormArgs = {
  input?: InputMaybe<Ad_GetAdFormInput>;
};


export type QueryGetPackagesArgs = {
  input?: InputMaybe<Ad_GetPackagesInput>;
};


export type QueryFreeAdRestrictionArgs = {
  input?: InputMaybe<Ad_FreeAdRestrictionInput>;
};


export type QuerySearchAdsArgs = {
  input: Ads_SearchInput;
};


export type QueryClustersArgs = {
  input: Geo_ClustersInput;
};


export type QueryBuildingAdsArgs = {
  input: Geo_BuildingAdsInput;
};


export type QueryInfiniteScrollAdsArgs = {
  input: Ads_InfinitScrollInput;
};


export type QueryBannersArgs = {
  input: BannersListRequestInput;
};


export type QueryBoostersRandomChunksArgs = {
  input: Booster_ViewRequestInput;
};


export type QueryRecommendationsArgs = {
  input: Recommendations_RecommendationsInput;
};


export type QueryAdvertArgs = {
  input: AdvertInput;
};


export type QueryGetAdsByIdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type QueryAdViewsArgs = {
  input: Views_AdViewsRequestInput;
};


export type QueryComplaints_ReasonsListArgs = {
  input: Complaints_GetReasonsRequestInput;
};


export type QueryGetAccountByLoginArgs = {
  input: Scalars['String']['input'];
};


export type QueryGetAccountByIdArgs = {
  input: Scalars['String']['input'];
};


export type QueryProfileArgs = {
  input: Profile_GetProfileRequestInput;
};


export type QueryUserPhoneNumbersArgs = {
  input: Scalars['String']['input'];
};


export type QueryProfileAdsArgs = {
  input?: InputMaybe<Ads_ProfileInput>;
};


export type QueryCabinetAdsArgs = {
  input?: InputMaybe<Ads_CabinetInput>;
};


export type QueryAdsViewsArgs = {
  input: Views_AdsViewsRequestInput;
};


export type QueryGetAdProductSettingsArgs = {
  input?: InputMaybe<Ad_ProductSettingsInput>;
};


export type QueryProductInfoArgs = {
  input?: InputMaybe<Ad_ProductInfoInput>;
};


export type QueryMultiProductInfoArgs = {
  input?: InputMaybe<Ad_MultiProductInfoInput>;
};


export type QueryGetBoostersSettingsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type QueryAdsViewsStatsArgs = {
  input: ViewsStatsInput;
};


export type QueryFavoritesCounterArgs = {
  input: Favorites_CounterRequestInput;
};


export type QueryBoosterAdStatsArgs = {
  input: ViewsStatsInput;
};


export type QueryOwnEventsArgs = {
  input: OwnEventsRequest;
};


export type QueryUserViewsArgs = {
  input: Views_ListViewsRequest;
};


export type QueryOwnSearchQueriesArgs = {
  input: OwnSearchQueriesRequest;
};


export type QueryFavoritesArgs = {
  input: Favorites_ListRequestInput;
};


export type QueryCheckFavoritesArgs = {
  input: Favorites_CheckRequestInput;
};


export type QuerySubscriptionsArgs = {
  input: Subscriptions_ListRequestInput;
};


export type QuerySubscriptionExistsArgs = {
  input: Subscriptions_ExistsRequestInput;
};


export type QueryReviewsTopicArgs = {
  input: Reviews_GetTopicRequestInput;
};


export type QueryReviewsListArgs = {
  input: Reviews_ListRequestInput;
};

export type Mutation = {
  __typename?: 'Mutation';
  /** Registers that the user looked at a category. */
  viewedCategory?: Maybe<Scalars['Boolean']['output']>;
  /** Creates an advert, or changes the one named by `id`. */
  upsertAd?: Maybe<Advert>;
  upsertDraftAd?: Maybe<Advert>;
  /** Checks one text or picture before the advert is saved. */
  adPremoderate?: Maybe<AutoModeration_PremoderationResponse>;
  /** Takes the token of a chunk that was shown. */
  registerBoosterImpressions?: Maybe<Scalars['Boolean']['output']>;
  /** Takes the click token of the pressed advert. */
  registerBoosterClick?: Maybe<Booster_Click>;
  /** Takes the token of recommendations that were shown. */
  registerRecommendedImpressions?: Maybe<Scalars['Boolean']['output']>;
  /** Takes the click token of the pressed advert. */
  registerRecommendedClick?: Maybe<Recommendations_Click>;
  /** Counts a view; true when it was counted. */
  upsertView?: Maybe<Scalars['Boolean']['output']>;
  /** Adds the advert to the viewing history of the user or of the tracking id. */
  viewedAd?: Maybe<Scalars['Boolean']['output']>;
  addComplaint?: Maybe<Complaints_Complaint>;
  upsertProfile?: Maybe<Profile_Profile>;
  deleteAds?: Maybe<Scalars['Boolean']['output']>;
  hideAds?: Maybe<Ad_AdsResponse>;
  showAds?: Maybe<Ad_AdsResponse>;
  /** Buys a label or a highlighting for one advert, paid from the wallet; also changes the label that is running. */
  buyAdProduct?: Maybe<Ad_AdWithTransactionResponse>;
  stopAdProduct?: Maybe<Advert>;
  /** Starts a package or changes its renewal, paid from the wallet. */
  upsertPackage?: Maybe<Ad_AdWithTransactionResponse>;
  stopPackage?: Maybe<Advert>;
  /** Pays the unpaid package of an advert. */
  payPackage?: Maybe<Ad_AdWithTransactionResponse>;
  /** Pays the publication of an advert. */
  publish?: Maybe<Ad_AdWithTransactionResponse>;
  republish?: Maybe<Ad_AdWithTransactionResponse>;
  republishAds?: Maybe<Ad_AdsWithTransactionsResponse>;
  startAutoRepublishAds?: Maybe<Ad_AdsResponse>;
  stopAutoRepublishAds?: Maybe<Ad_AdsResponse>;
  upsertBoosters?: Maybe<Ad_BoostersResponse>;
  stopBoosters?: Maybe<Ad_BoostersResponse>;
  /** Clears the viewing history. */
  deleteViews?: Maybe<Scalars['Boolean']['output']>;
  /** Clears the search history. */
  clearOwnSearchQueries?: Maybe<Scalars['Boolean']['output']>;
  upsertFavorite?: Maybe<Favorites_Favorite>;
  deleteFavorites?: Maybe<Scalars['Boolean']['output']>;
  /** Creates a subscription when `id` is null or absent, else changes that one. */
  upsertSubscription?: Maybe<Subscriptions_SubscriptionTavlo>;
  updateSubscriptions?: Maybe<Subscriptions_UpdateManyResponse>;
  deleteSubscription?: Maybe<Scalars['Boolean']['output']>;
  deleteSubscriptions?: Maybe<Scalars['Boolean']['output']>;
  upsertReview?: Maybe<Reviews_Review>;
  /** True when the signed-in user's review of the topic was deleted. */
  deleteReview?: Maybe<Scalars['Boolean']['output']>;
  insertReaction?: Maybe<Reviews_Review>;
  upsertResponse?: Maybe<Reviews_Review>;
  deleteResponse?: Maybe<Reviews_Review>;
  /** Opens or closes the signed-in user's profile to reviews. */
  updateUserPolicy?: Maybe<Reviews_UserPolicy>;
};


export type MutationViewedCategoryArgs = {
  input: Views_CreatCategoryViewInput;
};


export type MutationUpsertAdArgs = {
  input?: InputMaybe<Ad_AdInput>;
};


export type MutationUpsertDraftAdArgs = {
  input?: InputMaybe<Ad_AdInput>;
};


export type MutationAdPremoderateArgs = {
  input: AutoModeration_AdForPremoderationInput;
};


export type MutationRegisterBoosterImpressionsArgs = {
  input: Booster_RegisterTokenRequestInput;
};


export type MutationRegisterBoosterClickArgs = {
  input: Booster_RegisterTokenRequestInput;
};


export type MutationRegisterRecommendedImpressionsArgs = {
  input: Recommendations_TokenRequestInput;
};


export type MutationRegisterRecommendedClickArgs = {
  input: Recommendations_TokenRequestInput;
};


export type MutationUpsertViewArgs = {
  input: Views_UpsertViewRequest;
};


export type MutationViewedAdArgs = {
  input: Views_CreateAdViewInput;
};


export type MutationAddComplaintArgs = {
  input: Complaints_CreateComplaintInput;
};


export type MutationUpsertProfileArgs = {
  input: Profile_UpsertProfileRequestInput;
};


export type MutationDeleteAdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationHideAdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationShowAdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationBuyAdProductArgs = {
  input?: InputMaybe<Ad_BuyAdProductInput>;
};


export type MutationStopAdProductArgs = {
  input?: InputMaybe<Ad_StopProductInput>;
};


export type MutationUpsertPackageArgs = {
  input?: InputMaybe<Ad_UpsertPackageInput>;
};


export type MutationStopPackageArgs = {
  input?: InputMaybe<Ad_StopPackageInput>;
};


export type MutationPayPackageArgs = {
  input?: InputMaybe<AdvertInput>;
};


export type MutationPublishArgs = {
  input?: InputMaybe<AdvertInput>;
};


export type MutationRepublishArgs = {
  input?: InputMaybe<AdvertInput>;
};


export type MutationRepublishAdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationStartAutoRepublishAdsArgs = {
  input?: InputMaybe<Ad_StartAutoRepublishAdsInput>;
};


export type MutationStopAutoRepublishAdsArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationUpsertBoostersArgs = {
  input?: InputMaybe<Ad_UpsertBoostersInput>;
};


export type MutationStopBoostersArgs = {
  input?: InputMaybe<Ad_AdIDsInput>;
};


export type MutationUpsertFavoriteArgs = {
  input: Favorites_UpsertRequestInput;
};


export type MutationDeleteFavoritesArgs = {
  input: Favorites_DeleteRequestInput;
};


export type MutationUpsertSubscriptionArgs = {
  input: Subscriptions_UpsertRequestInput;
};


export type MutationUpdateSubscriptionsArgs = {
  input: Subscriptions_SubscriptionUpdateManyRequestInput;
};


export type MutationDeleteSubscriptionArgs = {
  input: Common_ItemIdInt32Input;
};


export type MutationDeleteSubscriptionsArgs = {
  input: Subscriptions_SubscriptionIdsRequestInput;
};


export type MutationUpsertReviewArgs = {
  input: Reviews_UpsertRequestInput;
};


export type MutationDeleteReviewArgs = {
  input: Reviews_DeleteRequestInput;
};


export type MutationInsertReactionArgs = {
  input: Reviews_InsertReactionRequestInput;
};


export type MutationUpsertResponseArgs = {
  input: Reviews_UpsertResponseRequestInput;
};


export type MutationDeleteResponseArgs = {
  input: Reviews_DeleteResponseRequestInput;
};


export type MutationUpdateUserPolicyArgs = {
  input: Reviews_UpdateUserPolicyRequestInput;
};

/** How a date field is worked out; the value comes back as `UnixTime` whatever is asked. */
export type DatetimeFormat = {
  timezone?: InputMaybe<Scalars['String']['input']>;
  getDiff?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Common_PaginationInput = {
  skip?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
};

export type Common_ItemIdInt32Input = {
  id?: InputMaybe<Scalars['Int']['input']>;
};

export enum Common_Sort {
  Ascending = 'ASCENDING',
  Descending = 'DESCENDING',
  SortUnspecified = 'SORT_UNSPECIFIED'
}

/** Language and region codes; no field uses them. */
export enum Common_Locale {
  EnUs = 'en_US',
  RoRo = 'ro_RO',
  RuRu = 'ru_RU'
}

export enum I18NEnum {
  Code = 'CODE',
  I18NEnumUnspecified = 'I18N_ENUM_UNSPECIFIED',
  Ro = 'RO',
  Ru = 'RU'
}

/** A translated text. */
export type I18NTr = {
  __typename?: 'I18NTr';
  /** The text in the language of the request's `lang` header. */
  translated?: Maybe<Scalars['String']['output']>;
  i18n?: Maybe<I18NKey>;
};

/** A text in both languages. */
export type I18NKey = {
  __typename?: 'I18NKey';
  /** The translation key. */
  key?: Maybe<Scalars['String']['output']>;
  ro?: Maybe<Scalars['String']['output']>;
  ru?: Maybe<Scalars['String']['output']>;
};

/** Components `r`, `g` and `b` from 0 to 255, opacity `a` from 0 to 1. */
export type Common_Color = {
  __typename?: 'Common_Color';
  r: Scalars['Int']['output'];
  g: Scalars['Int']['output'];
  b: Scalars['Int']['output'];
  a: Scalars['Float']['output'];
};

export type Gradient = {
  __typename?: 'Gradient';
  from?: Maybe<Common_Color>;
  to?: Maybe<Common_Color>;
  position?: Maybe<Scalars['Float']['output']>;
  rotation?: Maybe<Scalars['Float']['output']>;
};

export type Common_Timestamp = {
  __typename?: 'Common_Timestamp';
  /** Seconds since 1970. */
  seconds?: Maybe<Scalars['Int']['output']>;
  nanos?: Maybe<Scalars['Int']['output']>;
};

/** Units of numeric values, the three currencies among them: `UNIT_MDL`, `UNIT_EUR`, `UNIT_USD`. */
export enum Unit {
  Unit_1000Characters = 'UNIT_1000_CHARACTERS',
  UnitAmpere = 'UNIT_AMPERE',
  UnitAre = 'UNIT_ARE',
  UnitBal = 'UNIT_BAL',
  UnitCelsius = 'UNIT_CELSIUS',
  UnitCentimeter = 'UNIT_CENTIMETER',
  UnitCentimeterCube = 'UNIT_CENTIMETER_CUBE',
  UnitCharacter = 'UNIT_CHARACTER',
  UnitCubicMetersPerHour = 'UNIT_CUBIC_METERS_PER_HOUR',
  UnitDay = 'UNIT_DAY',
  UnitDecibel = 'UNIT_DECIBEL',
  UnitEur = 'UNIT_EUR',
  UnitFloor = 'UNIT_FLOOR',
  UnitGigabit = 'UNIT_GIGABIT',
  UnitGigabyte = 'UNIT_GIGABYTE',
  UnitGram = 'UNIT_GRAM',
  UnitHectare = 'UNIT_HECTARE',
  UnitHorsepower = 'UNIT_HORSEPOWER',
  UnitHour = 'UNIT_HOUR',
  UnitInch = 'UNIT_INCH',
  UnitItem = 'UNIT_ITEM',
  UnitKilogram = 'UNIT_KILOGRAM',
  UnitKilometer = 'UNIT_KILOMETER',
  UnitKmH = 'UNIT_KM_H',
  UnitLiter = 'UNIT_LITER',
  UnitLiterPerMinute = 'UNIT_LITER_PER_MINUTE',
  UnitM3 = 'UNIT_M3',
  UnitMdl = 'UNIT_MDL',
  UnitMegabyte = 'UNIT_MEGABYTE',
  UnitMegahertz = 'UNIT_MEGAHERTZ',
  UnitMegapixel = 'UNIT_MEGAPIXEL',
  UnitMeter = 'UNIT_METER',
  UnitMeterSquare = 'UNIT_METER_SQUARE',
  UnitMile = 'UNIT_MILE',
  UnitMillilitre = 'UNIT_MILLILITRE',
  UnitMillimeter = 'UNIT_MILLIMETER',
  UnitMonth = 'UNIT_MONTH',
  UnitMpa = 'UNIT_MPA',
  UnitNegative = 'UNIT_NEGATIVE',
  UnitPage = 'UNIT_PAGE',
  UnitPagePerMinute = 'UNIT_PAGE_PER_MINUTE',
  UnitPair = 'UNIT_PAIR',
  UnitPiece = 'UNIT_PIECE',
  UnitPositive = 'UNIT_POSITIVE',
  UnitProject = 'UNIT_PROJECT',
  UnitService = 'UNIT_SERVICE',
  UnitSet = 'UNIT_SET',
  UnitSteamFlow = 'UNIT_STEAM_FLOW',
  UnitTb = 'UNIT_TB',
  UnitTon = 'UNIT_TON',
  UnitUnspecified = 'UNIT_UNSPECIFIED',
  UnitUsd = 'UNIT_USD',
  UnitWatt = 'UNIT_WATT',
  UnitWeek = 'UNIT_WEEK',
  UnitX = 'UNIT_X'
}

export type Advert = {
  __typename?: 'Advert';
  id: Scalars['String']['output'];
  /** An expired advert keeps its state; `isExpired` tells. */
  state?: Maybe<Ad_State>;
  isExpired?: Maybe<Scalars['Boolean']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  posted?: Maybe<Scalars['UnixTime']['output']>;
  /** The last republication. */
  reseted?: Maybe<Scalars['UnixTime']['output']>;
  expire?: Maybe<Scalars['UnixTime']['output']>;
  owner?: Maybe<Account>;
  moderation?: Maybe<Ad_Moderation>;
  subCategory?: Maybe<Category>;
  /** The characteristics blocks of the advert page, in display order. */
  groups?: Maybe<Array<Ad_ViewControlGroup>>;
  /** The publication package; an advert without one has the free basic package. */
  package?: Maybe<Package>;
  autoRepublish?: Maybe<Ad_AutoRepublishSettingsView>;
  /** The value of one feature; null when the advert has none. */
  feature?: Maybe<FeatureValue>;
  /** Asked for `BOOSTER`; null when the advert has none. */
  product?: Maybe<ProductSettings>;
  /** Asked for `LABEL`, `FRAME`, `ANIMATION` and `ANIMATION_AND_FRAME`; null when the advert has none. */
  displayProduct?: Maybe<DisplayProduct>;
};


export type AdvertPostedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type AdvertResetedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type AdvertExpireArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type AdvertGroupsArgs = {
  placement?: InputMaybe<ViewPlacement>;
};


export type AdvertFeatureArgs = {
  id: Scalars['Int']['input'];
};


export type AdvertProductArgs = {
  alias: ProductEnum;
};


export type AdvertDisplayProductArgs = {
  alias: ProductEnum;
};

export enum Ad_State {
  AdStateBlocked = 'AD_STATE_BLOCKED',
  AdStateDraft = 'AD_STATE_DRAFT',
  AdStateHidden = 'AD_STATE_HIDDEN',
  AdStateNeedPay = 'AD_STATE_NEED_PAY',
  AdStatePreModeration = 'AD_STATE_PRE_MODERATION',
  AdStatePublic = 'AD_STATE_PUBLIC',
  AdStateRemoved = 'AD_STATE_REMOVED',
  AdStateUnspecified = 'AD_STATE_UNSPECIFIED'
}

/** The kind of a row in an advert list; no field uses it, the client marks its placeholder rows with it. */
export enum Ad_Type {
  AdTypeStandard = 'AD_TYPE_STANDARD',
  AdTypeUnspecified = 'AD_TYPE_UNSPECIFIED'
}

/** The client that a request comes from. */
export enum Ad_Source {
  AdSourceAndroid = 'AD_SOURCE_ANDROID',
  AdSourceApi = 'AD_SOURCE_API',
  AdSourceDesktop = 'AD_SOURCE_DESKTOP',
  AdSourceIos = 'AD_SOURCE_IOS',
  AdSourceMobile = 'AD_SOURCE_MOBILE'
}

export enum ViewPlacement {
  ViewUnspecified = 'VIEW_UNSPECIFIED'
}

export type Ad_Moderation = {
  __typename?: 'Ad_Moderation';
  status?: Maybe<Scalars['String']['output']>;
  /** Each value is also a translation key. */
  blockReasons?: Maybe<Array<BlockReason>>;
  blockReasonIllegal?: Maybe<Scalars['String']['output']>;
  /** Where moderation moved the advert. */
  transferCategories?: Maybe<Ad_TransferCategories>;
};

export enum BlockReason {
  BlockReasonIrrelevantCategory = 'BLOCK_REASON_IRRELEVANT_CATEGORY',
  BlockReasonCommercialAd = 'BLOCK_REASON_COMMERCIAL_AD',
  BlockReasonContactsMismatch = 'BLOCK_REASON_CONTACTS_MISMATCH',
  BlockReasonInvalidTitle = 'BLOCK_REASON_INVALID_TITLE',
  BlockReasonIllegal = 'BLOCK_REASON_ILLEGAL',
  BlockReasonPhoneNotSet = 'BLOCK_REASON_PHONE_NOT_SET',
  BlockReasonBrandMismatch = 'BLOCK_REASON_BRAND_MISMATCH',
  BlockReasonMixedAdType = 'BLOCK_REASON_MIXED_AD_TYPE',
  BlockReasonMainPhoto = 'BLOCK_REASON_MAIN_PHOTO',
  BlockReasonTags = 'BLOCK_REASON_TAGS',
  BlockReasonDuplicateAd = 'BLOCK_REASON_DUPLICATE_AD',
  BlockReasonUnspecified = 'BLOCK_REASON_UNSPECIFIED'
}

export type Ad_TransferCategories = {
  __typename?: 'Ad_TransferCategories';
  categoryId?: Maybe<Scalars['Int']['output']>;
  subcategoryId?: Maybe<Scalars['Int']['output']>;
  groupId?: Maybe<Scalars['Int']['output']>;
};

export type FeatureValue = {
  __typename?: 'FeatureValue';
  /** The feature id. */
  id: Scalars['Int']['output'];
  type?: Maybe<FeatureType>;
  /** The shape follows `type`. */
  value?: Maybe<Scalars['JSON']['output']>;
};

/** The type of a feature. Each description gives the shape of `value`, and in brackets how `upsertAd` takes it where that differs. */
export enum FeatureType {
  /** `{translated}` in an advert, `{ro, ru, en}` in the form [`{ro, ru, en}`] */
  FeatureBody = 'FEATURE_BODY',
  /** true or false */
  FeatureBoolean = 'FEATURE_BOOLEAN',
  /** `{phone_numbers: [digits as text], without_number: boolean}` */
  FeatureContacts = 'FEATURE_CONTACTS',
  /** a number */
  FeatureFloat = 'FEATURE_FLOAT',
  /** `{value: number, unit: Unit}` */
  FeatureFloatUnit = 'FEATURE_FLOAT_UNIT',
  /** a list of file names on the media host, the cover first */
  FeatureImages = 'FEATURE_IMAGES',
  /** a whole number */
  FeatureInt = 'FEATURE_INT',
  /** a list of whole numbers */
  FeatureIntArray = 'FEATURE_INT_ARRAY',
  /** `{value: whole number, unit: Unit}` */
  FeatureIntUnit = 'FEATURE_INT_UNIT',
  /** `{lat, lon, zoom, bearing, pitch}` */
  FeatureMapPoint = 'FEATURE_MAP_POINT',
  /** `{id, value: option id, translated: option title}` [the option id alone] */
  FeatureOfferType = 'FEATURE_OFFER_TYPE',
  /** `{id, value: option id, translated: option title}` [the option id alone] */
  FeatureOptions = 'FEATURE_OPTIONS',
  /** `{value: number, unit: Unit, mode: PriceMode, measurement: Unit, bargain: boolean, down_payment: number}`, or -1 for no price */
  FeaturePrice = 'FEATURE_PRICE',
  /** a list of texts */
  FeatureStringArray = 'FEATURE_STRING_ARRAY',
  /** a text */
  FeatureText = 'FEATURE_TEXT',
  /** `{translated}` in an advert, `{ro, ru, en}` in the form [`{ro, ru, en}`] */
  FeatureTitle = 'FEATURE_TITLE',
  FeatureUnspecified = 'FEATURE_UNSPECIFIED',
  /** `{videos: [{thumbnail_url, video_url}]}` */
  FeatureVideos = 'FEATURE_VIDEOS'
}

/** The mode of a price: fixed, or a starting price per `measurement`. */
export enum PriceMode {
  PmFixed = 'PM_FIXED',
  PmFrom = 'PM_FROM',
  PmUnspecified = 'PM_UNSPECIFIED'
}

export type Ad_ViewControlGroup = {
  __typename?: 'Ad_ViewControlGroup';
  title?: Maybe<Scalars['String']['output']>;
  controls?: Maybe<Array<Ad_ViewControl>>;
};

/** One characteristic of an advert. */
export type Ad_ViewControl = {
  __typename?: 'Ad_ViewControl';
  type?: Maybe<ControlType>;
  title?: Maybe<Scalars['String']['output']>;
  feature?: Maybe<FeatureValue>;
  option_title?: Maybe<Scalars['String']['output']>;
  with_link?: Maybe<Scalars['Boolean']['output']>;
};

export type Ad_AutoRepublishSettingsView = {
  __typename?: 'Ad_AutoRepublishSettingsView';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  schedule?: Maybe<WeekSchedule>;
  /** Cents for one republication. */
  republishPrice?: Maybe<Scalars['Int']['output']>;
};

export type WeekSchedule = {
  __typename?: 'WeekSchedule';
  monday?: Maybe<RepublisherDaySchedule>;
  tuesday?: Maybe<RepublisherDaySchedule>;
  wednesday?: Maybe<RepublisherDaySchedule>;
  thursday?: Maybe<RepublisherDaySchedule>;
  friday?: Maybe<RepublisherDaySchedule>;
  saturday?: Maybe<RepublisherDaySchedule>;
  sunday?: Maybe<RepublisherDaySchedule>;
};

export type RepublisherDaySchedule = {
  __typename?: 'RepublisherDaySchedule';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  /** Times of the day as "HH:mm". */
  times?: Maybe<Array<Scalars['String']['output']>>;
};

export type Ad_AdsResponse = {
  __typename?: 'Ad_AdsResponse';
  ads?: Maybe<Array<Advert>>;
};

export type AdvertInput = {
  id?: InputMaybe<Scalars['String']['input']>;
};

export type Ad_AdIDsInput = {
  ids?: InputMaybe<Array<Scalars['String']['input']>>;
};

/** The paid products that `product` and `displayProduct` are asked for. */
export enum ProductEnum {
  Animation = 'ANIMATION',
  AnimationAndFrame = 'ANIMATION_AND_FRAME',
  Autorepublish = 'AUTOREPUBLISH',
  Booster = 'BOOSTER',
  Frame = 'FRAME',
  Label = 'LABEL'
}

/** A product with its settings, one type per alias. */
export type ProductSettings = AutoRepublishSettings | BoosterSettings | LabelSettings | FrameSettings | AnimationSettings | AnimationAndFrameSettings;

/** A product as the advert shows it, one type per alias. */
export type DisplayProduct = DisplayLabel | DisplayFrame | DisplayAnimation | DisplayAnimationAndFrame;

export type AutoRepublishSettings = {
  __typename?: 'AutoRepublishSettings';
  enable?: Maybe<Scalars['Boolean']['output']>;
  schedule?: Maybe<WeekSchedule>;
};

export type BoosterSettings = {
  __typename?: 'BoosterSettings';
  enable?: Maybe<Scalars['Boolean']['output']>;
  state?: Maybe<Ad_BoosterState>;
  /** Republish automatically while boosted. */
  republish?: Maybe<Scalars['Boolean']['output']>;
};

export type LabelSettings = {
  __typename?: 'LabelSettings';
  /** The label's number. */
  labelId?: Maybe<Scalars['Int']['output']>;
  enable?: Maybe<Scalars['Boolean']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  activeUntil?: Maybe<Scalars['UnixTime']['output']>;
  color?: Maybe<Common_Color>;
};


export type LabelSettingsActiveUntilArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type FrameSettings = {
  __typename?: 'FrameSettings';
  /** The product id. */
  id?: Maybe<Scalars['String']['output']>;
  enable?: Maybe<Scalars['Boolean']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  activeUntil?: Maybe<Scalars['UnixTime']['output']>;
};


export type FrameSettingsActiveUntilArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type AnimationSettings = {
  __typename?: 'AnimationSettings';
  /** The product id. */
  id?: Maybe<Scalars['String']['output']>;
  enable?: Maybe<Scalars['Boolean']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  activeUntil?: Maybe<Scalars['UnixTime']['output']>;
};


export type AnimationSettingsActiveUntilArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type AnimationAndFrameSettings = {
  __typename?: 'AnimationAndFrameSettings';
  /** The product id. */
  id?: Maybe<Scalars['String']['output']>;
  enable?: Maybe<Scalars['Boolean']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  activeUntil?: Maybe<Scalars['UnixTime']['output']>;
};


export type AnimationAndFrameSettingsActiveUntilArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type DisplayLabel = {
  __typename?: 'DisplayLabel';
  enable?: Maybe<Scalars['Boolean']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  color?: Maybe<Common_Color>;
  /** Drawn when there is no `color`. */
  gradient?: Maybe<Gradient>;
};

export type DisplayFrame = {
  __typename?: 'DisplayFrame';
  enable?: Maybe<Scalars['Boolean']['output']>;
};

export type DisplayAnimation = {
  __typename?: 'DisplayAnimation';
  enable?: Maybe<Scalars['Boolean']['output']>;
};

export type DisplayAnimationAndFrame = {
  __typename?: 'DisplayAnimationAndFrame';
  enable?: Maybe<Scalars['Boolean']['output']>;
};

/** The package bought for an advert. */
export type Package = {
  __typename?: 'Package';
  name?: Maybe<PackageAlias>;
  state?: Maybe<Ad_ProductState>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  startedAt?: Maybe<Scalars['UnixTime']['output']>;
  renewAutomatically?: Maybe<Scalars['Boolean']['output']>;
  /** Null when the package does not include the product. */
  product?: Maybe<ProductSettings>;
};


/** The package bought for an advert. */
export type PackageStartedAtArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


/** The package bought for an advert. */
export type PackageProductArgs = {
  alias: ProductEnum;
};

export enum PackageAlias {
  PackageAliasBasic = 'PACKAGE_ALIAS_BASIC',
  PackageAliasLite = 'PACKAGE_ALIAS_LITE',
  PackageAliasPlus = 'PACKAGE_ALIAS_PLUS',
  PackageAliasTurbo = 'PACKAGE_ALIAS_TURBO',
  PackageAliasUnspecified = 'PACKAGE_ALIAS_UNSPECIFIED'
}

export enum Ad_ProductState {
  AdProductStateActive = 'AD_PRODUCT_STATE_ACTIVE',
  AdProductStateUnpaid = 'AD_PRODUCT_STATE_UNPAID',
  AdProductStateUnspecified = 'AD_PRODUCT_STATE_UNSPECIFIED'
}

export type Category = {
  __typename?: 'Category';
  id: Scalars['Int']['output'];
  /** The category's address part on the marketplace site. */
  url?: Maybe<Scalars['String']['output']>;
  type?: Maybe<CategoryType>;
  title?: Maybe<I18NTr>;
  /** File name of a vector picture on the media host. */
  icon?: Maybe<Scalars['String']['output']>;
  iconWhite?: Maybe<Scalars['String']['output']>;
  parent?: Maybe<Category>;
  categories?: Maybe<Array<Category>>;
  /** The target of a category of type `REDIRECT`. */
  redirect?: Maybe<Redirect>;
  /** The id of the category that one of type `SYMLINK` stands for. */
  symlinkTo?: Maybe<Scalars['Int']['output']>;
  admixer?: Maybe<Admixer>;
  /** The paid products on offer in the category. */
  products?: Maybe<Array<Structure_Product>>;
  filters?: Maybe<Array<Filter>>;
  groups?: Maybe<Array<ControlGroup>>;
  labels?: Maybe<Array<Label>>;
  bundle?: Maybe<CategoryBundle>;
  prices?: Maybe<CategoryPrices>;
  limits?: Maybe<CategoryLimits>;
  titleFeatures?: Maybe<CategoryTitleFeatures>;
  access?: Maybe<Scalars['String']['output']>;
  paid?: Maybe<Scalars['Boolean']['output']>;
  column?: Maybe<Scalars['Int']['output']>;
  availableViews?: Maybe<Array<Scalars['String']['output']>>;
  bargain?: Maybe<Scalars['Boolean']['output']>;
  downPayment?: Maybe<Scalars['Boolean']['output']>;
};

export enum CategoryType {
  Category = 'CATEGORY',
  CategoryTypeUnspecified = 'CATEGORY_TYPE_UNSPECIFIED',
  Group = 'GROUP',
  Redirect = 'REDIRECT',
  Subcategory = 'SUBCATEGORY',
  Symlink = 'SYMLINK'
}

export type Redirect = {
  __typename?: 'Redirect';
  category?: Maybe<Category>;
  /** Filters to start the search with. */
  filters?: Maybe<Array<Ads_FiltersValue>>;
};

/** The advertising banner zones of a category. */
export type Admixer = {
  __typename?: 'Admixer';
  dmpId?: Maybe<Scalars['String']['output']>;
  ios?: Maybe<AdmixerZones>;
  android?: Maybe<AdmixerZones>;
};

export type AdmixerZones = {
  __typename?: 'AdmixerZones';
  /** Zone of the result list. */
  categoryZoneId?: Maybe<Scalars['String']['output']>;
  /** Zone of the advert page. */
  adZoneId?: Maybe<Scalars['String']['output']>;
};

export type CategoryPrices = {
  __typename?: 'CategoryPrices';
  /** Cents. */
  boosterMin?: Maybe<Scalars['Int']['output']>;
};

export type CategoryLimits = {
  __typename?: 'CategoryLimits';
  freeAds?: Maybe<Scalars['Int']['output']>;
  preModeration?: Maybe<Scalars['Boolean']['output']>;
  isAgeRestriction?: Maybe<Scalars['Boolean']['output']>;
};

/** The features that make up an advert's title. */
export type CategoryTitleFeatures = {
  __typename?: 'CategoryTitleFeatures';
  delimiter?: Maybe<Scalars['String']['output']>;
  featureIds?: Maybe<Array<Scalars['Int']['output']>>;
};

/** The packages on offer in a category. */
export type CategoryBundle = {
  __typename?: 'CategoryBundle';
  dates?: Maybe<CategoryBundleDates>;
  businessPlans?: Maybe<Array<Accounts_BusinessPlan>>;
  packages?: Maybe<Array<BundlePackage>>;
};

export type CategoryBundleDates = {
  __typename?: 'CategoryBundleDates';
  added?: Maybe<Common_Timestamp>;
  edited?: Maybe<Common_Timestamp>;
};

export type BundlePackage = {
  __typename?: 'BundlePackage';
  id: Scalars['String']['output'];
  alias?: Maybe<PackageAlias>;
  description?: Maybe<I18NTr>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  /** Cents. */
  oldPrice?: Maybe<Scalars['Int']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  autoRepublish?: Maybe<AutoRepublish>;
  booster?: Maybe<PackageBooster>;
  benefits?: Maybe<Array<PackageBenefit>>;
  hash?: Maybe<Scalars['String']['output']>;
};

/** The automatic republications that a package includes. */
export type AutoRepublish = {
  __typename?: 'AutoRepublish';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
  totalCount?: Maybe<Scalars['Int']['output']>;
  schedule?: Maybe<WeekSchedule>;
  description?: Maybe<I18NKey>;
  icon?: Maybe<Scalars['String']['output']>;
};

/** The booster that a package includes. */
export type PackageBooster = {
  __typename?: 'PackageBooster';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  /** Cents. */
  dailyBudget?: Maybe<Scalars['Int']['output']>;
  /** Cents. */
  clickPrice?: Maybe<Scalars['Int']['output']>;
  description?: Maybe<I18NKey>;
  icon?: Maybe<Scalars['String']['output']>;
};

export type PackageBenefit = {
  __typename?: 'PackageBenefit';
  /** Address of a picture. */
  icon?: Maybe<Scalars['String']['output']>;
  description?: Maybe<I18NKey>;
};

/** A label that can be bought for an advert of the category. */
export type Label = {
  __typename?: 'Label';
  id: Scalars['Int']['output'];
  title?: Maybe<I18NTr>;
  background?: Maybe<Common_Color>;
  gradient?: Maybe<Gradient>;
};

/** A paid product of the price list. */
export type Structure_Product = {
  __typename?: 'Structure_Product';
  productId?: Maybe<Scalars['String']['output']>;
  type?: Maybe<ProductType>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  available?: Maybe<Scalars['Boolean']['output']>;
  /** The translation key of the product's name. */
  i18NCode?: Maybe<Scalars['String']['output']>;
};

export enum ProductType {
  ProductAdAnimation = 'PRODUCT_AD_ANIMATION',
  ProductAdAnimationAndFrame = 'PRODUCT_AD_ANIMATION_AND_FRAME',
  ProductAdFrame = 'PRODUCT_AD_FRAME',
  ProductAdLabel = 'PRODUCT_AD_LABEL',
  ProductAdPackageBasic = 'PRODUCT_AD_PACKAGE_BASIC',
  ProductAdPackageLite = 'PRODUCT_AD_PACKAGE_LITE',
  ProductAdPackagePlus = 'PRODUCT_AD_PACKAGE_PLUS',
  ProductAdPackageTurbo = 'PRODUCT_AD_PACKAGE_TURBO',
  ProductAdWideCard = 'PRODUCT_AD_WIDE_CARD',
  ProductAutorepublish = 'PRODUCT_AUTOREPUBLISH',
  ProductAutorepublishInternational = 'PRODUCT_AUTOREPUBLISH_INTERNATIONAL',
  ProductBoost = 'PRODUCT_BOOST',
  ProductCadastrReport = 'PRODUCT_CADASTR_REPORT',
  ProductColor = 'PRODUCT_COLOR',
  ProductColorInternational = 'PRODUCT_COLOR_INTERNATIONAL',
  ProductPublish = 'PRODUCT_PUBLISH',
  ProductPublishCommercial = 'PRODUCT_PUBLISH_COMMERCIAL',
  ProductPublishInternational = 'PRODUCT_PUBLISH_INTERNATIONAL',
  ProductPublishSimple = 'PRODUCT_PUBLISH_SIMPLE',
  ProductRepublish = 'PRODUCT_REPUBLISH',
  ProductRepublishInternational = 'PRODUCT_REPUBLISH_INTERNATIONAL',
  ProductUnspecified = 'PRODUCT_UNSPECIFIED'
}

export type Ads_CategoriesWithCountersResponse = {
  __typename?: 'Ads_CategoriesWithCountersResponse';
  categoriesWithCounters?: Maybe<Array<Ads_CategoryWithCounters>>;
};

export type Ads_CategoryWithCounters = {
  __typename?: 'Ads_CategoryWithCounters';
  id: Scalars['Int']['output'];
  /** Plain text in the language of the request. */
  title?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<Scalars['String']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
  subcategoriesWithCounters?: Maybe<Array<Ads_SubcategoryWithCounters>>;
};

export type Ads_SubcategoryWithCounters = {
  __typename?: 'Ads_SubcategoryWithCounters';
  id: Scalars['Int']['output'];
  title?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
};

export type Ads_SuggestionsResponse = {
  __typename?: 'Ads_SuggestionsResponse';
  /** Texts to search for. */
  suggestions?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  inSubcategories?: Maybe<Array<Maybe<Ads_SubcategorySuggestion>>>;
  mostPopularSuggest?: Maybe<Scalars['String']['output']>;
  subcategories?: Maybe<Array<Category>>;
  /** Seller logins. */
  users?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  phones?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
};

/** A text to search for inside one subcategory. */
export type Ads_SubcategorySuggestion = {
  __typename?: 'Ads_SubcategorySuggestion';
  text?: Maybe<Scalars['String']['output']>;
  subcategory?: Maybe<Category>;
};

export type GetCategoryTreeRequestInput = {
  id?: InputMaybe<Scalars['Int']['input']>;
};

/** One category by `id` or by `url`. */
export type GetCategoryRequestInput = {
  id?: InputMaybe<Scalars['Int']['input']>;
  url?: InputMaybe<Scalars['String']['input']>;
  /** The filter entries chosen so far. */
  values?: InputMaybe<Array<Ads_FiltersValueInput>>;
};

export type Ads_CategoriesWithCountersInput = {
  query?: InputMaybe<Scalars['String']['input']>;
};

export type Ads_SuggestionsInput = {
  prefix?: InputMaybe<Scalars['String']['input']>;
  lang?: InputMaybe<I18NEnum>;
};

export type Views_CreatCategoryViewInput = {
  categoryUrl?: InputMaybe<Scalars['String']['input']>;
  subcategoryUrl?: InputMaybe<Scalars['String']['input']>;
};

/** A filter of a subcategory. */
export type Filter = {
  __typename?: 'Filter';
  id: Scalars['Int']['output'];
  type?: Maybe<FilterType>;
  title?: Maybe<I18NTr>;
  units?: Maybe<Array<Unit>>;
  /** Offer a search box over the options. */
  hasSearch?: Maybe<Scalars['Boolean']['output']>;
  features?: Maybe<Array<Feature>>;
};

export enum FilterType {
  FilterTypeColor = 'FILTER_TYPE_COLOR',
  FilterTypeFeaturesAnd = 'FILTER_TYPE_FEATURES_AND',
  FilterTypeFeaturesOr = 'FILTER_TYPE_FEATURES_OR',
  FilterTypeOptions = 'FILTER_TYPE_OPTIONS',
  FilterTypeRange = 'FILTER_TYPE_RANGE',
  FilterTypeUnspecified = 'FILTER_TYPE_UNSPECIFIED'
}

/** A characteristic of adverts, with the options that apply where it was asked for. */
export type Feature = {
  __typename?: 'Feature';
  id: Scalars['Int']['output'];
  fid?: Maybe<Scalars['Int']['output']>;
  type?: Maybe<FeatureType>;
  title?: Maybe<I18NTr>;
  options?: Maybe<Array<Option>>;
  /** The feature whose choice decides the options of this one. */
  parentId?: Maybe<Scalars['Int']['output']>;
  /** The feature whose options this one decides. */
  childId?: Maybe<Scalars['Int']['output']>;
  autoModerate?: Maybe<Scalars['Boolean']['output']>;
  manualModerate?: Maybe<Scalars['Boolean']['output']>;
  bargain?: Maybe<Scalars['Boolean']['output']>;
  downPayment?: Maybe<Scalars['Boolean']['output']>;
};

export type Option = {
  __typename?: 'Option';
  id: Scalars['Int']['output'];
  title?: Maybe<I18NTr>;
  /** The option of the parent feature that this one belongs to. */
  parentId?: Maybe<Scalars['Int']['output']>;
  hasChildren?: Maybe<Scalars['Boolean']['output']>;
  /** The dependent feature, with the options under this one. */
  feature?: Maybe<Feature>;
  /** Listed first, among the popular options. */
  isTop?: Maybe<Scalars['Boolean']['output']>;
  icon?: Maybe<Scalars['String']['output']>;
  mapId?: Maybe<Scalars['Int']['output']>;
};

/** The entry of one filter in a search. */
export type Ads_FiltersValue = {
  __typename?: 'Ads_FiltersValue';
  filterId: Scalars['Int']['output'];
  op?: Maybe<FilterOp>;
  features: Array<Ads_FilterValue>;
};

export type Ads_FilterValue = {
  __typename?: 'Ads_FilterValue';
  featureId: Scalars['Int']['output'];
  optionIds?: Maybe<Array<Scalars['Int']['output']>>;
  range?: Maybe<Ads_FilterRange>;
  unit?: Maybe<Unit>;
};

export type Ads_FilterRange = {
  __typename?: 'Ads_FilterRange';
  min?: Maybe<Scalars['Float']['output']>;
  max?: Maybe<Scalars['Float']['output']>;
};

/** `Ads_FiltersValue` as it is sent. */
export type Ads_FiltersValueInput = {
  filterId?: InputMaybe<Scalars['Int']['input']>;
  op?: InputMaybe<FilterOp>;
  features?: InputMaybe<Array<Ads_FilterValueInput>>;
};

/** `Ads_FilterValue` as it is sent. */
export type Ads_FilterValueInput = {
  featureId?: InputMaybe<Scalars['Int']['input']>;
  optionIds?: InputMaybe<Array<InputMaybe<Scalars['Int']['input']>>>;
  range?: InputMaybe<Ads_FilterRangeInput>;
  unit?: InputMaybe<Unit>;
};

export type Ads_FilterRangeInput = {
  min?: InputMaybe<Scalars['Float']['input']>;
  max?: InputMaybe<Scalars['Float']['input']>;
};

export enum FilterOp {
  And = 'AND',
  Or = 'OR'
}

export type FeatureRequestInput = {
  id?: InputMaybe<Scalars['Int']['input']>;
  /** The subcategory. */
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  /** An option of the parent feature; -1 when none is chosen. */
  parentId?: InputMaybe<Scalars['Int']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
};

export type Ad_Form = {
  __typename?: 'Ad_Form';
  /** The subcategory of the advert. */
  categoryId?: Maybe<Scalars['Int']['output']>;
  products?: Maybe<Array<Structure_Product>>;
  groups?: Maybe<Array<Ad_FormControlGroup>>;
};

export type Ad_FormControlGroup = {
  __typename?: 'Ad_FormControlGroup';
  /** Plain text in the language of the request, different for each group of one form. */
  title?: Maybe<Scalars['String']['output']>;
  collapsed?: Maybe<ControlGroupCollapseOption>;
  controls?: Maybe<Array<Ad_FormControl>>;
};

export type Ad_FormControl = {
  __typename?: 'Ad_FormControl';
  type?: Maybe<ControlType>;
  /** Plain text in the language of the request. */
  title?: Maybe<Scalars['String']['output']>;
  tooltip?: Maybe<I18NTr>;
  validator?: Maybe<ControlValidator>;
  feature?: Maybe<Ad_FormFeature>;
  /** The stored value of the advert being edited. */
  value?: Maybe<FeatureValue>;
  /** The first one is the default. */
  units?: Maybe<Array<Unit>>;
  /** The first one is the default. */
  priceModes?: Maybe<Array<PriceMode>>;
  /** What a starting price may be given for. */
  measurements?: Maybe<Array<Unit>>;
  bargain?: Maybe<Scalars['Boolean']['output']>;
  downPayment?: Maybe<Scalars['Boolean']['output']>;
  displayOptions?: Maybe<ControlDisplayOptions>;
  infoBox?: Maybe<Scalars['String']['output']>;
};

export type Ad_FormFeature = {
  __typename?: 'Ad_FormFeature';
  id: Scalars['Int']['output'];
  type?: Maybe<FeatureType>;
  parentId?: Maybe<Scalars['Int']['output']>;
  childId?: Maybe<Scalars['Int']['output']>;
  options?: Maybe<Array<Option>>;
};

export enum ControlType {
  ControlTypeCheckBox = 'CONTROL_TYPE_CHECK_BOX',
  ControlTypeClearFix = 'CONTROL_TYPE_CLEAR_FIX',
  ControlTypeContacts = 'CONTROL_TYPE_CONTACTS',
  ControlTypeCrop = 'CONTROL_TYPE_CROP',
  ControlTypeDelivery = 'CONTROL_TYPE_DELIVERY',
  ControlTypeDropDownOptions = 'CONTROL_TYPE_DROP_DOWN_OPTIONS',
  ControlTypeHtmlTextareaText = 'CONTROL_TYPE_HTML_TEXTAREA_TEXT',
  ControlTypeInfo = 'CONTROL_TYPE_INFO',
  ControlTypeLocationBuilding = 'CONTROL_TYPE_LOCATION_BUILDING',
  ControlTypeLocationCountry = 'CONTROL_TYPE_LOCATION_COUNTRY',
  ControlTypeLocationLocation = 'CONTROL_TYPE_LOCATION_LOCATION',
  ControlTypeLocationMapMarker = 'CONTROL_TYPE_LOCATION_MAP_MARKER',
  ControlTypeLocationProvince = 'CONTROL_TYPE_LOCATION_PROVINCE',
  ControlTypeLocationRegion = 'CONTROL_TYPE_LOCATION_REGION',
  ControlTypeLocationSector = 'CONTROL_TYPE_LOCATION_SECTOR',
  ControlTypeLocationStreet = 'CONTROL_TYPE_LOCATION_STREET',
  ControlTypeMeasurementNegociable = 'CONTROL_TYPE_MEASUREMENT_NEGOCIABLE',
  ControlTypeOptionsArray = 'CONTROL_TYPE_OPTIONS_ARRAY',
  ControlTypePrice = 'CONTROL_TYPE_PRICE',
  ControlTypeRadio = 'CONTROL_TYPE_RADIO',
  ControlTypeTextareaText = 'CONTROL_TYPE_TEXTAREA_TEXT',
  ControlTypeTextboxFloat = 'CONTROL_TYPE_TEXTBOX_FLOAT',
  ControlTypeTextboxNumeric = 'CONTROL_TYPE_TEXTBOX_NUMERIC',
  ControlTypeTextboxNumericMeasurement = 'CONTROL_TYPE_TEXTBOX_NUMERIC_MEASUREMENT',
  ControlTypeTextboxText = 'CONTROL_TYPE_TEXTBOX_TEXT',
  ControlTypeTextboxTextCapitalize = 'CONTROL_TYPE_TEXTBOX_TEXT_CAPITALIZE',
  ControlTypeUnspecified = 'CONTROL_TYPE_UNSPECIFIED',
  ControlTypeUploadImages = 'CONTROL_TYPE_UPLOAD_IMAGES',
  ControlTypeUploadVideos = 'CONTROL_TYPE_UPLOAD_VIDEOS'
}

/** How a group of fields folds; the language switcher marks fields that are filled once per language. */
export enum ControlGroupCollapseOption {
  ControlGroupCollapseLanguageSwitcher = 'CONTROL_GROUP_COLLAPSE_LANGUAGE_SWITCHER',
  ControlGroupCollapseOptionCollapsed = 'CONTROL_GROUP_COLLAPSE_OPTION_COLLAPSED',
  ControlGroupCollapseOptionNonCollapsable = 'CONTROL_GROUP_COLLAPSE_OPTION_NON_COLLAPSABLE',
  ControlGroupCollapseOptionUncollapsed = 'CONTROL_GROUP_COLLAPSE_OPTION_UNCOLLAPSED',
  ControlGroupCollapseOptionUnspecified = 'CONTROL_GROUP_COLLAPSE_OPTION_UNSPECIFIED'
}

export type ControlValidator = {
  __typename?: 'ControlValidator';
  required?: Maybe<Scalars['Boolean']['output']>;
  regexp?: Maybe<Scalars['String']['output']>;
  /** A bound of 0 counts as absent. */
  range?: Maybe<ControlRange>;
};

export type ControlRange = {
  __typename?: 'ControlRange';
  min?: Maybe<Scalars['Float']['output']>;
  max?: Maybe<Scalars['Float']['output']>;
};

export type ControlDisplayOptions = {
  __typename?: 'ControlDisplayOptions';
  height?: Maybe<Scalars['Int']['output']>;
  width?: Maybe<Scalars['Int']['output']>;
  offsetRight?: Maybe<Scalars['Int']['output']>;
  offsetLeft?: Maybe<Scalars['Int']['output']>;
  searchInOptions?: Maybe<Scalars['Boolean']['output']>;
};

/** A group of controls as the catalogue describes it, with translated titles. */
export type ControlGroup = {
  __typename?: 'ControlGroup';
  title?: Maybe<I18NTr>;
  collapsed?: Maybe<ControlGroupCollapseOption>;
  controls?: Maybe<Array<Control>>;
  place?: Maybe<Scalars['String']['output']>;
};

export type Control = {
  __typename?: 'Control';
  type?: Maybe<ControlType>;
  title?: Maybe<I18NTr>;
  shortTitle?: Maybe<I18NTr>;
  tooltip?: Maybe<I18NTr>;
  validator?: Maybe<ControlValidator>;
  feature?: Maybe<Feature>;
  units?: Maybe<Array<Unit>>;
  priceModes?: Maybe<Array<PriceMode>>;
  measurements?: Maybe<Array<Unit>>;
  bargain?: Maybe<Scalars['Boolean']['output']>;
  downPayment?: Maybe<Scalars['Boolean']['output']>;
  displayOptions?: Maybe<ControlDisplayOptions>;
  icon?: Maybe<Scalars['String']['output']>;
  infoBox?: Maybe<Scalars['String']['output']>;
  withLink?: Maybe<Scalars['Boolean']['output']>;
};

export type Ad_PackagesResponse = {
  __typename?: 'Ad_PackagesResponse';
  packages?: Maybe<Array<Structure_BundlePackagePublic>>;
};

/** A package that can be bought with an advert. */
export type Structure_BundlePackagePublic = {
  __typename?: 'Structure_BundlePackagePublic';
  id: Scalars['String']['output'];
  alias?: Maybe<PackageAlias>;
  /** Plain text in the language of the request. */
  description?: Maybe<Scalars['String']['output']>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  animation?: Maybe<Structure_PackageProduct>;
  frameAndAnimation?: Maybe<Structure_PackageProduct>;
  autoRepublish?: Maybe<AutoRepublish>;
  benefits?: Maybe<Array<PackageBenefit>>;
  hash?: Maybe<Scalars['String']['output']>;
};

export type Structure_PackageProduct = {
  __typename?: 'Structure_PackageProduct';
  enabled?: Maybe<Scalars['Boolean']['output']>;
};

/** The allowance of free adverts in a subcategory. */
export type Ad_FreeAdRestriction = {
  __typename?: 'Ad_FreeAdRestriction';
  freeAdsLimit?: Maybe<Scalars['Int']['output']>;
  freeAdsCount?: Maybe<Scalars['Int']['output']>;
  /** The next advert is free. */
  freeAd?: Maybe<Scalars['Boolean']['output']>;
  /** When a free advert can be published again; may be null. */
  publishDate?: Maybe<Scalars['UnixTime']['output']>;
};


/** The allowance of free adverts in a subcategory. */
export type Ad_FreeAdRestrictionPublishDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type AutoModeration_PremoderationResponse = {
  __typename?: 'AutoModeration_PremoderationResponse';
  /** Empty when there is no objection. */
  responses?: Maybe<Array<AutoModeration_FeatureResponse>>;
};

export type AutoModeration_FeatureResponse = {
  __typename?: 'AutoModeration_FeatureResponse';
  featureId?: Maybe<Scalars['Int']['output']>;
  errorMessage?: Maybe<Scalars['String']['output']>;
};

/** A new advert sends `category`, an edited one `id`. */
export type Ad_GetAdFormInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  /** The subcategory. */
  category?: InputMaybe<Scalars['Int']['input']>;
  /** The option id of the offer type. */
  offerType?: InputMaybe<Scalars['Int']['input']>;
};

export type Ad_GetPackagesInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  /** The subcategory. */
  categoryId?: InputMaybe<Scalars['Int']['input']>;
};

export type Ad_FreeAdRestrictionInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  /** The subcategory. */
  categoryId?: InputMaybe<Scalars['Int']['input']>;
};

export type Ad_AdInput = {
  /** Absent for a new advert. */
  id?: InputMaybe<Scalars['String']['input']>;
  categories?: InputMaybe<Ad_CategoriesInput>;
  /** Absent for the free basic package. */
  package?: InputMaybe<Ad_PackageInput>;
  features?: InputMaybe<Array<Ad_FeatureInput>>;
};

export type Ad_CategoriesInput = {
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
};

export type Ad_PackageInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  autoRenew?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Ad_FeatureInput = {
  /** The feature id. */
  id?: InputMaybe<Scalars['Int']['input']>;
  /** The shape follows the feature's type. */
  value?: InputMaybe<Scalars['JSON']['input']>;
};

/** One member at a time. */
export type AutoModeration_AdForPremoderationInput = {
  title?: InputMaybe<Scalars['String']['input']>;
  body?: InputMaybe<Scalars['String']['input']>;
  tags?: InputMaybe<Scalars['String']['input']>;
  /** A list of one file name. */
  images?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Ads_SearchResponse = {
  __typename?: 'Ads_SearchResponse';
  ads?: Maybe<Array<Advert>>;
  /** All matching adverts, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
};

export type Ads_SearchInput = {
  subCategoryId?: InputMaybe<Scalars['Int']['input']>;
  sort?: InputMaybe<Ads_Sort>;
  pagination?: InputMaybe<Common_PaginationInput>;
  hideDuplicates?: InputMaybe<Scalars['Boolean']['input']>;
  source?: InputMaybe<Ad_Source>;
  query?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<Array<Ads_FiltersValueInput>>;
};

export enum Ads_Sort {
  SortAdsDateAsc = 'SORT_ADS_DATE_ASC',
  SortAdsDateDesc = 'SORT_ADS_DATE_DESC',
  SortAdsPriceAsc = 'SORT_ADS_PRICE_ASC',
  SortAdsPriceDesc = 'SORT_ADS_PRICE_DESC',
  SortAdsRandom = 'SORT_ADS_RANDOM',
  SortAdsRelevance = 'SORT_ADS_RELEVANCE'
}

export type Geo_ClustersResponse = {
  __typename?: 'Geo_ClustersResponse';
  points?: Maybe<Array<Geo_Cluster>>;
};

/** Adverts close together on the map; a single advert is a cluster with `adCount` 1. */
export type Geo_Cluster = {
  __typename?: 'Geo_Cluster';
  /** 0 for a group whose adverts cannot be listed; pressing it only zooms in. */
  id: Scalars['Int']['output'];
  adCount?: Maybe<Scalars['Int']['output']>;
  buildingCount?: Maybe<Scalars['Int']['output']>;
  centroid?: Maybe<Geo_Point>;
  /** The first entry is shown; a cluster without a price above 0 is not drawn. */
  minPrices?: Maybe<Array<Geo_Price>>;
};

export type Geo_Point = {
  __typename?: 'Geo_Point';
  lng: Scalars['Float']['output'];
  lat: Scalars['Float']['output'];
};

export type Geo_Price = {
  __typename?: 'Geo_Price';
  /** Lower case, such as "usd". */
  currency?: Maybe<Scalars['String']['output']>;
  /** In units of the currency, not cents. */
  value?: Maybe<Scalars['Float']['output']>;
};

export type Geo_BuildingAdsResponse = {
  __typename?: 'Geo_BuildingAdsResponse';
  ads?: Maybe<Array<Advert>>;
};

export type Geo_ClustersInput = {
  /** A whole number. */
  zoom?: InputMaybe<Scalars['Int']['input']>;
  polygon?: InputMaybe<Geo_PolygonInput>;
  filters?: InputMaybe<Array<Ads_FiltersValueInput>>;
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
};

export type Geo_PolygonInput = {
  points?: InputMaybe<Array<Geo_PointInput>>;
};

export type Geo_PointInput = {
  lng?: InputMaybe<Scalars['Float']['input']>;
  lat?: InputMaybe<Scalars['Float']['input']>;
};

export type Geo_BuildingAdsInput = {
  /** The cluster's id. */
  id?: InputMaybe<Scalars['Int']['input']>;
  filters?: InputMaybe<Array<Ads_FiltersValueInput>>;
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
};

export type InfinityScrollResponse = {
  __typename?: 'InfinityScrollResponse';
  ads?: Maybe<Array<Advert>>;
  count?: Maybe<Scalars['Int']['output']>;
  /** Marks the state of the list; sent back as text with every further page. */
  reseted?: Maybe<Scalars['UnixTime']['output']>;
};

export type Ads_InfinitScrollInput = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  reseted?: InputMaybe<Scalars['String']['input']>;
};

export type BannersListResponse = {
  __typename?: 'BannersListResponse';
  banners?: Maybe<Array<Banner>>;
};

export type Banner = {
  __typename?: 'Banner';
  id: Scalars['ID']['output'];
  images?: Maybe<Array<BannerImage>>;
  backgroundColor?: Maybe<Scalars['String']['output']>;
};

export type BannerImage = {
  __typename?: 'BannerImage';
  lang?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  /** The address that a press opens. */
  destinationUrl?: Maybe<Scalars['String']['output']>;
  userId?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
};

export type BannersListRequestInput = {
  status?: InputMaybe<BannerStatus>;
  platform?: InputMaybe<BannerPlatform>;
  bannerType?: InputMaybe<BannerType>;
  bannerProject?: InputMaybe<BannerProject>;
  pagination?: InputMaybe<Common_PaginationInput>;
};

export enum BannerStatus {
  BannerStatusActive = 'BANNER_STATUS_ACTIVE',
  BannerStatusDeleted = 'BANNER_STATUS_DELETED',
  BannerStatusInactive = 'BANNER_STATUS_INACTIVE',
  BannerStatusUnspecified = 'BANNER_STATUS_UNSPECIFIED'
}

export enum BannerPlatform {
  BannerPlatformDesktop = 'BANNER_PLATFORM_DESKTOP',
  BannerPlatformMobile = 'BANNER_PLATFORM_MOBILE',
  BannerPlatformNewApp = 'BANNER_PLATFORM_NEW_APP',
  BannerPlatformUnspecified = 'BANNER_PLATFORM_UNSPECIFIED'
}

export enum BannerType {
  BannerTypeDefault = 'BANNER_TYPE_DEFAULT',
  BannerTypeHeaderLink = 'BANNER_TYPE_HEADER_LINK',
  BannerTypePartners = 'BANNER_TYPE_PARTNERS',
  BannerTypeUnspecified = 'BANNER_TYPE_UNSPECIFIED',
  BannerTypeWidget = 'BANNER_TYPE_WIDGET'
}

export enum BannerProject {
  BannerProjectBusiness = 'BANNER_PROJECT_BUSINESS',
  BannerProjectDefault = 'BANNER_PROJECT_DEFAULT',
  BannerProjectUnspecified = 'BANNER_PROJECT_UNSPECIFIED'
}

export type Booster_ChunksResponse = {
  __typename?: 'Booster_ChunksResponse';
  chunks?: Maybe<Array<Booster_Chunk>>;
};

export type Booster_Chunk = {
  __typename?: 'Booster_Chunk';
  /** Sent back once when the chunk is shown. */
  token?: Maybe<Scalars['String']['output']>;
  ads?: Maybe<Array<Booster_Booster>>;
};

/** A promoted advert in a list. */
export type Booster_Booster = {
  __typename?: 'Booster_Booster';
  ad?: Maybe<Advert>;
  /** Sent back when the advert is pressed. */
  clickToken?: Maybe<Scalars['String']['output']>;
};

export type Booster_Click = {
  __typename?: 'Booster_Click';
  id?: Maybe<Scalars['ID']['output']>;
};

export type Booster_ViewRequestInput = {
  source?: InputMaybe<Ad_Source>;
  placement?: InputMaybe<Booster_Placement>;
  /** How many chunks to return; without `chunkSize`, how many adverts one chunk holds. */
  limit?: InputMaybe<Scalars['Int']['input']>;
  /** How many adverts each chunk holds. */
  chunkSize?: InputMaybe<Scalars['Int']['input']>;
  filter?: InputMaybe<Booster_FilterInput>;
};

/** Where promoted adverts are shown. */
export enum Booster_Placement {
  AdsListFooter = 'ADS_LIST_FOOTER',
  AdsListHeader = 'ADS_LIST_HEADER',
  AdsListInline = 'ADS_LIST_INLINE',
  AdFooter = 'AD_FOOTER',
  AdFooterLargeAd = 'AD_FOOTER_LARGE_AD',
  AdFooterUserAds = 'AD_FOOTER_USER_ADS',
  CabinetFavoritesHeader = 'CABINET_FAVORITES_HEADER',
  CategoryHeader = 'CATEGORY_HEADER',
  CategoryInline = 'CATEGORY_INLINE',
  CategoryRecommendations = 'CATEGORY_RECOMMENDATIONS',
  HomepageInline = 'HOMEPAGE_INLINE',
  HomepageRecommendations = 'HOMEPAGE_RECOMMENDATIONS',
  MostPopularCompilation = 'MOST_POPULAR_COMPILATION',
  NewestCompilation = 'NEWEST_COMPILATION',
  NotFoundAdRecommendations = 'NOT_FOUND_AD_RECOMMENDATIONS',
  PlacementUnspecified = 'PLACEMENT_UNSPECIFIED',
  ProfileAdsListHeader = 'PROFILE_ADS_LIST_HEADER',
  SearchFooter = 'SEARCH_FOOTER',
  SearchHeader = 'SEARCH_HEADER',
  SearchInline = 'SEARCH_INLINE',
  SearchSuggestions = 'SEARCH_SUGGESTIONS',
  StoriesAdsList = 'STORIES_ADS_LIST',
  StoriesCategory = 'STORIES_CATEGORY',
  StoriesHomepage = 'STORIES_HOMEPAGE',
  StoriesSearch = 'STORIES_SEARCH',
  TrendCompilation = 'TREND_COMPILATION',
  WatchingAlso = 'WATCHING_ALSO'
}

export type Booster_FilterInput = {
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  searchText?: InputMaybe<Scalars['String']['input']>;
  /** Only adverts of this user. */
  userIdStrict?: InputMaybe<Scalars['String']['input']>;
  excludeIds?: InputMaybe<Array<Booster_PromotedEntityInput>>;
  excludedCategoryIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  excludedSubcategoryIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  imageExists?: InputMaybe<Scalars['Boolean']['input']>;
  features?: InputMaybe<Array<Booster_FeatureInput>>;
};

export type Booster_PromotedEntityInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<Booster_PromotedEntityType>;
};

export enum Booster_PromotedEntityType {
  Ad_Tavlo = 'AD_TAVLO',
  Company = 'COMPANY',
  PromotedUnspecified = 'PROMOTED_UNSPECIFIED'
}

/** The feature id and one of the three values. */
export type Booster_FeatureInput = {
  id?: InputMaybe<Scalars['Int']['input']>;
  stringValue?: InputMaybe<Scalars['String']['input']>;
  boolValue?: InputMaybe<Scalars['Boolean']['input']>;
  numericValue?: InputMaybe<Scalars['Float']['input']>;
};

export type Booster_RegisterTokenRequestInput = {
  token?: InputMaybe<Scalars['String']['input']>;
};

export type Recommendations_RecommendationsResponse = {
  __typename?: 'Recommendations_RecommendationsResponse';
  /** Sent back when the recommendations are shown. */
  token?: Maybe<Scalars['String']['output']>;
  ads?: Maybe<Array<Recommendations_Recommendation>>;
};

/** A recommended advert in a list. */
export type Recommendations_Recommendation = {
  __typename?: 'Recommendations_Recommendation';
  ad?: Maybe<Advert>;
  /** Sent back when the advert is pressed. */
  clickToken?: Maybe<Scalars['String']['output']>;
};

export type Recommendations_Click = {
  __typename?: 'Recommendations_Click';
  adId?: Maybe<Scalars['String']['output']>;
};

export type Recommendations_RecommendationsInput = {
  source?: InputMaybe<Ad_Source>;
  placement?: InputMaybe<Recommendations_Placement>;
  /** How many adverts to return. */
  size?: InputMaybe<Scalars['Int']['input']>;
  /** Empty for a signed-in user. */
  userTrackingId?: InputMaybe<Scalars['String']['input']>;
};

export enum Recommendations_Placement {
  AdsListFooter = 'ADS_LIST_FOOTER',
  AdsListHeader = 'ADS_LIST_HEADER',
  AdFooter = 'AD_FOOTER',
  CategoryHeader = 'CATEGORY_HEADER',
  Homepage = 'HOMEPAGE',
  PlacementUnspecified = 'PLACEMENT_UNSPECIFIED',
  SearchFooter = 'SEARCH_FOOTER',
  SearchHeader = 'SEARCH_HEADER'
}

export type Recommendations_TokenRequestInput = {
  token?: InputMaybe<Scalars['String']['input']>;
};

export type Views_AdViews = {
  __typename?: 'Views_AdViews';
  adId?: Maybe<Scalars['String']['output']>;
  today?: Maybe<Scalars['Int']['output']>;
  /** Since the last republication. */
  sinceRepublish?: Maybe<Scalars['Int']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
};

export type Views_AdViewsRequestInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
};

export type Views_UpsertViewRequest = {
  adId?: InputMaybe<Scalars['String']['input']>;
};

export type Views_CreateAdViewInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  userTrackingId?: InputMaybe<Scalars['String']['input']>;
  /** 0 when the advert has no price. */
  price?: InputMaybe<Scalars['Float']['input']>;
  currency?: InputMaybe<Unit>;
  /** The option id of the offer type. */
  offerType?: InputMaybe<Scalars['Int']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  /** The top category; 0 when unknown. */
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
};

export type Rates_MainCurrenciesRatesResponse = {
  __typename?: 'Rates_MainCurrenciesRatesResponse';
  mainCurrenciesRates?: Maybe<Array<Rates_CurrencyRates>>;
};

/** The rates of one currency to the others. */
export type Rates_CurrencyRates = {
  __typename?: 'Rates_CurrencyRates';
  key?: Maybe<Rates_MainCurrency>;
  ratios?: Maybe<Array<Rates_Ratio>>;
};

export type Rates_Ratio = {
  __typename?: 'Rates_Ratio';
  /** The target currency. */
  key?: Maybe<Rates_MainCurrency>;
  /** Target units for one unit. */
  value?: Maybe<Scalars['Float']['output']>;
};

export enum Rates_MainCurrency {
  RatesMainCurrencyEur = 'RATES_MAIN_CURRENCY_EUR',
  RatesMainCurrencyMdl = 'RATES_MAIN_CURRENCY_MDL',
  RatesMainCurrencyUnspecified = 'RATES_MAIN_CURRENCY_UNSPECIFIED',
  RatesMainCurrencyUsd = 'RATES_MAIN_CURRENCY_USD'
}

export type Complaints_ReasonsResponse = {
  __typename?: 'Complaints_ReasonsResponse';
  reasons?: Maybe<Array<Complaints_Reason>>;
  /** False when the user has reached the limit of complaints. */
  canComplaint?: Maybe<Scalars['Boolean']['output']>;
};

export type Complaints_Reason = {
  __typename?: 'Complaints_Reason';
  id: Scalars['ID']['output'];
  title?: Maybe<I18NKey>;
  requiredDescription?: Maybe<Scalars['Boolean']['output']>;
  allowedFiles?: Maybe<Complaints_AllowedFiles>;
};

/** Whether a complaint takes attached files. */
export enum Complaints_AllowedFiles {
  AllowedFilesAllowed = 'ALLOWED_FILES_ALLOWED',
  AllowedFilesNotAllowed = 'ALLOWED_FILES_NOT_ALLOWED',
  AllowedFilesRequired = 'ALLOWED_FILES_REQUIRED',
  AllowedFilesUnspecified = 'ALLOWED_FILES_UNSPECIFIED'
}

export type Complaints_Complaint = {
  __typename?: 'Complaints_Complaint';
  id: Scalars['ID']['output'];
  adId?: Maybe<Scalars['String']['output']>;
  adOwnerId?: Maybe<Scalars['String']['output']>;
  complaintAuthor?: Maybe<Complaints_User>;
  reasonId?: Maybe<Scalars['ID']['output']>;
  reason?: Maybe<Complaints_Reason>;
  description?: Maybe<Scalars['String']['output']>;
  /** Addresses of the attached files. */
  files?: Maybe<Array<Scalars['String']['output']>>;
  posted?: Maybe<Scalars['UnixTime']['output']>;
  moderated?: Maybe<Scalars['UnixTime']['output']>;
  moderator?: Maybe<Complaints_User>;
  judgement?: Maybe<Scalars['String']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
};


export type Complaints_ComplaintPostedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type Complaints_ComplaintModeratedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Complaints_User = {
  __typename?: 'Complaints_User';
  userId?: Maybe<Scalars['String']['output']>;
  login?: Maybe<Scalars['String']['output']>;
};

export type Complaints_GetReasonsRequestInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
};

export type Complaints_CreateComplaintInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  reasonId?: InputMaybe<Scalars['ID']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  files?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Account = {
  __typename?: 'Account';
  id: Scalars['String']['output'];
  login?: Maybe<Scalars['String']['output']>;
  /** File name on the media host. */
  avatar?: Maybe<Scalars['String']['output']>;
  createdDate?: Maybe<Scalars['UnixTime']['output']>;
  /** Null, or with an unspecified plan, for a private seller. */
  business?: Maybe<Accounts_Business>;
  verification?: Maybe<Accounts_Verification>;
};


export type AccountCreatedDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Accounts_Business = {
  __typename?: 'Accounts_Business';
  id?: Maybe<Scalars['String']['output']>;
  plan?: Maybe<Accounts_BusinessPlan>;
  hasDelivery?: Maybe<Scalars['Boolean']['output']>;
};

export enum Accounts_BusinessPlan {
  BusinessPlanUnspecified = 'BUSINESS_PLAN_UNSPECIFIED',
  Enterprise = 'ENTERPRISE',
  Premium = 'PREMIUM',
  Pro = 'PRO'
}

export type Accounts_Verification = {
  __typename?: 'Accounts_Verification';
  isVerified?: Maybe<Scalars['Boolean']['output']>;
  date?: Maybe<Scalars['UnixTime']['output']>;
};


export type Accounts_VerificationDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Accounts_MyAccount = {
  __typename?: 'Accounts_MyAccount';
  phones?: Maybe<Array<Accounts_PhoneNumber>>;
};

export type Accounts_PhoneNumbersResponse = {
  __typename?: 'Accounts_PhoneNumbersResponse';
  phoneNumbers?: Maybe<Array<Accounts_PhoneNumber>>;
};

export type Accounts_PhoneNumber = {
  __typename?: 'Accounts_PhoneNumber';
  /** The whole number in digits, with the country code and without "+". */
  number?: Maybe<Scalars['String']['output']>;
  /** The digits after the country code. */
  nationalNumber?: Maybe<Scalars['String']['output']>;
  countryCode?: Maybe<Scalars['String']['output']>;
  /** Null until the number is verified. */
  verificationDate?: Maybe<Scalars['UnixTime']['output']>;
  isInternational?: Maybe<Scalars['Boolean']['output']>;
};


export type Accounts_PhoneNumberVerificationDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Profile_Profile = {
  __typename?: 'Profile_Profile';
  /** The user id. */
  id: Scalars['String']['output'];
  currency?: Maybe<Scalars['String']['output']>;
  /** File name on the media host. */
  coverImage?: Maybe<Scalars['String']['output']>;
  /** The user asked not to be offered automatic republication again. */
  hideAutoRepublishPopup?: Maybe<Scalars['Boolean']['output']>;
};

export type Profile_GetProfileRequestInput = {
  /** The user id. */
  id?: InputMaybe<Scalars['String']['input']>;
};

export type Profile_UpsertProfileRequestInput = {
  hideAutoRepublishPopup?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Ads_ProfileResponse = {
  __typename?: 'Ads_ProfileResponse';
  ads?: Maybe<Array<Advert>>;
  /** All adverts of the seller, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
};

export type Ads_ProfileInput = {
  login?: InputMaybe<Scalars['String']['input']>;
  sort?: InputMaybe<Ads_Sort>;
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type UserTracking = {
  __typename?: 'UserTracking';
  userTrackingId?: Maybe<Scalars['String']['output']>;
};

export type Ads_CabinetResponse = {
  __typename?: 'Ads_CabinetResponse';
  ads?: Maybe<Array<Advert>>;
  counters?: Maybe<Ads_CabinetCounters>;
};

/** The number of the user's adverts in each tab. */
export type Ads_CabinetCounters = {
  __typename?: 'Ads_CabinetCounters';
  all?: Maybe<Scalars['Int']['output']>;
  active?: Maybe<Scalars['Int']['output']>;
  not_active?: Maybe<Scalars['Int']['output']>;
  draft?: Maybe<Scalars['Int']['output']>;
  blocked?: Maybe<Scalars['Int']['output']>;
  hidden?: Maybe<Scalars['Int']['output']>;
};

export type Ads_CabinetInput = {
  tab?: InputMaybe<Ads_CabinetTab>;
  pagination?: InputMaybe<Common_PaginationInput>;
  sort?: InputMaybe<Ads_Sort>;
};

export enum Ads_CabinetTab {
  CabinetTabActive = 'CABINET_TAB_ACTIVE',
  CabinetTabAll = 'CABINET_TAB_ALL',
  CabinetTabBlocked = 'CABINET_TAB_BLOCKED',
  CabinetTabDraft = 'CABINET_TAB_DRAFT',
  CabinetTabHidden = 'CABINET_TAB_HIDDEN',
  CabinetTabNotActive = 'CABINET_TAB_NOT_ACTIVE',
  CabinetTabUnspecified = 'CABINET_TAB_UNSPECIFIED'
}

export type Views_AdsViewsResponse = {
  __typename?: 'Views_AdsViewsResponse';
  views?: Maybe<Array<Views_AdViews>>;
};

export type Views_AdsViewsRequestInput = {
  adIds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Ad_ProductSettingsResponse = {
  __typename?: 'Ad_ProductSettingsResponse';
  /** The product that runs on the advert; null when none does. */
  selectedProduct?: Maybe<Ad_SelectedProduct>;
  ad?: Maybe<Advert>;
  /** The wallet balance in cents. */
  cash?: Maybe<Scalars['Int']['output']>;
  availableProducts?: Maybe<Array<Ad_AvailableProduct>>;
};

export type Ad_SelectedProduct = {
  __typename?: 'Ad_SelectedProduct';
  /** The product id: the same for every advert that has the product. */
  id?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Ad_ProductState>;
  /** The label's number, for a label. */
  labelId?: Maybe<Scalars['Int']['output']>;
  /** Days. */
  duration?: Maybe<Scalars['Int']['output']>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  activeUntil?: Maybe<Scalars['UnixTime']['output']>;
};


export type Ad_SelectedProductActiveUntilArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Ad_AvailableProduct = {
  __typename?: 'Ad_AvailableProduct';
  productId?: Maybe<Scalars['String']['output']>;
  order?: Maybe<Scalars['Int']['output']>;
  /** Cents per day. */
  price?: Maybe<Scalars['Int']['output']>;
  available?: Maybe<Scalars['Boolean']['output']>;
  /** Only for a label. */
  labelProductData?: Maybe<Ad_LabelProductData>;
  /** Only for a highlighting. */
  listHighlightingData?: Maybe<Ad_ListHighlightingData>;
};

export type Ad_LabelProductData = {
  __typename?: 'Ad_LabelProductData';
  /** The label's number, sent as `labelId`. */
  label?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  color?: Maybe<Common_Color>;
  gradient?: Maybe<Gradient>;
};

export type Ad_ListHighlightingData = {
  __typename?: 'Ad_ListHighlightingData';
  /** The highlighting: "animation", "frame" or "animation_and_frame". */
  title?: Maybe<Scalars['String']['output']>;
};

export type Ad_ProductSettingsInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  productsType?: InputMaybe<Ad_ProductType>;
};

export enum Ad_ProductType {
  AdProductTypeLabel = 'AD_PRODUCT_TYPE_LABEL',
  AdProductTypeListHighlighting = 'AD_PRODUCT_TYPE_LIST_HIGHLIGHTING'
}

export type Ad_ProductInfoResponse = {
  __typename?: 'Ad_ProductInfoResponse';
  /** A list, in spite of its name. */
  product?: Maybe<Array<Maybe<Ad_ProductInfo>>>;
};

/** The price of one product for one advert. */
export type Ad_ProductInfo = {
  __typename?: 'Ad_ProductInfo';
  id?: Maybe<Scalars['String']['output']>;
  adId?: Maybe<Scalars['String']['output']>;
  /** The product's name: different for each product type. */
  title?: Maybe<Scalars['String']['output']>;
  /** Cents. */
  price?: Maybe<Scalars['Int']['output']>;
  available?: Maybe<Scalars['Boolean']['output']>;
  labelId?: Maybe<Scalars['Int']['output']>;
  /** A text for the payment screen; may be empty. */
  note?: Maybe<Scalars['String']['output']>;
};

export type Ad_ProductInfoInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  productType?: InputMaybe<Ad_ProductInfoType>;
};

export enum Ad_ProductInfoType {
  AdProductInfoTypeAutorepublish = 'AD_PRODUCT_INFO_TYPE_AUTOREPUBLISH',
  AdProductInfoTypeLabel = 'AD_PRODUCT_INFO_TYPE_LABEL',
  AdProductInfoTypeListHighlighting = 'AD_PRODUCT_INFO_TYPE_LIST_HIGHLIGHTING',
  AdProductInfoTypePackage = 'AD_PRODUCT_INFO_TYPE_PACKAGE',
  AdProductInfoTypePublish = 'AD_PRODUCT_INFO_TYPE_PUBLISH',
  AdProductInfoTypeRepublish = 'AD_PRODUCT_INFO_TYPE_REPUBLISH'
}

export type Ad_MultiProductInfoInput = {
  adIds?: InputMaybe<Array<Scalars['String']['input']>>;
  productType?: InputMaybe<Ad_MultiProductInfoType>;
};

export enum Ad_MultiProductInfoType {
  AdProductInfoTypeAutorepublish = 'AD_PRODUCT_INFO_TYPE_AUTOREPUBLISH',
  AdProductInfoTypeRepublish = 'AD_PRODUCT_INFO_TYPE_REPUBLISH'
}

export type Ad_BuyAdProductInput = {
  adID?: InputMaybe<Scalars['String']['input']>;
  /** Days. */
  duration?: InputMaybe<Scalars['Int']['input']>;
  productId?: InputMaybe<Scalars['String']['input']>;
  /** Only for a label. */
  labelId?: InputMaybe<Scalars['Int']['input']>;
};

export type Ad_StopProductInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  productId?: InputMaybe<Scalars['String']['input']>;
};

export type Ad_AdWithTransactionResponse = {
  __typename?: 'Ad_AdWithTransactionResponse';
  adWithTransaction?: Maybe<Ad_AdWithTransaction>;
};

export type Ad_AdsWithTransactionsResponse = {
  __typename?: 'Ad_AdsWithTransactionsResponse';
  /** One entry per advert. */
  adsWithTransactions?: Maybe<Array<Ad_AdWithTransaction>>;
};

/** A changed advert with the payment for the change. */
export type Ad_AdWithTransaction = {
  __typename?: 'Ad_AdWithTransaction';
  ad?: Maybe<Advert>;
  transactionInfo?: Maybe<Ad_TransactionInfo>;
};

export type Ad_TransactionInfo = {
  __typename?: 'Ad_TransactionInfo';
  /** The wallet transaction. */
  id: Scalars['ID']['output'];
};

export type Ad_UpsertPackageInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  /** Empty when none is chosen. */
  packageId?: InputMaybe<Scalars['String']['input']>;
  renewAutomatically?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Ad_StopPackageInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
};

export type Ad_StartAutoRepublishAdsInput = {
  ids?: InputMaybe<Array<Scalars['String']['input']>>;
  autoRepublishSchedule?: InputMaybe<WeekScheduleInput>;
};

/** `WeekSchedule` as it is sent. */
export type WeekScheduleInput = {
  monday?: InputMaybe<RepublisherDayScheduleInput>;
  tuesday?: InputMaybe<RepublisherDayScheduleInput>;
  wednesday?: InputMaybe<RepublisherDayScheduleInput>;
  thursday?: InputMaybe<RepublisherDayScheduleInput>;
  friday?: InputMaybe<RepublisherDayScheduleInput>;
  saturday?: InputMaybe<RepublisherDayScheduleInput>;
  sunday?: InputMaybe<RepublisherDayScheduleInput>;
};

export type RepublisherDayScheduleInput = {
  enabled?: InputMaybe<Scalars['Boolean']['input']>;
  /** Times of the day as "HH:mm". */
  times?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Ad_BoostersSettingsResponse = {
  __typename?: 'Ad_BoostersSettingsResponse';
  boosters?: Maybe<Array<Ad_BoosterWithBounds>>;
};

/** The booster of one advert with the bounds for its settings. */
export type Ad_BoosterWithBounds = {
  __typename?: 'Ad_BoosterWithBounds';
  /** Null when the advert never had one. */
  booster?: Maybe<Ad_Booster>;
  /** Cents. */
  minClickPrice?: Maybe<Scalars['Int']['output']>;
  /** Cents. */
  maxClickPrice?: Maybe<Scalars['Int']['output']>;
  /** Cents. */
  minDailyLimit?: Maybe<Scalars['Int']['output']>;
};

/** The pay-per-click promotion of one advert. */
export type Ad_Booster = {
  __typename?: 'Ad_Booster';
  id: Scalars['ID']['output'];
  state?: Maybe<Ad_BoosterState>;
  /** Cents. */
  clickPrice?: Maybe<Scalars['Int']['output']>;
  /** Cents per day. */
  dailyLimit?: Maybe<Scalars['Int']['output']>;
  /** Cents left to spend. */
  budget?: Maybe<Scalars['Int']['output']>;
  /** Days; 999 means no limit. */
  period?: Maybe<Scalars['Int']['output']>;
  /** Republish automatically while boosted. */
  republish?: Maybe<Scalars['Boolean']['output']>;
  totalClicks?: Maybe<Scalars['Int']['output']>;
  dailySpendings?: Maybe<Ad_BoosterSpendings>;
  ad?: Maybe<Advert>;
};

/** `RUNNING`, `OUT_OF_MONEY` and `BUDGET_EXCEEDED` count as an active booster. */
export enum Ad_BoosterState {
  AdNotPublic = 'AD_NOT_PUBLIC',
  BoosterStateUnspecified = 'BOOSTER_STATE_UNSPECIFIED',
  BudgetExceeded = 'BUDGET_EXCEEDED',
  Expired = 'EXPIRED',
  OutOfMoney = 'OUT_OF_MONEY',
  Running = 'RUNNING',
  Stopped = 'STOPPED'
}

export type Ad_BoosterSpendings = {
  __typename?: 'Ad_BoosterSpendings';
  /** Cents spent today. */
  amount?: Maybe<Scalars['Int']['output']>;
  /** Cents spent since the start. */
  amountSinceStart?: Maybe<Scalars['Int']['output']>;
};

export type Ad_BoostersResponse = {
  __typename?: 'Ad_BoostersResponse';
  boosters?: Maybe<Array<Ad_Booster>>;
};

export type Ad_UpsertBoostersInput = {
  ids?: InputMaybe<Array<Scalars['String']['input']>>;
  /** Days; 999 means no limit. */
  period?: InputMaybe<Scalars['Int']['input']>;
  republish?: InputMaybe<Scalars['Boolean']['input']>;
  /** Cents per day. */
  dailyLimit?: InputMaybe<Scalars['Int']['input']>;
  /** Cents. */
  clickPrice?: InputMaybe<Scalars['Int']['input']>;
};

export type ViewsStatsResponse = {
  __typename?: 'ViewsStatsResponse';
  views?: Maybe<Array<View>>;
  countToday?: Maybe<Scalars['Int']['output']>;
  /** In the whole period. */
  totalCount?: Maybe<Scalars['Int']['output']>;
};

/** The views of one hour or day. */
export type View = {
  __typename?: 'View';
  /** The start of the hour or day. */
  date?: Maybe<Scalars['UnixTime']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
};


/** The views of one hour or day. */
export type ViewDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Booster_AdStatsResponse = {
  __typename?: 'Booster_AdStatsResponse';
  buckets?: Maybe<Array<Booster_HistogramBucket>>;
  totals?: Maybe<Booster_StatsTotals>;
};

/** What a booster brought in one hour or day. */
export type Booster_HistogramBucket = {
  __typename?: 'Booster_HistogramBucket';
  /** The start of the hour or day. */
  date?: Maybe<Scalars['UnixTime']['output']>;
  impressions?: Maybe<Scalars['Float']['output']>;
  clicks?: Maybe<Scalars['Float']['output']>;
  /** A percentage. */
  ctr?: Maybe<Scalars['Float']['output']>;
  /** Cents. */
  price?: Maybe<Scalars['Float']['output']>;
  /** The advert's package at that time: a `PackageAlias` value, its short name such as "turbo", or empty. */
  package?: Maybe<Scalars['String']['output']>;
};


/** What a booster brought in one hour or day. */
export type Booster_HistogramBucketDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Booster_StatsTotals = {
  __typename?: 'Booster_StatsTotals';
  impressions?: Maybe<Scalars['Float']['output']>;
  clicks?: Maybe<Scalars['Float']['output']>;
  /** A percentage. */
  ctr?: Maybe<Scalars['Float']['output']>;
  /** Cents. */
  price?: Maybe<Scalars['Float']['output']>;
};

export type Favorites_CounterResponse = {
  __typename?: 'Favorites_CounterResponse';
  ads?: Maybe<Array<Favorites_AdCounter>>;
};

export type Favorites_AdCounter = {
  __typename?: 'Favorites_AdCounter';
  count?: Maybe<Scalars['Int']['output']>;
};

export type ViewsStatsInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  interval?: InputMaybe<IntervalViews>;
  period?: InputMaybe<ViewsStatsPeriodInput>;
};

/** `HOUR` for a single day, else `DAY`. */
export enum IntervalViews {
  Day = 'DAY',
  Hour = 'HOUR',
  IntervalUnspecified = 'INTERVAL_UNSPECIFIED'
}

/** The first and the last day, as "yyyy-MM-dd". */
export type ViewsStatsPeriodInput = {
  from?: InputMaybe<Scalars['String']['input']>;
  to?: InputMaybe<Scalars['String']['input']>;
};

export type Favorites_CounterRequestInput = {
  adIds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type OwnEventsResponse = {
  __typename?: 'OwnEventsResponse';
  events?: Maybe<Array<Event>>;
  /** All events, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
};

/** Something that happened to one of the user's adverts. */
export type Event = {
  __typename?: 'Event';
  ad_id?: Maybe<Scalars['String']['output']>;
  /** The advert's title. */
  title?: Maybe<I18NKey>;
  date?: Maybe<Scalars['UnixTime']['output']>;
  type?: Maybe<Event_Type>;
  ip?: Maybe<Scalars['String']['output']>;
};


/** Something that happened to one of the user's adverts. */
export type EventDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export enum Event_Type {
  EventType_TavloCall = 'EVENT_TYPE_TAVLO_CALL',
  EventTypeAdAccept = 'EVENT_TYPE_AD_ACCEPT',
  EventTypeAdAdd = 'EVENT_TYPE_AD_ADD',
  EventTypeAdAddContactsOnlyChat = 'EVENT_TYPE_AD_ADD_CONTACTS_ONLY_CHAT',
  EventTypeAdAutorepublish = 'EVENT_TYPE_AD_AUTOREPUBLISH',
  EventTypeAdAutorepublisherOff = 'EVENT_TYPE_AD_AUTOREPUBLISHER_OFF',
  EventTypeAdAutorepublisherOn = 'EVENT_TYPE_AD_AUTOREPUBLISHER_ON',
  EventTypeAdAutorepublisherSettings = 'EVENT_TYPE_AD_AUTOREPUBLISHER_SETTINGS',
  EventTypeAdBlock = 'EVENT_TYPE_AD_BLOCK',
  EventTypeAdBlockTransfer = 'EVENT_TYPE_AD_BLOCK_TRANSFER',
  EventTypeAdColorize = 'EVENT_TYPE_AD_COLORIZE',
  EventTypeAdEdit = 'EVENT_TYPE_AD_EDIT',
  EventTypeAdExpire = 'EVENT_TYPE_AD_EXPIRE',
  EventTypeAdHide = 'EVENT_TYPE_AD_HIDE',
  EventTypeAdPay = 'EVENT_TYPE_AD_PAY',
  EventTypeAdRemove = 'EVENT_TYPE_AD_REMOVE',
  EventTypeAdRepublish = 'EVENT_TYPE_AD_REPUBLISH',
  EventTypeAdRepublishBoost = 'EVENT_TYPE_AD_REPUBLISH_BOOST',
  EventTypeAdRepublishFree = 'EVENT_TYPE_AD_REPUBLISH_FREE',
  EventTypeAdShow = 'EVENT_TYPE_AD_SHOW',
  EventTypeAdVipAdd = 'EVENT_TYPE_AD_VIP_ADD',
  EventTypeAdVipEdit = 'EVENT_TYPE_AD_VIP_EDIT',
  EventTypeAdVipExpire = 'EVENT_TYPE_AD_VIP_EXPIRE',
  EventTypeAdVipHide = 'EVENT_TYPE_AD_VIP_HIDE',
  EventTypeAdVipPay = 'EVENT_TYPE_AD_VIP_PAY',
  EventTypeAdVipRemove = 'EVENT_TYPE_AD_VIP_REMOVE',
  EventTypeBidFinished = 'EVENT_TYPE_BID_FINISHED',
  EventTypeBidRefused = 'EVENT_TYPE_BID_REFUSED',
  EventTypeBidStarted = 'EVENT_TYPE_BID_STARTED',
  EventTypeBoosterCompanyCreate = 'EVENT_TYPE_BOOSTER_COMPANY_CREATE',
  EventTypeBoosterCompanyEditSettings = 'EVENT_TYPE_BOOSTER_COMPANY_EDIT_SETTINGS',
  EventTypeBoosterCompanyStop = 'EVENT_TYPE_BOOSTER_COMPANY_STOP',
  EventTypeBoosterCreate = 'EVENT_TYPE_BOOSTER_CREATE',
  EventTypeBoosterEditSettings = 'EVENT_TYPE_BOOSTER_EDIT_SETTINGS',
  EventTypeBoosterStop = 'EVENT_TYPE_BOOSTER_STOP',
  EventTypeBuyAdPackageLite = 'EVENT_TYPE_BUY_AD_PACKAGE_LITE',
  EventTypeBuyAdPackagePlus = 'EVENT_TYPE_BUY_AD_PACKAGE_PLUS',
  EventTypeBuyAdPackageTurbo = 'EVENT_TYPE_BUY_AD_PACKAGE_TURBO',
  EventTypeBuyAnimation = 'EVENT_TYPE_BUY_ANIMATION',
  EventTypeBuyAnimationAndFrame = 'EVENT_TYPE_BUY_ANIMATION_AND_FRAME',
  EventTypeBuyFrame = 'EVENT_TYPE_BUY_FRAME',
  EventTypeBuyLabel = 'EVENT_TYPE_BUY_LABEL',
  EventTypeBuyWideCard = 'EVENT_TYPE_BUY_WIDE_CARD',
  EventTypeCadastrAdd = 'EVENT_TYPE_CADASTR_ADD',
  EventTypeCadastrEdit = 'EVENT_TYPE_CADASTR_EDIT',
  EventTypeCadastrRemove = 'EVENT_TYPE_CADASTR_REMOVE',
  EventTypeCancelAdPackageLite = 'EVENT_TYPE_CANCEL_AD_PACKAGE_LITE',
  EventTypeCancelAdPackagePlus = 'EVENT_TYPE_CANCEL_AD_PACKAGE_PLUS',
  EventTypeCancelAdPackageTurbo = 'EVENT_TYPE_CANCEL_AD_PACKAGE_TURBO',
  EventTypeCancelAnimation = 'EVENT_TYPE_CANCEL_ANIMATION',
  EventTypeCancelAnimationAndFrame = 'EVENT_TYPE_CANCEL_ANIMATION_AND_FRAME',
  EventTypeCancelFrame = 'EVENT_TYPE_CANCEL_FRAME',
  EventTypeCancelLabel = 'EVENT_TYPE_CANCEL_LABEL',
  EventTypeCancelWideCard = 'EVENT_TYPE_CANCEL_WIDE_CARD',
  EventTypeCellPhoneCall = 'EVENT_TYPE_CELL_PHONE_CALL',
  EventTypeChangeLabel = 'EVENT_TYPE_CHANGE_LABEL',
  EventTypeClickAdMessage = 'EVENT_TYPE_CLICK_AD_MESSAGE',
  EventTypeClickAdMessage_2 = 'EVENT_TYPE_CLICK_AD_MESSAGE_2',
  EventTypeClickOnAdPhoneNumber = 'EVENT_TYPE_CLICK_ON_AD_PHONE_NUMBER',
  EventTypeClickOnAdPhoneNumber_2 = 'EVENT_TYPE_CLICK_ON_AD_PHONE_NUMBER_2',
  EventTypeContactAdd = 'EVENT_TYPE_CONTACT_ADD',
  EventTypeContactDeleteAdmin = 'EVENT_TYPE_CONTACT_DELETE_ADMIN',
  EventTypeContactDeleteUser = 'EVENT_TYPE_CONTACT_DELETE_USER',
  EventTypeDisableAuction = 'EVENT_TYPE_DISABLE_AUCTION',
  EventTypeDraftAdd = 'EVENT_TYPE_DRAFT_ADD',
  EventTypeDraftEdit = 'EVENT_TYPE_DRAFT_EDIT',
  EventTypeDraftRemove = 'EVENT_TYPE_DRAFT_REMOVE',
  EventTypeEnableAuction = 'EVENT_TYPE_ENABLE_AUCTION',
  EventTypeExpireAdPackageLite = 'EVENT_TYPE_EXPIRE_AD_PACKAGE_LITE',
  EventTypeExpireAdPackagePlus = 'EVENT_TYPE_EXPIRE_AD_PACKAGE_PLUS',
  EventTypeExpireAdPackageTurbo = 'EVENT_TYPE_EXPIRE_AD_PACKAGE_TURBO',
  EventTypeFavoritesCreate = 'EVENT_TYPE_FAVORITES_CREATE',
  EventTypeFavoritesRemove = 'EVENT_TYPE_FAVORITES_REMOVE',
  EventTypeRecommendationClick = 'EVENT_TYPE_RECOMMENDATION_CLICK',
  EventTypeRecommendationImpression = 'EVENT_TYPE_RECOMMENDATION_IMPRESSION',
  EventTypeRemoveAccountRequest = 'EVENT_TYPE_REMOVE_ACCOUNT_REQUEST',
  EventTypeRenewAdPackageLite = 'EVENT_TYPE_RENEW_AD_PACKAGE_LITE',
  EventTypeRenewAdPackagePlus = 'EVENT_TYPE_RENEW_AD_PACKAGE_PLUS',
  EventTypeRenewAdPackageTurbo = 'EVENT_TYPE_RENEW_AD_PACKAGE_TURBO',
  EventTypeSubscriptionCreate = 'EVENT_TYPE_SUBSCRIPTION_CREATE',
  EventTypeSubscriptionCreateAdPriceChange = 'EVENT_TYPE_SUBSCRIPTION_CREATE_AD_PRICE_CHANGE',
  EventTypeSubscriptionCreateCompanyAds = 'EVENT_TYPE_SUBSCRIPTION_CREATE_COMPANY_ADS',
  EventTypeSubscriptionCreateFavoritesAdPriceChange = 'EVENT_TYPE_SUBSCRIPTION_CREATE_FAVORITES_AD_PRICE_CHANGE',
  EventTypeSubscriptionCreateSearchQuery = 'EVENT_TYPE_SUBSCRIPTION_CREATE_SEARCH_QUERY',
  EventTypeSubscriptionCreateUserAds = 'EVENT_TYPE_SUBSCRIPTION_CREATE_USER_ADS',
  EventTypeSubscriptionRemove = 'EVENT_TYPE_SUBSCRIPTION_REMOVE',
  EventTypeSubscriptionRemoveAdPriceChange = 'EVENT_TYPE_SUBSCRIPTION_REMOVE_AD_PRICE_CHANGE',
  EventTypeSubscriptionRemoveCompanyAds = 'EVENT_TYPE_SUBSCRIPTION_REMOVE_COMPANY_ADS',
  EventTypeSubscriptionRemoveFavoritesAdPriceChange = 'EVENT_TYPE_SUBSCRIPTION_REMOVE_FAVORITES_AD_PRICE_CHANGE',
  EventTypeSubscriptionRemoveSearchQuery = 'EVENT_TYPE_SUBSCRIPTION_REMOVE_SEARCH_QUERY',
  EventTypeSubscriptionRemoveUserAds = 'EVENT_TYPE_SUBSCRIPTION_REMOVE_USER_ADS',
  EventTypeThirdPartyAdvSubscribe = 'EVENT_TYPE_THIRD_PARTY_ADV_SUBSCRIBE',
  EventTypeThirdPartyAdvSubscribeActivate = 'EVENT_TYPE_THIRD_PARTY_ADV_SUBSCRIBE_ACTIVATE',
  EventTypeThirdPartyAdvUnsubscribe = 'EVENT_TYPE_THIRD_PARTY_ADV_UNSUBSCRIBE',
  EventTypeUnspecified = 'EVENT_TYPE_UNSPECIFIED'
}

export type OwnEventsRequest = {
  /** Absent for the events of all adverts. */
  adId?: InputMaybe<Scalars['String']['input']>;
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type Views_ListViewsResponse = {
  __typename?: 'Views_ListViewsResponse';
  viewedAds?: Maybe<Array<Views_ViewedAds>>;
  /** All viewed adverts, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
};

/** A group of viewed adverts. */
export type Views_ViewedAds = {
  __typename?: 'Views_ViewedAds';
  adIds?: Maybe<Array<Scalars['String']['output']>>;
  ads?: Maybe<Array<Advert>>;
};

export type Views_ListViewsRequest = {
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type OwnSearchQueriesResponse = {
  __typename?: 'OwnSearchQueriesResponse';
  searchQueries?: Maybe<Array<OwnSearchQuery>>;
  count?: Maybe<Scalars['Int']['output']>;
};

export type OwnSearchQuery = {
  __typename?: 'OwnSearchQuery';
  accountId?: Maybe<Scalars['String']['output']>;
  searchQuery?: Maybe<Scalars['String']['output']>;
  date?: Maybe<Scalars['UnixTime']['output']>;
};

export type OwnSearchQueriesRequest = {
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type Favorites_ListResponse = {
  __typename?: 'Favorites_ListResponse';
  favorites?: Maybe<Array<Favorites_Favorite>>;
  /** The categories that the user's favourites fall in. */
  categories?: Maybe<Array<Favorites_FavoritesCategorie>>;
  /** All matching favourites, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
};

export type Favorites_Favorite = {
  __typename?: 'Favorites_Favorite';
  adId: Scalars['String']['output'];
  ad?: Maybe<Advert>;
  date?: Maybe<Scalars['UnixTime']['output']>;
  updated?: Maybe<Scalars['UnixTime']['output']>;
  /** The user's own note; may be empty. */
  note?: Maybe<Scalars['String']['output']>;
};


export type Favorites_FavoriteDateArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type Favorites_FavoriteUpdatedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Favorites_FavoritesCategorie = {
  __typename?: 'Favorites_FavoritesCategorie';
  category?: Maybe<Category>;
  count?: Maybe<Scalars['Int']['output']>;
  /** The subcategories with their counts. */
  categories?: Maybe<Array<Favorites_FavoritesCategorie>>;
};

export type Favorites_OwnResponse = {
  __typename?: 'Favorites_OwnResponse';
  /** Advert ids. */
  favorites?: Maybe<Array<Scalars['String']['output']>>;
};

export type Favorites_CheckResponse = {
  __typename?: 'Favorites_CheckResponse';
  /** The ids that are favourites. */
  adIds?: Maybe<Array<Scalars['String']['output']>>;
};

export type Favorites_ListRequestInput = {
  /** Narrows the list by a text. */
  query?: InputMaybe<Scalars['String']['input']>;
  subCategoryId?: InputMaybe<Scalars['Int']['input']>;
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type Favorites_CheckRequestInput = {
  adIds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Favorites_UpsertRequestInput = {
  adId?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Scalars['String']['input']>;
};

export type Favorites_DeleteRequestInput = {
  adIds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type Subscriptions_ListResponse = {
  __typename?: 'Subscriptions_ListResponse';
  subscriptions?: Maybe<Array<Subscriptions_SubscriptionTavlo>>;
  count?: Maybe<Scalars['Int']['output']>;
};

export type Subscriptions_UpdateManyResponse = {
  __typename?: 'Subscriptions_UpdateManyResponse';
  subscriptions?: Maybe<Array<Subscriptions_SubscriptionTavlo>>;
};

/** A saved search (`search` is set) or a followed seller (`userAds` is set). */
export type Subscriptions_SubscriptionTavlo = {
  __typename?: 'Subscriptions_SubscriptionTavlo';
  id: Scalars['Int']['output'];
  type?: Maybe<Subscriptions_SubscriptionType>;
  title?: Maybe<Scalars['String']['output']>;
  /** True when the user wants no notifications. */
  noNotifications?: Maybe<Scalars['Boolean']['output']>;
  status?: Maybe<Subscriptions_SubscriptionStatus>;
  dates?: Maybe<Subscriptions_Dates>;
  search?: Maybe<Subscriptions_Search>;
  userAds?: Maybe<Subscriptions_UserAds>;
};

/** `TYPE_SEARCH` is a saved search, `TYPE_USER_ADS` a followed seller. */
export enum Subscriptions_SubscriptionType {
  TypeSearch = 'TYPE_SEARCH',
  TypeUnspecified = 'TYPE_UNSPECIFIED',
  TypeUserAds = 'TYPE_USER_ADS'
}

export enum Subscriptions_SubscriptionStatus {
  StatusActive = 'STATUS_ACTIVE',
  StatusExpired = 'STATUS_EXPIRED',
  StatusRemoved = 'STATUS_REMOVED'
}

export type Subscriptions_Dates = {
  __typename?: 'Subscriptions_Dates';
  created?: Maybe<Scalars['UnixTime']['output']>;
  updated?: Maybe<Scalars['UnixTime']['output']>;
  lastViewed?: Maybe<Scalars['UnixTime']['output']>;
  lastNotificationReceived?: Maybe<Scalars['UnixTime']['output']>;
};


export type Subscriptions_DatesCreatedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type Subscriptions_DatesUpdatedArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Subscriptions_Search = {
  __typename?: 'Subscriptions_Search';
  searchQuery?: Maybe<Scalars['String']['output']>;
  categoryId?: Maybe<Scalars['Int']['output']>;
  subcategoryId?: Maybe<Scalars['Int']['output']>;
  filters?: Maybe<Array<Ads_FiltersValue>>;
  adImageRequired?: Maybe<Scalars['Boolean']['output']>;
  oneAdFromEachUserRequired?: Maybe<Scalars['Boolean']['output']>;
  searchExactMatch?: Maybe<Scalars['Boolean']['output']>;
  searchTitleOnly?: Maybe<Scalars['Boolean']['output']>;
  searchStore?: Maybe<Scalars['Boolean']['output']>;
};

export type Subscriptions_UserAds = {
  __typename?: 'Subscriptions_UserAds';
  adImageRequired?: Maybe<Scalars['Boolean']['output']>;
  subjectUserId?: Maybe<Scalars['String']['output']>;
  subjectUser?: Maybe<Subscriptions_SubjectUser>;
  /** The seller's adverts. */
  subjectUserAds?: Maybe<Array<Advert>>;
};

/** The followed seller. */
export type Subscriptions_SubjectUser = {
  __typename?: 'Subscriptions_SubjectUser';
  id: Scalars['String']['output'];
  login?: Maybe<Scalars['String']['output']>;
  /** File name on the media host. */
  avatar?: Maybe<Scalars['String']['output']>;
  createdDate?: Maybe<Scalars['UnixTime']['output']>;
  verification?: Maybe<Accounts_Verification>;
};

export type Subscriptions_ListRequestInput = {
  statuses?: InputMaybe<Array<Subscriptions_SubscriptionStatus>>;
  types?: InputMaybe<Array<Subscriptions_SubscriptionType>>;
  pagination?: InputMaybe<Common_PaginationInput>;
  sort?: InputMaybe<Subscriptions_SortInput>;
};

export type Subscriptions_SortInput = {
  direction?: InputMaybe<Common_Sort>;
  field?: InputMaybe<Subscriptions_SubscriptionSort>;
};

export enum Subscriptions_SubscriptionSort {
  SortCreatedDate = 'SORT_CREATED_DATE',
  SortUnspecified = 'SORT_UNSPECIFIED'
}

/** `subjectUserId` for a followed seller, the other members for a saved search. */
export type Subscriptions_ExistsRequestInput = {
  type?: InputMaybe<Subscriptions_SubscriptionType>;
  subjectUserId?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<Array<Ads_FiltersValueInput>>;
  searchQuery?: InputMaybe<Scalars['String']['input']>;
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
};

export type Subscriptions_UpsertRequestInput = {
  /** Null or absent for a new subscription. */
  id?: InputMaybe<Scalars['Int']['input']>;
  type?: InputMaybe<Subscriptions_SubscriptionType>;
  noNotifications?: InputMaybe<Scalars['Boolean']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  status?: InputMaybe<Subscriptions_SubscriptionStatus>;
  search?: InputMaybe<Subscriptions_SearchInput>;
  userAds?: InputMaybe<Subscriptions_UserAdsInput>;
};

export type Subscriptions_SearchInput = {
  filters?: InputMaybe<Array<Ads_FiltersValueInput>>;
  categoryId?: InputMaybe<Scalars['Int']['input']>;
  subcategoryId?: InputMaybe<Scalars['Int']['input']>;
  adImageRequired?: InputMaybe<Scalars['Boolean']['input']>;
  oneAdFromEachUserRequired?: InputMaybe<Scalars['Boolean']['input']>;
  searchExactMatch?: InputMaybe<Scalars['Boolean']['input']>;
  searchTitleOnly?: InputMaybe<Scalars['Boolean']['input']>;
  searchQuery?: InputMaybe<Scalars['String']['input']>;
};

export type Subscriptions_UserAdsInput = {
  adImageRequired?: InputMaybe<Scalars['Boolean']['input']>;
  subjectUserId?: InputMaybe<Scalars['String']['input']>;
  subjectUserLogin?: InputMaybe<Scalars['String']['input']>;
};

export type Subscriptions_SubscriptionUpdateManyRequestInput = {
  ids?: InputMaybe<Array<Scalars['Int']['input']>>;
  noNotifications?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Subscriptions_SubscriptionIdsRequestInput = {
  ids?: InputMaybe<Array<Scalars['Int']['input']>>;
};

/** All reviews about one user. */
export type Reviews_Topic = {
  __typename?: 'Reviews_Topic';
  /** The reviewed user. */
  id: Scalars['String']['output'];
  /** The user closed the profile to reviews. */
  isDisabled?: Maybe<Scalars['Boolean']['output']>;
  reviewsStats?: Maybe<Reviews_ReviewsStats>;
  /** The signed-in user's own review; null when there is none. */
  currentUserReview?: Maybe<Reviews_CurrentUserReview>;
  reviewer?: Maybe<Reviews_Reviewer>;
};

export type Reviews_ReviewsStats = {
  __typename?: 'Reviews_ReviewsStats';
  count?: Maybe<Scalars['Int']['output']>;
  median?: Maybe<Scalars['Float']['output']>;
  mean?: Maybe<Scalars['Float']['output']>;
  /** Number of reviews (`value`) for each rating from 1 to 5 (`key`). */
  histogram?: Maybe<Array<Reviews_HistogramEntry>>;
};

export type Reviews_HistogramEntry = {
  __typename?: 'Reviews_HistogramEntry';
  key?: Maybe<Scalars['Int']['output']>;
  value?: Maybe<Scalars['Int']['output']>;
};

export type Reviews_CurrentUserReview = {
  __typename?: 'Reviews_CurrentUserReview';
  status?: Maybe<Scalars['String']['output']>;
};

/** What the signed-in user may do as a reviewer. */
export type Reviews_Reviewer = {
  __typename?: 'Reviews_Reviewer';
  isBlocked?: Maybe<Scalars['Boolean']['output']>;
  isPostingLimited?: Maybe<Scalars['Boolean']['output']>;
  /** The user closed the own profile to reviews. */
  isDisabled?: Maybe<Scalars['Boolean']['output']>;
};

export type Reviews_ListResponse = {
  __typename?: 'Reviews_ListResponse';
  /** All reviews of the topic, not only this page. */
  count?: Maybe<Scalars['Int']['output']>;
  reviews?: Maybe<Array<Reviews_Review>>;
};

export type Reviews_Review = {
  __typename?: 'Reviews_Review';
  /** The author; one review per author and topic. */
  userId: Scalars['String']['output'];
  login?: Maybe<Scalars['String']['output']>;
  /** The reviewed user. */
  topicId?: Maybe<Scalars['String']['output']>;
  /** From 1 to 5. */
  rating?: Maybe<Scalars['Int']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  createdAt?: Maybe<Scalars['UnixTime']['output']>;
  updatedAt?: Maybe<Scalars['UnixTime']['output']>;
  reactionsStats?: Maybe<Reviews_ReactionsStats>;
  currentUserReaction?: Maybe<Reviews_Reaction>;
  /** The reviewed user's answer; null when there is none. */
  response?: Maybe<Reviews_Response>;
};


export type Reviews_ReviewCreatedAtArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type Reviews_ReviewUpdatedAtArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

export type Reviews_ReactionsStats = {
  __typename?: 'Reviews_ReactionsStats';
  /** Likes stand under `key` 1, dislikes under `key` -1. */
  histogram?: Maybe<Array<Reviews_HistogramEntry>>;
};

export enum Reviews_Reaction {
  ReactionDislike = 'REACTION_DISLIKE',
  ReactionLike = 'REACTION_LIKE',
  ReactionUnspecified = 'REACTION_UNSPECIFIED'
}

export type Reviews_Response = {
  __typename?: 'Reviews_Response';
  userId?: Maybe<Scalars['String']['output']>;
  login?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  createdAt?: Maybe<Scalars['UnixTime']['output']>;
  updatedAt?: Maybe<Scalars['UnixTime']['output']>;
};


export type Reviews_ResponseCreatedAtArgs = {
  input?: InputMaybe<DatetimeFormat>;
};


export type Reviews_ResponseUpdatedAtArgs = {
  input?: InputMaybe<DatetimeFormat>;
};

/** The signed-in user's own settings for reviews. */
export type Reviews_UserPolicy = {
  __typename?: 'Reviews_UserPolicy';
  id: Scalars['String']['output'];
  isDisabled?: Maybe<Scalars['Boolean']['output']>;
};

/** The project that a review belongs to; the client always sends `PROJECT_TITLE_TAVLO`. */
export enum Reviews_ProjectTitle {
  ProjectTitle_Tavlo = 'PROJECT_TITLE_TAVLO',
  ProjectTitleUnspecified = 'PROJECT_TITLE_UNSPECIFIED'
}

export enum Reviews_SortingType {
  SortingTypeDate = 'SORTING_TYPE_DATE',
  SortingTypeRating = 'SORTING_TYPE_RATING',
  SortingTypeReactions = 'SORTING_TYPE_REACTIONS',
  SortingTypeUnspecified = 'SORTING_TYPE_UNSPECIFIED'
}

export type Reviews_GetTopicRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
};

export type Reviews_ListRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  sortBy?: InputMaybe<Reviews_SortingType>;
  pagination?: InputMaybe<Common_PaginationInput>;
};

export type Reviews_UpsertRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  rating?: InputMaybe<Scalars['Int']['input']>;
  text?: InputMaybe<Scalars['String']['input']>;
};

export type Reviews_DeleteRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
};

export type Reviews_InsertReactionRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  /** The author of the review. */
  reviewUserId?: InputMaybe<Scalars['String']['input']>;
  reaction?: InputMaybe<Reviews_Reaction>;
};

export type Reviews_UpsertResponseRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  /** The author of the review. */
  reviewUserId?: InputMaybe<Scalars['String']['input']>;
  text?: InputMaybe<Scalars['String']['input']>;
};

export type Reviews_DeleteResponseRequestInput = {
  topicId?: InputMaybe<Scalars['String']['input']>;
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  /** The author of the review. */
  reviewUserId?: InputMaybe<Scalars['String']['input']>;
};

/** Applies to the signed-in user. */
export type Reviews_UpdateUserPolicyRequestInput = {
  projectTitle?: InputMaybe<Reviews_ProjectTitle>;
  isDisabled?: InputMaybe<Scalars['Boolean']['input']>;
};
