import { appDomainPrefix, stateFromPath } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { settings } from '@/platform/settings';
import { navigationRef } from './navigationRef';
import { openExternal } from './openExternal';
import { openPath, pushRoute } from './openRoute';
import { screenOfState } from './screenOfState';
import { passSignInGate } from './signInGate';

const ownHost = settings.SITE_HOST.replaceAll('.', '\\.');
const ownSite = new RegExp(
  `^(?:(?:https?://)?(?:m\\.)?${ownHost}|${appDomainPrefix.slice(0, -1)})(/.*)$`,
  'i',
);
// the language may be left out, and alone it says nothing about a page
const language = /^\/(?:ro|ru)(?=\/|$)/;

/** The path of an own page behind the link, with its language. */
export function ownPagePath(url: string) {
  const path = ownSite.exec(url.trim())?.[1];
  return path?.replace(language, '').replace(/^\/+/, '') ? path : undefined;
}

const focusedNames = () => {
  const names: string[] = [];
  let state = navigationRef.getRootState() as
    | { index?: number; routes: { name: string; state?: unknown }[] }
    | undefined;
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    if (route) names.push(route.name);
    state = route?.state as typeof state;
  }
  return names;
};

/** Whoever follows a link comes back to the page that held it, also from one article to the next. */
function openPage(path: string) {
  const screen = screenOfState(stateFromPath(path));
  if (!screen) return false;
  const { params, linkPath } = screen;
  const name = screen.path.at(-1) as ScreenNamesEnum;
  const focused = focusedNames();
  const isInPlace = screen.path.slice(0, -1).every((parent, depth) => focused[depth] === parent);

  passSignInGate(screen.path, () => {
    if (name === ScreenNamesEnum.HOME) openPath(screen.path, params, linkPath);
    // articles also stand in other tabs, and over a conversation
    else if (focused.at(-1) === name) pushRoute(name, params as never);
    else openPath(isInPlace ? name : screen.path, params, linkPath);
  });
  return true;
}

function navigateToHref(url: string) {
  const path = ownPagePath(url);
  if (!path || !openPage(path)) openExternal(url);
}

/** Where a link inside content leads: to the app's own screen for a page of the site, else out of the app. */
export const useExternalLinkNavigation = () => ({ navigateToHref });
