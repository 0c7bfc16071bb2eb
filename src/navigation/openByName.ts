import { ScreenNamesEnum as Route } from '@/config/screenNames';
import type { RouteParams } from '@/routes/navigationRef';
import { openPath, type RoutePath } from '@/routes/openRoute';
import {
  nameOf,
  publicRoutes,
  type StackRoute,
  signedInRoutes,
  type TabName,
  type TabRoutes,
  tabRoutes,
} from './routes';

/** Screens with tabs of their own, and the routes of these tabs. */
const innerTabs = [
  [Route.FAVORITES, [Route.FAVORITE_ADS, Route.SUBSCRIPTIONS_SEARCH, Route.SUBSCRIPTIONS_SELLERS]],
  [Route.HISTORY, [Route.HISTORY_ADS, Route.HISTORY_SEARCH, Route.HISTORY_EVENTS]],
  [
    Route.MY_ADS,
    [
      Route.MY_ADS_ALL,
      Route.MY_ADS_ACTIVE,
      Route.MY_ADS_HIDE,
      Route.MY_ADS_INACTIVE,
      Route.MY_ADS_BLOCKED,
      Route.MY_ADS_DRAFTS,
    ],
  ],
  [Route.USERNAME_PASSWORD, [Route.USERNAME_SETTINGS, Route.PASSWORD_SETTINGS]],
  [Route.CONTACTS, [Route.EMAIL, Route.PHONE_NUMBERS]],
  [Route.WALLET, [Route.INCOMING_TRANSACTIONS, Route.OUTGOING_TRANSACTIONS]],
  [Route.AD_STATISTIC, [Route.AD_STATISTIC_SIMPLE, Route.AD_STATISTIC_BOOSTER]],
] as const satisfies [StackRoute, Route[]][];

const overTheTabs: readonly Route[] = [...publicRoutes, ...signedInRoutes].map((route) =>
  nameOf<Route>(route),
);
const tabs = Object.entries(tabRoutes) as [Route, TabRoutes][];

type InnerTab = (typeof innerTabs)[number][1][number];
type KnownRoute = StackRoute | TabName | InnerTab | Route.MAIN_TABS | Route.MAINTENANCE_WORKS;

/** A name of `ScreenNamesEnum` that has no place in `routes.ts` or in `innerTabs` fails the type check here. */
const placeOf = (name: KnownRoute): RoutePath => {
  const container = innerTabs.find(([, inner]) => (inner as Route[]).includes(name))?.[0];
  if (container) return [...[placeOf(container)].flat(), name] as unknown as RoutePath;
  if (name in tabRoutes) return [Route.MAIN_TABS, name];
  // routes above the tabs can be opened from everywhere
  if (overTheTabs.includes(name)) return name;

  const tab = tabs.find(([, { always, signedIn = [] }]) =>
    [...always, ...signedIn].map(nameOf).includes(name),
  );
  return tab ? [Route.MAIN_TABS, tab[0], name] : name;
};

/** Opens any route by its name alone, for developers. Screens give the full path. */
export const openByName = (name: Route, params?: RouteParams) => openPath(placeOf(name), params);
