/** @jest-environment node */
import type { Advert } from '../../store/types.ts';
import { createTestClient, operations } from './testClient.ts';

/**
 * One client and one state serve all requests, so what a mutation changes is seen by the requests
 * after it. The constants below are read from this state when the module loads, before the first
 * request.
 */
const { state, idOf, run } = createTestClient();

const adverts = Object.values(state.adverts);
/**
 * Ana's adverts in the wanted state that have not run out yet. `expire` is in seconds and
 * Date.now() in milliseconds, hence the factor 1000.
 */
const own = (wanted: Advert['state']) =>
  adverts.filter(
    (advert) =>
      advert.ownerId === idOf('ana') && advert.state === wanted && advert.expire * 1000 > Date.now(),
  );
/**
 * Needs two published adverts. The cast hides a missing one from the type checker: with a single
 * advert `second` would be undefined, and requests such as HideAds would send no id. `mine`
 * carries most of the mutations, so DeleteAds must stay at the end of the list.
 */
const [mine, second] = own('AD_STATE_PUBLIC').map(({ id }) => id) as [string, string];
/**
 * With no such advert, reading `id` throws while the module loads, before the test starts. The
 * same holds for `unpaid`.
 */
const hidden = own('AD_STATE_HIDDEN')[0]!.id;
const unpaid = own('AD_STATE_NEED_PAY')[0]!.id;
/**
 * An advert of another account than ana's, for what a visitor does: viewing, complaining, adding
 * to favourites. It lies in the same subcategory, 659, as the search below.
 */
const car = adverts.find(
  ({ subcategoryId, ownerId }) => subcategoryId === 659 && ownerId === idOf('motors'),
)!;

const page = { skip: 0, limit: 20 };
/**
 * The review requests share this topic, so that the reaction, the response and both deletions
 * refer to the review that UpsertReview writes.
 */
const topic = { topicId: idOf('ion'), projectTitle: 'PROJECT_TITLE_TAVLO' };
const booster = (placement: string) => ({
  source: 'AD_SOURCE_ANDROID',
  placement,
  limit: 6,
  filter: { excludedCategoryIds: [1187, 1150, 1226, 1233], excludedSubcategoryIds: [1187, 1150, 1226, 1233] },
});
const week = { from: '2020-01-01', to: '2020-01-07' };
/**
 * Has a lower bound only and picks no options, so the filter is sent as an open range.
 */
const priceRange = { featureId: 2, optionIds: [], range: { min: 1000 }, unit: 'UNIT_EUR' };
/**
 * Gives both the category and its subcategory. The map's resolvers search by `subcategoryId ||
 * categoryId`, so 659 wins over 658 there.
 */
const search = {
  subcategoryId: 659,
  categoryId: 658,
  query: '',
  filters: [{ filterId: 6, features: [priceRange] }],
};
const schedule = { monday: { enabled: true, times: ['10:00'] } };
/**
 * The values show the shapes that a feature can have: a plain number, an amount with its unit, a
 * text per language, a list of files and a contact. The phone number is read from ana's account
 * instead of being written out, so it follows the seeded data.
 */
const features = [
  { id: 1, value: 776 },
  { id: 2, value: { value: 1500, unit: 'UNIT_MDL', mode: 'PM_FIXED' } },
  { id: 7, value: 12900 },
  { id: 8, value: 13859 },
  { id: 12, value: { ro: 'Bicicletă de oraș', ru: 'Городской велосипед', en: 'City bike' } },
  { id: 14, value: ['bike-1-1.jpg'] },
  {
    id: 16,
    value: { phone_numbers: [state.accounts[idOf('ana')]!.phones[0]!.number], without_number: false },
  },
];
const newAdvert = { categories: { categoryId: 1155, subcategoryId: 1156 }, features };

/** Requests that another user than ana sends: only the reviewed user can answer a review. */
const logins: Record<string, string> = { UpsertResponse: 'ion', DeleteResponse: 'ion' };

/**
 * Returns the key of the first stored token of the kind. If none has been issued, find gives
 * undefined and the index throws, so this can be called only after a query that issues such
 * tokens.
 */
const tokenOf = (kind: string) =>
  Object.entries(state.promotion.tokens).find(([, token]) => token.kind === kind)![0];

/**
 * Every operation with variables as the screens send them. They run in this order, since some need the result of earlier
 * ones; a function can read it from the state.
 */
