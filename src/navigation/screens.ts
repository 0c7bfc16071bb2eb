/*
 * Maps the name of a route to the component that renders it, through a table of small functions
 * that read an imported component when they are called. The key type comes from the stacks in
 * routes.ts, so a route added there without an entry here, or an entry for an unlisted name, fails
 * to compile. The lookup widens that type to all route names, so the compiler no longer notices a
 * name without an entry; the home screen has none, and asking for it throws. Callers may ask
 * repeatedly, as LazyScreen does with each render, so a function must return the same component
 * each time.
 */
import type { ComponentType } from 'react';
import { SliderScreen } from '@/adverts/gallery/fullScreen/SliderScreen';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { CreationCompanies } from '@/older/companies/CreationCompanies';
import { SelectSubcategory } from '@/older/subcategory/SelectSubcategory';
import { MultiAccounting } from '@/screens/account/accounts/MultiAccounting';
import { SessionExpired } from '@/screens/account/sessionExpired/SessionExpired';
import { PhoneConfirmation } from '@/screens/account/signIn/PhoneConfirmation';
import { SignInScreen } from '@/screens/account/signIn/SignInScreen';
import { MultiAccountingModal } from '@/screens/account/switcher/MultiAccountingModal';
import { AdCreationSelectCategory } from '@/screens/adCreation/category/AdCreationSelectCategory';
import { AdPremoderate } from '@/screens/adCreation/premoderation/AdPremoderate';
import { AdCreationSelectSubcategory } from '@/screens/adCreation/subcategory/AdCreationSelectSubcategory';
import { AdTextForm } from '@/screens/adForm/AdTextForm';
import { CreationDropDownPage } from '@/screens/adForm/pages/CreationDropDownPage';
import { CreationFeaturesPage } from '@/screens/adForm/pages/CreationFeaturesPage';
import { CreationMapSelect } from '@/screens/adForm/pages/CreationMapSelect';
import { Ad } from '@/screens/advert/Ad';
import { PhonesToCallModal } from '@/screens/advert/phones/PhonesToCallModal';
import { Profile } from '@/screens/cabinet/Profile';
import { AllCategories } from '@/screens/categories/AllCategories';
import { CompanyPage } from '@/screens/company/CompanyPage';
import { BlogElementPage } from '@/screens/content/BlogArticle';
import { BlogPage } from '@/screens/content/BlogPage';
import { PolicyPage } from '@/screens/content/PolicyPage';
import { EndPointConfigurationScreen } from '@/screens/developer/EndPointConfigurationScreen';
import { FavoritesTabs } from '@/screens/favorites/FavoritesTabs';
import { LimitFavourites } from '@/screens/favorites/limit/LimitFavourites';
import { SubscriptionModal } from '@/screens/favorites/searches/SubscriptionModal';
import { Filters } from '@/screens/filters/Filters';
import { FiltersModalAnd, FiltersModalOr } from '@/screens/filters/features/FeaturesEditor';
import { FiltersModalOptions } from '@/screens/filters/options/FiltersModalOptions';
import { FiltersSubcategorySelect } from '@/screens/filters/subcategory/FiltersSubcategorySelect';
import { HistoryEvent } from '@/screens/history/events/HistoryEvent';
import { HistoryEventDetails } from '@/screens/history/events/HistoryEventDetails';
import { HistoryTabs } from '@/screens/history/HistoryTabs';
import { MaintenanceWorks } from '@/screens/maintenance/MaintenanceWorks';
import { MapAdCreation } from '@/screens/map/MapAdCreation';
import { MessagesList } from '@/screens/messages/contacts/MessagesList';
import { MessageUser } from '@/screens/messages/conversation/MessageUser';
import { MyAdsTabs } from '@/screens/myAds/MyAdsTabs';
import { NotificationsList } from '@/screens/notifications/NotificationsList';
import { PayAd } from '@/screens/payments/advert/PayAd';
import { AutoRepublicationGeneral } from '@/screens/payments/autoRepublication/AutoRepublicationGeneral';
import { AutoRepublicationList } from '@/screens/payments/autoRepublication/AutoRepublicationList';
import { AutoRepublicationPreview } from '@/screens/payments/autoRepublication/AutoRepublicationPreview';
import { CadastralBuyInfo } from '@/screens/payments/cadastre/CadastralBuyInfo';
import { CardReplenishment } from '@/screens/payments/cards/CardReplenishment';
import { CreditCards } from '@/screens/payments/cards/CreditCards';
import { PlatonWebService } from '@/screens/payments/cards/PlatonWebService';
import { Republication } from '@/screens/payments/republication/Republication';
import { BlockAds } from '@/screens/promotion/adFree/BlockAds';
import { BoosterConfirm } from '@/screens/promotion/boosters/BoosterConfirm';
import { BoosterPreview } from '@/screens/promotion/boosters/BoosterPreview';
import { BoosterSettings } from '@/screens/promotion/boosters/BoosterSettings';
import { PreviewFinal } from '@/screens/promotion/finalPreview/PreviewFinal';
import { EditPackages } from '@/screens/promotion/packages/EditPackages';
import { HighlightAd } from '@/screens/promotion/products/HighlightAd';
import { Labels } from '@/screens/promotion/products/Labels';
import { ProductConfimPage } from '@/screens/promotion/products/ProductConfimPage';
import { WideCard } from '@/screens/promotion/products/WideCard';
import { MapAdsScreen } from '@/screens/search/map/MapAdsScreen';
import { SearchResults } from '@/screens/search/results/SearchResults';
import { FavoritesSubscriptionModal } from '@/screens/search/savedSearches/FavoritesSubscriptionModal';
import { MyReviews } from '@/screens/seller/reviews/MyReviews';
import { SellerProfile } from '@/screens/seller/SellerProfile';
import { AboutApp } from '@/screens/settings/AboutApp';
import { BlockedUsers } from '@/screens/settings/blockedUsers/BlockedUsers';
import { BusinessAcount } from '@/screens/settings/business/BusinessAcount';
import { ViberBot } from '@/screens/settings/chatBot/ViberBot';
import { ContactsTabs } from '@/screens/settings/contacts/ContactsTabs';
import { LoginPasswordTabs } from '@/screens/settings/credentials/LoginPasswordTabs';
import { AccountDeletionInfo } from '@/screens/settings/deletion/AccountDeletionInfo';
import { AccountDeletionRequest } from '@/screens/settings/deletion/AccountDeletionRequest';
import { AccountDeletionStatus } from '@/screens/settings/deletion/AccountDeletionStatus';
import { GeneralSettings } from '@/screens/settings/names/GeneralSettings';
import { UserPhoto } from '@/screens/settings/photo/UserPhoto';
import { SettingsList } from '@/screens/settings/SettingsList';
import { Support } from '@/screens/settings/Support';
import { WalletTransactionTabs } from '@/screens/settings/wallet/WalletTransactionTabs';
import { DeepLinkNavigationScreen } from '@/screens/siteLinks/DeepLinkNavigationScreen';
import { NotFoundByLinks } from '@/screens/siteLinks/NotFoundByLinks';
import { AdStatisticDay } from '@/screens/statistics/advert/AdStatisticDay';
import { AdStatisticsTabs } from '@/screens/statistics/advert/AdStatisticsTabs';
import { AdEventsHistory } from '@/screens/statistics/events/AdEventsHistory';
import { Statistic } from '@/screens/statistics/spending/Statistic';
import { AdStories } from '@/screens/stories/AdStories';
import { SuccesPage } from '@/screens/success/SuccesPage';
import { BusinessTariffs } from '@/screens/web/BusinessTariffs';
import { InfoWebBooster } from '@/screens/web/InfoWebBooster';
import { InfoWebPackages } from '@/screens/web/InfoWebPackages';
import { InfoWebRepublication } from '@/screens/web/InfoWebRepublication';
import { SuperAppsScreen } from '@/screens/web/SuperAppsScreen';
import { WebBoosterDetails } from '@/screens/web/WebBoosterDetails';
import { WebViewScreen } from '@/screens/web/WebViewScreen';
import type { StackRoute } from './routes';

