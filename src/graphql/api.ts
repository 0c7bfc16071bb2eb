import * as gateway from './generated';
import { createClientRequest, createLazyQuery, createMutation } from './repository';

/**
 * All requests of screens to the marketplace gateway. Every method is a hook, though its name doesn't begin with "use": call
 * it on each render, in the same order.
 */
export const api = {
  categories: {
    CategoryTree: createClientRequest({ hook: gateway.useCategoryTreeQuery }),
    SubCategoryTree: createClientRequest({ hook: gateway.useSubCategoryTreeQuery }),
    CategoriesAutoCompeleteLazy: createLazyQuery({ hook: gateway.useSuggestionsLazyQuery }),
    CategoriesWithCounters: createClientRequest({ hook: gateway.useCategoriesWithCountersQuery }),
    GetCategoriesTree: createClientRequest({ hook: gateway.useGetCategoryTreeQuery }),
    GetCategory: createClientRequest({ hook: gateway.useGetCategoryQuery }),
    UpsertViewCategory: createMutation({ hook: gateway.useUpsertViewCategoryMutation }),
  },
  ad_form: {
    GetAdForm: createClientRequest({ hook: gateway.useGetAdFormQuery }),
    GetAdFormLazy: createLazyQuery({ hook: gateway.useGetAdFormLazyQuery }),
    GetAllAddData: createClientRequest({ hook: gateway.useGetAllAdDataQuery }),
    GetFeatureOptions: createClientRequest({ hook: gateway.useGetFeatureOptionsQuery }),
    GetAdFormValidations: createClientRequest({ hook: gateway.useAdFormValidationQuery }),
    GetCategoriesLazy: createLazyQuery({ hook: gateway.useCategoryByIdLazyQuery }),
    UpsertAd: createMutation({ hook: gateway.useUpsertAdMutation }),
    UpsertDraftAd: createMutation({ hook: gateway.useUpsertDraftAdMutation }),
  },
  filters: {
    GetFilters: createClientRequest({ hook: gateway.useGetFiltersQuery }),
    GetFeature: createClientRequest({ hook: gateway.useGetFeatureQuery }),
  },
  ad_page: {
    Advert: createClientRequest({ hook: gateway.useAdvertQuery }),
    GetAdViews: createClientRequest({ hook: gateway.useAdViewsQuery }),
    UpsertView: createMutation({ hook: gateway.useUpsertViewMutation }),
    ViewedAd: createMutation({ hook: gateway.useViewedAdMutation }),
    AdsByIds: createClientRequest({ hook: gateway.useGetAdsByIdsQuery }),
    AdsByIdsLazy: createLazyQuery({ hook: gateway.useGetAdsByIdsLazyQuery }),
    SmallAdsByIds: createClientRequest({ hook: gateway.useGetSmallAdsByIdsQuery }),
    SmallAdsByIdsLazy: createLazyQuery({ hook: gateway.useGetSmallAdsByIdsLazyQuery }),
  },
  ad_republish: {
    StartAutoRepublishAds: createMutation({ hook: gateway.useStartAutoRepublishAdsMutation }),
    StopAutoRepublishAds: createMutation({ hook: gateway.useStopAutoRepublishAdsMutation }),
    RepublishAdsMutation: createMutation({ hook: gateway.useRepublishAdsMutation }),
    RepublishAdMutation: createMutation({ hook: gateway.useRepublishAdMutation }),
  },
  ad_product_info: {
    GetProductInfo: createClientRequest({ hook: gateway.useProductInfoQuery }),
    GetProductInfoLazy: createLazyQuery({ hook: gateway.useProductInfoLazyQuery }),
    GetMultiProductsInfo: createClientRequest({ hook: gateway.useMultiProductsInfoQuery }),
    GetAdProductSettings: createClientRequest({ hook: gateway.useGetAdProductSettingsQuery }),
    GetAdProductSettingsLazy: createLazyQuery({ hook: gateway.useGetAdProductSettingsLazyQuery }),
    StopAdProduct: createMutation({ hook: gateway.useStopAdProductMutation }),
    BuyAdProduct: createMutation({ hook: gateway.useBuyAdProductMutation }),
  },
  ad_packages: {
    GetPackages: createClientRequest({ hook: gateway.useGetPackagesQuery }),
    GetPackagesLazy: createLazyQuery({ hook: gateway.useGetPackagesLazyQuery }),
    StopPackage: createMutation({ hook: gateway.useStopPackageMutation }),
    StartPackage: createMutation({ hook: gateway.useStartPackageMutation }),
  },
  pay_ad: {
    PublishAd: createMutation({ hook: gateway.usePublishAdMutation }),
    RepublishAd: createMutation({ hook: gateway.useRepublishAdMutation }),
    PayPackage: createMutation({ hook: gateway.usePayPackageMutation }),
  },
  booster: {
    UpsertBoosters: createMutation({ hook: gateway.useUpsertBoostersMutation }),
    StopBoosters: createMutation({ hook: gateway.useStopBoostersMutation }),
    GetBoostersSettings: createClientRequest({ hook: gateway.useGetBoostersSettingsQuery }),
  },
  ad_premoderate: {
    AdPremoderate: createMutation({ hook: gateway.useAdPremoderateMutation }),
  },
  boosters: {
    GetBoostersChunks: createClientRequest({ hook: gateway.useGetBoostersChunksQuery }),
    GetBoostersLazy: createLazyQuery({ hook: gateway.useGetBoostersChunksLazyQuery }),
    GetBoostersChunksLazy: createLazyQuery({ hook: gateway.useGetBoostersChunksLazyQuery }),
    RegisterBoosterImpression: createMutation({ hook: gateway.useRegisterBoosterImpressionMutation }),
    RegisterBoosterClick: createMutation({ hook: gateway.useRegisterBoosterClickMutation }),
  },
  account_profile: {
    GetAccountById: createClientRequest({ hook: gateway.useGetAccountByIdQuery }),
    GetAccountByLogin: createClientRequest({ hook: gateway.useGetAccountByLoginQuery }),
    GetProfileAds: createClientRequest({ hook: gateway.useGetProfileAdsQuery }),
    GetProfileCoverLazy: createLazyQuery({ hook: gateway.useProfileLazyQuery }),
    GetProfileCover: createClientRequest({ hook: gateway.useProfileQuery }),
    GetPhoneNumbers: createClientRequest({ hook: gateway.useUserPhoneNumbersQuery }),
  },
  complaints: {
    GetComplaintReasonsListLazy: createLazyQuery({ hook: gateway.useComplaintReasonsListLazyQuery }),
    AddComplaint: createMutation({ hook: gateway.useAddComplaintMutation }),
  },
  currencies: {
    GetCurrenciesRates: createClientRequest({ hook: gateway.useGetMainCurrenciesRatesQuery }),
  },
  reviews: {
    ReviewsTopic: createClientRequest({ hook: gateway.useReviewsTopicQuery }),
    ReviewsList: createClientRequest({ hook: gateway.useReviewsListQuery }),
    UpsertReview: createMutation({ hook: gateway.useUpsertReviewMutation }),
    DeleteReview: createMutation({ hook: gateway.useDeleteReviewMutation }),
    DeleteResponse: createMutation({ hook: gateway.useDeleteResponseMutation }),
    InsertReaction: createMutation({ hook: gateway.useInsertReactionMutation }),
    UpsertResponse: createMutation({ hook: gateway.useUpsertResponseMutation }),
    UpdateReviewUserPolicy: createMutation({ hook: gateway.useUpdateUserPolicyMutation }),
  },
  my_ads: {
    AdsList: createClientRequest({ hook: gateway.useCabinetAdsQuery }),
    AdsListLazy: createLazyQuery({ hook: gateway.useCabinetAdsLazyQuery }),
    DeleteAds: createMutation({ hook: gateway.useDeleteAdsMutation }),
    HideAds: createMutation({ hook: gateway.useHideAdsMutation }),
    ShowAds: createMutation({ hook: gateway.useShowAdsMutation }),
    AdsViews: createLazyQuery({ hook: gateway.useAdsViewsLazyQuery }),
  },
  favorites: {
    Favorites: createClientRequest({ hook: gateway.useFavoritesQuery }),
    DeleteFavorites: createMutation({ hook: gateway.useDeleteFavoritesMutation }),
    CheckFavorites: createClientRequest({ hook: gateway.useCheckFavoritesQuery }),
    UpsertFavorite: createMutation({ hook: gateway.useUpsertFavoriteMutation }),
    CheckFavoritesLazy: createLazyQuery({ hook: gateway.useCheckFavoritesLazyQuery }),
    GetOwnFavorites: createLazyQuery({ hook: gateway.useGetOwnFavoritesLazyQuery }),
  },
  subscription: {
    GetUsersSubscriptions: createClientRequest({ hook: gateway.useGetUserSubscriptionsQuery }),
    GetSearchSubscriptions: createClientRequest({ hook: gateway.useGetSearchSubscriptionsQuery }),
    SubscriptionExists: createClientRequest({ hook: gateway.useSubscriptionExistsQuery }),
    UpsertSubscription: createMutation({ hook: gateway.useUpsertSubscriptionMutation }),
    UpdateSubscriptions: createMutation({ hook: gateway.useUpdateSubscriptionsMutation }),
    DeleteSubscriptions: createMutation({ hook: gateway.useDeleteSubscriptionsMutation }),
    DeleteSubscription: createMutation({ hook: gateway.useDeleteSubscriptionMutation }),
    CheckSubscription: createClientRequest({ hook: gateway.useSubscriptionExistsQuery }),
  },
  own_profile: {
    GetOwnProfile: createClientRequest({ hook: gateway.useOwnProfileQuery }),
    UpsertOwnProfile: createMutation({ hook: gateway.useUpsertProfileMutation }),
  },
  suggestions: {
    GetSuggestions: createClientRequest({ hook: gateway.useSuggestionsQuery }),
    GetSuggestionsLazy: createLazyQuery({ hook: gateway.useSuggestionsLazyQuery }),
  },
  recommendations: {
    GetRecommendations: createClientRequest({ hook: gateway.useGetRecommendationsQuery }),
    GetRecommendationsLazy: createLazyQuery({ hook: gateway.useGetRecommendationsLazyQuery }),
    RegisterRecommendedImpression: createMutation({
      hook: gateway.useRegisterRecommendationsImpressionMutation,
    }),
    RegisterRecommendedClick: createMutation({ hook: gateway.useRegisterRecommendationsClickMutation }),
  },
  infinity_scroll: {
    GetInfinityScrollAds: createClientRequest({ hook: gateway.useGetInfinityScrollAdsQuery }),
    GetInfinityScrollAdsLazy: createLazyQuery({ hook: gateway.useGetInfinityScrollAdsLazyQuery }),
  },
  banners: {
    Banners: createClientRequest({ hook: gateway.useGetBannersQuery }),
  },
  history: {
    GetSearchHistory: createClientRequest({ hook: gateway.useOwnSearchQueriesQuery }),
    GetOwnEvents: createClientRequest({ hook: gateway.useOwnEventsQuery }),
    GetUserViews: createClientRequest({ hook: gateway.useUserViewsQuery }),
    DeleteViews: createMutation({ hook: gateway.useDeleteViewsMutation }),
    ClearOwnSearchQueries: createMutation({ hook: gateway.useClearOwnSearchQueriesMutation }),
    GetAdHistory: createClientRequest({ hook: gateway.useHistoryAdvertQuery }),
  },
  ad: {},
  ads: {
    GetAdsCount: createClientRequest({ hook: gateway.useGetCounterAdsQuery }),
    GetAds: createClientRequest({ hook: gateway.useGetAdsQuery }),
  },
  homepage_ads: {
    GetHomePageAds: createClientRequest({ hook: gateway.useGetHomepageAdsQuery }),
  },
  statistics: {
    AdBooster: createClientRequest({ hook: gateway.useBoosterStatViewsQuery }),
    AdSimple: createClientRequest({ hook: gateway.useAdStatViewsQuery }),
    AdSimpleCounters: createClientRequest({ hook: gateway.useAdStatViewsCountersQuery }),
    AdBoosterCounters: createClientRequest({ hook: gateway.useAdBoosterStatCountersQuery }),
  },
  category_map: {
    GetBuildingAds: createClientRequest({ hook: gateway.useGetBuildingAdsQuery }),
    GetBuildingAdsLazy: createLazyQuery({ hook: gateway.useGetBuildingAdsLazyQuery }),
    Clusters: createClientRequest({ hook: gateway.useClustersQuery }),
    ClustersLazy: createLazyQuery({ hook: gateway.useClustersLazyQuery }),
  },
  user_tracking: {
    GetUserTrackingIdLazy: createLazyQuery({ hook: gateway.useGetUserTrackingIdLazyQuery }),
  },
};