const requests: Record<string, object | (() => object)> = {
  CategoryTree: { input: { id: 0 } },
  GetCategoryTree: { input: {} },
  SubCategoryTree: { input: { id: 270 } },
  GetCategory: { input: { url: 'cars' } },
  CategoryById: { input: { id: 1404 } },
  CategoriesWithCounters: { input: { query: 'skoda' } },
  Suggestions: { input: { prefix: 'sko', lang: 'RU' } },
  CategoriesAutocomplete: { input: { prefix: 'диван', lang: 'RU' } },
  GetFilters: { input: { id: 659, values: search.filters } },
  GetFeature: { input: { id: 8, categoryId: 659, parentId: 12900 } },
  GetFeatureOptions: { input: { id: 21, categoryId: 659, parentId: -1 } },
  GetAllAdData: {
    AdFormInput: { category: 659, offerType: 776 },
    AdPackagesInput: { categoryId: 659 },
    Ad_FreeAdInput: { categoryId: 659 },
    withPackages: true,
  },
  GetAdForm: { input: { id: mine } },
  AdFormValidation: { input: { id: mine } },
  GetPackages: { input: { adId: mine, categoryId: 659 } },
  GetAds: {
    input: { subCategoryId: 659, pagination: page, hideDuplicates: true, query: '', filters: search.filters },
  },
  GetCounterAds: { input: { subCategoryId: 659, query: 'skoda', filters: [] } },
  Clusters: { input: { ...search, zoom: 7, polygon: { points: [] } } },
  GetBuildingAds: { input: { ...search, id: null } },
  GetHomepageAds: {
    BoostersInput: booster('HOMEPAGE_RECOMMENDATIONS'),
    RecommendationsInput: { source: 'AD_SOURCE_ANDROID', placement: 'HOMEPAGE', size: 6, userTrackingId: '' },
  },
  GetInfinityScrollAds: { input: { limit: 8, skip: 0 } },
  GetBanners: { input: { status: 'BANNER_STATUS_ACTIVE', pagination: page } },
  GetBoostersChunks: { input: booster('SEARCH_INLINE') },
  GetRecommendations: { input: { placement: 'AD_FOOTER', size: 3 } },
  Advert: { input: { id: car.id } },
  GetAdsByIds: { input: { ids: [car.id, mine] } },
  GetSmallAdsByIds: { input: { ids: [car.id, mine] } },
  AdViews: { input: { adId: car.id } },
  GetMainCurrenciesRates: {},
  ComplaintReasonsList: { input: { adId: car.id } },
  getAccountByLogin: { input: 'ion' },
  GetAccountById: { input: idOf('ion') },
  profile: { input: { id: idOf('ion') } },
  userPhoneNumbers: { input: idOf('ion') },
  GetProfileAds: { input: { login: 'motors', sort: 'SORT_ADS_RANDOM', pagination: page } },
  OwnProfile: {},
  GetUserTrackingID: {},
  CabinetAds: { input: { tab: 'CABINET_TAB_ACTIVE', pagination: page, sort: 'SORT_ADS_DATE_DESC' } },
  AdsViews: { input: { adIds: [mine, second] } },
  GetAdProductSettings: { input: { adId: mine, productsType: 'AD_PRODUCT_TYPE_LABEL' } },
  ProductInfo: { input: { adId: mine, productType: 'AD_PRODUCT_INFO_TYPE_PACKAGE' } },
  MultiProductsInfo: { input: { adIds: [mine, second], productType: 'AD_PRODUCT_INFO_TYPE_REPUBLISH' } },
  GetBoostersSettings: { input: { ids: [mine, second] } },
  AdStatViews: { id: mine, input: { adId: mine, interval: 'DAY', period: week } },
  AdStatViewsCounters: { id: mine },
  BoosterStatViews: { input: { adId: mine, interval: 'DAY', period: week } },
  AdBoosterStatCounters: { input: { ids: [mine] } },
  OwnEvents: { input: { pagination: page } },
  HistoryAdvert: { input: { id: mine } },
  UserViews: { input: { pagination: page } },
  OwnSearchQueries: { input: { pagination: { skip: 0, limit: 5 } } },
  Favorites: { input: { query: '', pagination: page } },
  GetOwnFavorites: {},
  CheckFavorites: { input: { adIds: [car.id] } },
  GetUserSubscriptions: {
    input: { statuses: ['STATUS_ACTIVE'], types: ['TYPE_USER_ADS'], pagination: page },
  },
  GetSearchSubscriptions: {
    input: { statuses: ['STATUS_ACTIVE'], types: ['TYPE_SEARCH'], pagination: page },
  },
  SubscriptionExists: { input: { type: 'TYPE_USER_ADS', subjectUserId: idOf('motors') } },
  ReviewsTopic: { input: topic },
  ReviewsList: { input: { ...topic, sortBy: 'SORTING_TYPE_DATE', pagination: page } },
  UpsertViewCategory: { input: { categoryUrl: 'transport', subcategoryUrl: 'cars' } },
  UpsertAd: { input: newAdvert },
  UpsertDraftAd: { input: newAdvert },
  AdPremoderate: { input: { title: 'Велосипед' } },
  RegisterBoosterImpression: { input: { token: 'unknown' } },
  RegisterRecommendationsImpression: { input: { token: 'unknown' } },
  // A function, because no token exists yet when this object is built. It runs just before its
  // request, when the earlier booster queries have filled the state. An unknown token would not do
  // here: the click resolver answers null when no advert is found, and the test counts null as a
  // failure.
  RegisterBoosterClick: () => ({ input: { token: tokenOf('booster') } }),
  RegisterRecommendationsClick: () => ({ input: { token: tokenOf('recommendation') } }),
  UpsertView: { input: { adId: car.id } },
  ViewedAd: {
    input: { adId: car.id, userTrackingId: '', price: 0, currency: 'UNIT_UNSPECIFIED', title: '' },
  },
  AddComplaint: { input: { adId: car.id, reasonId: '1', description: '', files: [] } },
  UpsertProfile: { input: { hideAutoRepublishPopup: true } },
  HideAds: { input: { ids: [second] } },
  ShowAds: { input: { ids: [hidden] } },
  BuyAdProduct: {
    input: { adID: mine, duration: 1, productId: '765e7334-8e24-4ff9-b0c2-5d48849af0f4', labelId: 1 },
  },
  StopAdProduct: { input: { adId: mine, productId: '765e7334-8e24-4ff9-b0c2-5d48849af0f4' } },
  StartPackage: { input: { adId: mine, packageId: '5101', renewAutomatically: false } },
  StopPackage: { input: { adId: mine } },
  // The payPackage resolver refuses an advert whose package is not unpaid, and StopPackage has
  // just set the package to null. No request leaves an unpaid package on this advert, so one is
  // written straight into the state. The alias must be one that is on sale, since the offer is
  // looked up by it. The 0 in `startedAt` is replaced by the current time once the package is
  // paid.
  PayPackage: () => {
    state.adverts[mine]!.package = {
      alias: 'PACKAGE_ALIAS_LITE',
      state: 'AD_PRODUCT_STATE_UNPAID',
      startedAt: 0,
      renewAutomatically: false,
    };
    return { input: { id: mine } };
  },
  PublishAd: { input: { id: unpaid } },
  RepublishAd: { input: { id: mine } },
  RepublishAds: { input: { ids: [mine, hidden] } },
  StartAutoRepublishAds: { input: { ids: [mine], autoRepublishSchedule: schedule } },
  StopAutoRepublishAds: { input: { ids: [mine] } },
  UpsertBoosters: { input: { ids: [mine], period: 7, republish: true, dailyLimit: 1500, clickPrice: 60 } },
  StopBoosters: { input: { ids: [mine] } },
  UpsertFavorite: { input: { adId: car.id, note: '' } },
  DeleteFavorites: { input: { adIds: [car.id] } },
  UpsertSubscription: {
    input: { type: 'TYPE_USER_ADS', status: 'STATUS_ACTIVE', userAds: { subjectUserId: idOf('ion') } },
  },
  UpdateSubscriptions: { input: { ids: [7001, 7002], noNotifications: true } },
  DeleteSubscription: { input: { id: 7001 } },
  DeleteSubscriptions: { input: { ids: [7002] } },
  UpsertReview: { input: { ...topic, rating: 5, text: 'Рекомендую' } },
  InsertReaction: { input: { ...topic, reviewUserId: idOf('ana'), reaction: 'REACTION_LIKE' } },
  UpsertResponse: { input: { ...topic, reviewUserId: idOf('ana'), text: 'Mulțumesc' } },
  DeleteResponse: { input: { ...topic, reviewUserId: idOf('ana') } },
  DeleteReview: { input: topic },
  UpdateUserPolicy: { input: { projectTitle: 'PROJECT_TITLE_TAVLO', isDisabled: true } },
  deleteViews: {},
  clearOwnSearchQueries: {},
  DeleteAds: { input: { ids: [mine] } },
};

