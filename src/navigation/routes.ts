import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { IS_ANDROID, IS_IOS } from '@/config/device';
import { ScreenNamesEnum as Route } from '@/config/screenNames';

/** Without an iPhone's sheets: they begin below the status bar, for which every screen already leaves room. */
export type AppOptions = Omit<NativeStackNavigationOptions, 'presentation'> & {
  presentation?: 'fullScreenModal' | 'transparentModal';
};

/** The name of a route, or its name with options. */
export type AppRoute =
  | Route
  | {
      name: Route;
      options?: AppOptions;
      /** The safe-area container keeps the bottom inset only where this is false. */
      bottomInsetsRemove?: boolean;
      /** What happens to the open screen when the session ends, if not the default of its stack. */
      atSessionEnd?: AtSessionEnd;
    };

/** By default screens for signed-in users close and all others are mounted again, without the former user's state. */
export type AtSessionEnd = 'closes' | 'remounts' | 'stays';

export const nameOf = <Name extends Route>(route: Name | { name: Name }) =>
  typeof route === 'string' ? route : route.name;

const transparent = { backgroundColor: 'transparent' };
const lightStatusBar: AppOptions = IS_ANDROID ? { statusBarAnimation: 'none', statusBarStyle: 'light' } : {};

const modal: AppOptions = { presentation: 'fullScreenModal', animation: 'default' };
const filterModal: AppOptions = {
  presentation: 'fullScreenModal',
  orientation: 'default',
  animation: IS_IOS ? 'default' : 'none',
};
/** Above the previous screen, which stays visible. */
const overlay: AppOptions = {
  presentation: 'transparentModal',
  orientation: 'default',
  animation: 'none',
  animationDuration: 0,
  contentStyle: transparent,
};

/** For screens on which a finger drags a map, draws or turns stories: an iPhone closes them only from the edge. */
const ownDrags: AppOptions = { fullScreenGestureEnabled: false };

/** For public routes that show one user's data, such as a search. */
const closes = { atSessionEnd: 'closes' } as const;
/** For signed-in routes that show the present user's data, whatever their parameters are. */
const remounts = { atSessionEnd: 'remounts' } as const;
/** For the routes on which users sign in and switch. */
const stays = { atSessionEnd: 'stays' } as const;

/** Above the main tabs. */
export const publicRoutes = [
  Route.SELLER_PROFILE,
  Route.COMPANY_PAGE,
  { name: Route.MAP, options: modal, ...closes },
  { name: Route.MAP_AD_VIEW, options: ownDrags },
  { name: Route.CADASTRAL_BUY, ...closes },
  Route.INFO_WEB_BOOSTER,
  Route.INFO_WEB_PACKAGES,
  Route.WEB_BOOSTER_DETAILS,
  { name: Route.SUCCESS_PAGE, bottomInsetsRemove: false, ...closes },
  { name: Route.AD_PREMODERATE, ...closes },
  { name: Route.SUBCATEGORY_AD_PHOTO, options: { ...overlay, ...lightStatusBar } },
  Route.PROJECT_POLICY_PAGE,
  { name: Route.FILTERS_MODAL_OPTIONS, options: filterModal, ...closes },
  { name: Route.FILTERS_MODAL_AND, options: filterModal, ...closes },
  { name: Route.FILTERS_MODAL_OR, options: filterModal, ...closes },
  {
    name: Route.STORIES_SLIDER,
    options: {
      ...ownDrags,
      orientation: 'portrait',
      animation: 'fade',
      animationDuration: 0,
      contentStyle: transparent,
      ...lightStatusBar,
    },
  },
  { name: Route.SUBCATEGORY_AD, options: { freezeOnBlur: false }, bottomInsetsRemove: false },
  Route.ENDPOINT_CONFIGURATION,
  { name: Route.LIMIT_FAVOURITES, options: overlay, ...closes },
  Route.WEB_VIEW,
  // also in two of the tabs; from an advert elsewhere it opens here, so that back leads to the advert
  Route.SUPER_APPS_SCREEN,
  // likewise for a conversation
  Route.BLOG_ELEMENT,
  { name: Route.LOGIN, ...stays },
  { name: Route.MULTI_ACCOUNTING, ...stays },
  { name: Route.SESSION_EXPIRED, options: overlay, ...stays },
  { name: Route.PHONES_TO_CALL_MODAL, options: overlay },
] as const satisfies readonly AppRoute[];