// biome-ignore lint/suspicious/noExplicitAny: every screen has route params of its own
export type Screen = ComponentType<any>;

/**
 * The screen of each route but the home screen, in whichever stacks the route stands. The bundler loads an imported
 * module where it is first used: keep the functions, so that a screen's module runs when the screen is first opened.
 */
const screens: Record<Exclude<StackRoute, Route.HOME> | Route.MAINTENANCE_WORKS, () => Screen> = {
  // Entries are found by key, so their order has no effect. Creating a component inside such a
  // function, for instance by wrapping one, would give React a new type with each call and mount
  // the screen again, losing its state.
  [Route.ABOUT_APP]: () => AboutApp,
  [Route.ACCOUNT_DELETION_INFO]: () => AccountDeletionInfo,
  [Route.ACCOUNT_DELETION_REQUEST]: () => AccountDeletionRequest,
  [Route.ACCOUNT_DELETION_STATUS]: () => AccountDeletionStatus,
  [Route.AD_CREATION_SELECT_CATEGORY]: () => AdCreationSelectCategory,
  [Route.AD_CREATION_SELECT_SUBCATEGORY]: () => AdCreationSelectSubcategory,
  // Its route turns the back gesture off and locks the screen to portrait, so a swipe can't leave
  // the form.
  [Route.AD_FORM_ALL_STEPS]: () => AdTextForm,
  // Needs no sign-in, yet its route closes when the session ends, so the next user doesn't find it
  // open.
  [Route.AD_PREMODERATE]: () => AdPremoderate,
  [Route.AD_EVENT_HISTORY]: () => AdEventsHistory,
  [Route.AD_STATISTIC]: () => AdStatisticsTabs,
  [Route.AD_STATISTIC_DAY]: () => AdStatisticDay,
  [Route.ALL_CATEGORIES]: () => AllCategories,
  [Route.AUTO_REPUBLICATION]: () => AutoRepublicationGeneral,
  [Route.AUTO_REPUBLICATION_LIST]: () => AutoRepublicationList,
  [Route.AUTO_REPUBLICATION_PREVIEW]: () => AutoRepublicationPreview,
  [Route.BLOG]: () => BlogPage,
  [Route.BLOCK_ADS]: () => BlockAds,
  // Stands in all five stacks. Its route takes an id from the `openedBy` parameter, so one article
  // can open above another instead of replacing it.
  [Route.BLOG_ELEMENT]: () => BlogElementPage,
  [Route.BOOSTER_PREVIEW]: () => BoosterPreview,
  [Route.BLOCKED_USERS]: () => BlockedUsers,
  [Route.BUSINESS_ACCOUNT]: () => BusinessAcount,
  [Route.BUSINESS_TARIFFS]: () => BusinessTariffs,
  // This and the two entries below open as full-screen modals. Screens opened above them become
  // windows too, through `withinWindows`.
  [Route.CREATION_COMPANIES]: () => CreationCompanies,
  [Route.CREATION_DROP_DOWN_PAGE]: () => CreationDropDownPage,
  [Route.CREATION_FEATURES_PAGE]: () => CreationFeaturesPage,
  [Route.CREDIT_CARD_REPLENISHMENT]: () => CardReplenishment,
  [Route.DEEPLINK_NAVIGATION]: () => DeepLinkNavigationScreen,
  // The route's id is the `id` parameter: opening it for advert 2 above advert 1 adds a second
  // screen, while opening it for advert 1 again finds the first.
  [Route.CADASTRAL_BUY]: () => CadastralBuyInfo,
  // Serves all five stacks, in the messages tab only for signed-in users. Because the other stacks
  // list it as public, `needsSignIn` is false for its name.
  [Route.COMPANY_PAGE]: () => CompanyPage,
  [Route.EDIT_PACKAGES]: () => EditPackages,
  [Route.ENDPOINT_CONFIGURATION]: () => EndPointConfigurationScreen,
  // One component for two tabs with different options: in the home tab the route freezes when it
  // is covered, in the profile tab it sets no such option.
  [Route.FILTERS]: () => Filters,
  // Shares a module with the entry for `FILTERS_MODAL_OR`, so opening either one runs the code of
  // both.
  [Route.FILTERS_MODAL_AND]: () => FiltersModalAnd,
  [Route.FILTERS_MODAL_OPTIONS]: () => FiltersModalOptions,
  [Route.FILTERS_MODAL_OR]: () => FiltersModalOr,
  // Belongs to the search routes and stands in the home and profile tabs. `SELECT_SUBCATEGORY` is
  // a different screen, found in the home tab alone.
  [Route.FILTERS_SELECT_SUBCATEGORY]: () => FiltersSubcategorySelect,
  [Route.FAVORITES]: () => FavoritesTabs,
  // An overlay in the stack of the profile tab. `SUBSCRIPTION_MODAL` is a separate component, an
  // overlay above the tabs; the similar names are easy to swap.
  [Route.FAVORITES_SUBSCRIPTION_MODAL]: () => FavoritesSubscriptionModal,
  [Route.MY_ADS]: () => MyAdsTabs,
  [Route.HIGHLIGHT_AD]: () => HighlightAd,
  [Route.HISTORY]: () => HistoryTabs,
  // Closes at the end of a session, as does the entry below, whereas the history list itself is
  // mounted again for the next user.
  [Route.HISTORY_EVENT]: () => HistoryEvent,
  [Route.HISTORY_EVENT_DETAILS]: () => HistoryEventDetails,
  // The first screen of the notifications tab, where it is public, and also a signed-in route of
  // the profile tab. `needsSignIn` is therefore false, while `leadsToSignedIn` still tells the two
  // apart by the tab in the path.
  [Route.NOTIFICATIONS_LIST]: () => NotificationsList,
  // Needs a sign-in, unlike the two similar information pages below.
  [Route.INFO_REPUBLICATION]: () => InfoWebRepublication,
  [Route.INFO_WEB_BOOSTER]: () => InfoWebBooster,
  [Route.INFO_WEB_PACKAGES]: () => InfoWebPackages,
  [Route.LIMIT_FAVOURITES]: () => LimitFavourites,
  [Route.LABELS]: () => Labels,
  [Route.LOGIN]: () => SignInScreen,
  // The three map routes have names close to each other but different components: this one is a
  // modal, `MAP_AD_VIEW` is a page above the tabs, and `MAP_CLUSTER` shows a search inside two
  // tabs.
  [Route.MAP]: () => CreationMapSelect,
  // Stands in no stack, so `StackRoute` doesn't contain it. The key type adds it by hand; without
  // that addition this entry would not compile.
  [Route.MAINTENANCE_WORKS]: () => MaintenanceWorks,
  [Route.MAP_AD_VIEW]: () => MapAdCreation,
  // The messages tab has an empty list of public routes, so this first screen exists there only
  // for signed-in users.
  [Route.MESSAGES_LIST]: () => MessagesList,
  // The route's id is the contact's user id, so opening the same contact again returns to the
  // mounted screen with its text, and another contact gets a screen of its own.
  [Route.MESSAGE_USER]: () => MessageUser,
  [Route.MAP_CLUSTER]: () => MapAdsScreen,
  [Route.MY_AD_BOOSTER_CONFIRM]: () => BoosterConfirm,
  [Route.MY_AD_BOOSTER_MAIN]: () => BoosterSettings,
  // A public page, whereas the entry below is an overlay for signed-in users. Both stay mounted
  // through a change of user, since that change is made on them.
  [Route.MULTI_ACCOUNTING]: () => MultiAccounting,
  [Route.MULTI_ACCOUNTING_MODAL]: () => MultiAccountingModal,
  [Route.PAY_AD]: () => PayAd,
  [Route.PHONES_TO_CALL_MODAL]: () => PhonesToCallModal,
  [Route.MY_CREDIT_CARDS]: () => CreditCards,
  [Route.MY_REVIEWS]: () => MyReviews,
  [Route.NOT_FOUND_BY_LINKS]: () => NotFoundByLinks,
  // Listed for signed-in users both above the tabs and in the profile tab, and closed in both when
  // the session ends.
  [Route.PHONE_CONFIRMATION]: () => PhoneConfirmation,
  [Route.PLATON_WEB_SERVICE]: () => PlatonWebService,
  [Route.PREVIEW_FINAL]: () => PreviewFinal,
  [Route.PRODUCT_CONFIRM]: () => ProductConfimPage,
  [Route.PROFILE]: () => Profile,
  // Public above the tabs and in the notifications tab, but listed for signed-in users in the
  // messages and profile tabs. What happens to it at the end of a session thus depends on the
  // stack, not on this component.
  [Route.PROJECT_POLICY_PAGE]: () => PolicyPage,
  [Route.REPUBLICATION]: () => Republication,
  [Route.SEARCH_RESULTS]: () => SearchResults,
  [Route.SELLER_PROFILE]: () => SellerProfile,
  [Route.SELECT_SUBCATEGORY]: () => SelectSubcategory,
  // An overlay that stays when the session ends, so it survives the sign-in that follows it.
  [Route.SESSION_EXPIRED]: () => SessionExpired,
  [Route.SETTINGS]: () => SettingsList,
  [Route.STATISTIC]: () => Statistic,
  // Its content is transparent but its route sets no presentation, so it isn't among the overlay
  // routes. Above a window it becomes a full-screen modal like other pages.
  [Route.STORIES_SLIDER]: () => AdStories,
  [Route.SUBSCRIPTION_MODAL]: () => SubscriptionModal,
  // Two routes share this component. screenOf.tsx keeps components by route name, and each name
  // has its own place in a stack, so the two don't replace each other.
  [Route.SUBCATEGORY_AD]: () => Ad,
  [Route.SUBCATEGORY_AD_WITHOUT_LANG]: () => Ad,
  // A true overlay, unlike the stories: the advert beneath it stays visible.
  [Route.SUBCATEGORY_AD_PHOTO]: () => SliderScreen,
  // Public, but closed with the session, so one user's result isn't left for the next.
  [Route.SUCCESS_PAGE]: () => SuccesPage,
  [Route.CONTACTS]: () => ContactsTabs,
  [Route.USERNAME_PASSWORD]: () => LoginPasswordTabs,
  [Route.USER_PHOTO]: () => UserPhoto,
  [Route.GENERAL_SETTINGS]: () => GeneralSettings,
  [Route.SUPER_APPS_SCREEN]: () => SuperAppsScreen,
  [Route.WEB_BOOSTER_DETAILS]: () => WebBoosterDetails,
  [Route.SUPPORT]: () => Support,
  [Route.VIBER_BOT]: () => ViberBot,
  // One component with two fates: above the tabs the route closes with the session, in the profile
  // tab it is mounted again.
  [Route.WALLET]: () => WalletTransactionTabs,
  [Route.WEB_VIEW]: () => WebViewScreen,
  [Route.WIDE_CARD]: () => WideCard,
};

/** Call it only for routes of the stacks. */
export const screenFor = (name: Route): Screen => (screens as Record<Route, () => Screen>)[name]();