// A single test, since the requests build on each other's changes and could not run alone or in
// another order.
it('answers every operation of the app with data in all fields', async () => {
  // Failures are collected instead of thrown at once, so one run reports every operation that
  // answers with an error or a null field.
  const failures: string[] = [];
  for (const [name, given] of Object.entries(requests)) {
    // Each request is awaited before the next starts, and a function is called only now, so it
    // sees the state that the previous requests left. `logins[name]` is undefined for operations
    // that need no other user.
    const { data, errors } = await run(name, typeof given === 'function' ? given() : given, logins[name]);
    // Only the top-level fields are checked, and only for null: an empty list, 0 or false passes,
    // and so does a null deeper in the answer.
    const missing = Object.keys(data ?? {}).filter((field) => data[field] === null);
    // Gives lines such as "PayPackage: error". Without an error, the names of the null fields are
    // listed, separated by commas.
    if (errors || missing.length > 0) failures.push(`${name}: ${errors?.[0]?.message ?? missing}`);
  }
  // Comparing with an empty list, not a length, makes the failed operations show up in the test's
  // output.
  expect(failures).toEqual([]);
  // Works in both directions: a new operation without a request fails, and so does a request whose
  // operation was removed. Both lists are sorted because their order differs.
  expect(Object.keys(requests).sort()).toEqual(Object.keys(operations).sort());
});