export const signedInRoutes = [
  Route.WALLET,
  Route.PREVIEW_FINAL,
  { name: Route.MESSAGE_USER, bottomInsetsRemove: true },
  Route.HIGHLIGHT_AD,
  Route.MY_AD_BOOSTER_MAIN,
  Route.MY_AD_BOOSTER_CONFIRM,
  Route.BOOSTER_PREVIEW,
  { name: Route.PAY_AD, bottomInsetsRemove: false },
  Route.REPUBLICATION,
  Route.AD_STATISTIC,
  Route.AD_STATISTIC_DAY,
  Route.AUTO_REPUBLICATION,
  Route.INFO_REPUBLICATION,
  Route.AUTO_REPUBLICATION_LIST,
  Route.PRODUCT_CONFIRM,
  Route.AUTO_REPUBLICATION_PREVIEW,
  Route.LABELS,
  { name: Route.AD_EVENT_HISTORY, bottomInsetsRemove: false },
  { name: Route.MY_CREDIT_CARDS, bottomInsetsRemove: false },
  { name: Route.PLATON_WEB_SERVICE, bottomInsetsRemove: false },
  { name: Route.CREDIT_CARD_REPLENISHMENT, bottomInsetsRemove: false },
  Route.BLOCK_ADS,
  Route.CONTACTS,
  Route.PHONE_CONFIRMATION,
  { name: Route.AD_CREATION_SELECT_CATEGORY, bottomInsetsRemove: false },
  Route.AD_CREATION_SELECT_SUBCATEGORY,
  { name: Route.AD_FORM_ALL_STEPS, options: { gestureEnabled: false, orientation: 'portrait' } },
  { name: Route.CREATION_DROP_DOWN_PAGE, options: modal },
  { name: Route.CREATION_FEATURES_PAGE, options: modal },
  { name: Route.CREATION_COMPANIES, options: modal },
  Route.WIDE_CARD,
  Route.EDIT_PACKAGES,
  { name: Route.MULTI_ACCOUNTING_MODAL, options: overlay, ...stays },
  { name: Route.SUBSCRIPTION_MODAL, options: overlay },
] as const satisfies readonly AppRoute[];

/** Screens that show or edit a search: each of them has its own. */
export const searchRoutes: readonly string[] = [
  Route.SEARCH_RESULTS,
  Route.MAP_CLUSTER,
  Route.FILTERS,
  Route.FILTERS_SELECT_SUBCATEGORY,
  Route.FILTERS_MODAL_OPTIONS,
  Route.FILTERS_MODAL_AND,
  Route.FILTERS_MODAL_OR,
];

export type TabRoutes = { always: readonly AppRoute[]; signedIn?: readonly AppRoute[] };

/** The stacks of the four tabs; the first route of each is its first screen. */
export const tabRoutes = {
  [Route.HOME_TAB]: {
    always: [
      { name: Route.HOME, ...stays },
      Route.SUBCATEGORY_AD,
      Route.SELLER_PROFILE,
      Route.COMPANY_PAGE,
      // otherwise it would render again with each change on the screens above it
      { name: Route.FILTERS, options: { freezeOnBlur: true }, ...closes },
      { name: Route.ALL_CATEGORIES, ...closes },
      { name: Route.FILTERS_SELECT_SUBCATEGORY, ...closes },
      { name: Route.SEARCH_RESULTS, ...closes },
      { name: Route.SELECT_SUBCATEGORY, ...closes },
      { name: Route.MAP_CLUSTER, options: ownDrags, ...closes },
      Route.BLOG_ELEMENT,
      Route.SUBCATEGORY_AD_WITHOUT_LANG,
      Route.SUPER_APPS_SCREEN,
      Route.NOT_FOUND_BY_LINKS,
      Route.DEEPLINK_NAVIGATION,
    ],
  },
  [Route.MESSAGES_TAB]: {
    always: [],
    signedIn: [
      Route.MESSAGES_LIST,
      Route.SUBCATEGORY_AD,
      Route.COMPANY_PAGE,
      Route.BLOG_ELEMENT,
      Route.PROJECT_POLICY_PAGE,
    ],
  },
  [Route.NOTIFICATIONS_TAB]: {
    always: [
      Route.NOTIFICATIONS_LIST,
      Route.SUBCATEGORY_AD,
      Route.SELLER_PROFILE,
      Route.COMPANY_PAGE,
      Route.BLOG_ELEMENT,
      Route.PROJECT_POLICY_PAGE,
    ],
  },
  [Route.PROFILE_TAB]: {
    always: [
      Route.PROFILE,
      Route.SETTINGS,
      Route.ABOUT_APP,
      Route.SUPPORT,
      Route.SUBCATEGORY_AD,
      Route.SELLER_PROFILE,
      Route.COMPANY_PAGE,
      Route.BLOG,
      Route.BLOG_ELEMENT,
      { name: Route.FILTERS, ...closes },
      { name: Route.SEARCH_RESULTS, ...closes },
      { name: Route.MAP_CLUSTER, options: ownDrags, ...closes },
      { name: Route.ALL_CATEGORIES, ...closes },
      { name: Route.FILTERS_SELECT_SUBCATEGORY, ...closes },
      Route.SUPER_APPS_SCREEN,
    ],
    signedIn: [
      { name: Route.MY_ADS, ...remounts },
      { name: Route.WALLET, ...remounts },
      { name: Route.HISTORY, ...remounts },
      { name: Route.NOTIFICATIONS_LIST, ...remounts },
      { name: Route.FAVORITES, ...remounts },
      { name: Route.FAVORITES_SUBSCRIPTION_MODAL, options: overlay },
      { name: Route.STATISTIC, ...remounts },
      { name: Route.MY_REVIEWS, ...remounts },
      { name: Route.BLOCKED_USERS, ...remounts },
      { name: Route.USERNAME_PASSWORD, ...remounts },
      { name: Route.CONTACTS, ...remounts },
      Route.HISTORY_EVENT,
      Route.HISTORY_EVENT_DETAILS,
      Route.PHONE_CONFIRMATION,
      { name: Route.PROJECT_POLICY_PAGE, ...remounts },
      { name: Route.USER_PHOTO, ...remounts },
      { name: Route.GENERAL_SETTINGS, ...remounts },
      Route.ACCOUNT_DELETION_INFO,
      Route.ACCOUNT_DELETION_REQUEST,
      Route.ACCOUNT_DELETION_STATUS,
      { name: Route.BUSINESS_ACCOUNT, ...remounts },
      { name: Route.VIBER_BOT, options: modal, bottomInsetsRemove: true },
      { name: Route.BUSINESS_TARIFFS, ...remounts },
    ],
  },
} as const satisfies Partial<Record<Route, TabRoutes>>;

export type TabName = keyof typeof tabRoutes;

type InTab<Tab> = Tab extends { always: readonly (infer A)[]; signedIn: readonly (infer B)[] }
  ? A | B
  : Tab extends { always: readonly (infer A)[] }
    ? A
    : never;
type InStack = (typeof publicRoutes | typeof signedInRoutes)[number] | InTab<(typeof tabRoutes)[TabName]>;

/** The names of all routes in the stacks. */
export type StackRoute = InStack extends infer Entry
  ? Entry extends { name: infer Name }
    ? Name
    : Entry
  : never;

const tabs: TabRoutes[] = Object.values(tabRoutes);

const presentedAs = (...wanted: AppOptions['presentation'][]): readonly string[] =>
  [
    ...publicRoutes,
    ...signedInRoutes,
    ...tabs.flatMap(({ always, signedIn = [] }) => [...always, ...signedIn]),
  ].flatMap((route: AppRoute) =>
    typeof route !== 'string' && route.options?.presentation && wanted.includes(route.options.presentation)
      ? [route.name]
      : [],
  );

/** The screen below them stays visible. */
export const overlayRoutes = presentedAs('transparentModal');
/** An iPhone shows them above the rest of their stack. */
export const windowRoutes = presentedAs('transparentModal', 'fullScreenModal');

const routesForAll = [...publicRoutes, ...tabs.flatMap(({ always }) => always)].map(nameOf);
const routesWithSignIn = [...signedInRoutes, ...tabs.flatMap(({ signedIn = [] }) => signedIn)].map(nameOf);

/** False for a route that is public in one stack and needs a sign-in in another. */
export const needsSignIn = (name: string) =>
  (routesWithSignIn as string[]).includes(name) && !(routesForAll as string[]).includes(name);

/** Whether a full path leads to a route that only signed-in users have in that stack. */
export const leadsToSignedIn = (path: readonly string[]) => {
  const [, tab = ''] = path;
  const { signedIn = [] }: TabRoutes =
    tab in tabRoutes ? tabRoutes[tab as TabName] : { always: publicRoutes, signedIn: signedInRoutes };
  return signedIn.some((route) => path.includes(nameOf<Route>(route)));
};
