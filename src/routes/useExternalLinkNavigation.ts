import { stateFromPath } from '@/config/linking';
import { ScreenNamesEnum } from '@/config/screenNames';
import { navigationRef } from './navigationRef';
import { openExternal } from './openExternal';
import { openPath, pushRoute } from './openRoute';
import { screenOfState } from './screenOfState';
import { passSignInGate } from './signInGate';
import { sitePagePath } from './sitePagePath';

/** The names of the focused route and its parents, from the root down. */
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

/**
 * Opens the app's screen for a path of the site, if there is one. It is opened above the current screen, so that going back
 * returns to the page with the link.
 */
function openPage(path: string) {
  const screen = screenOfState(stateFromPath(path));
  if (!screen) return false;
  const { params, linkPath } = screen;
  const name = screen.path.at(-1) as ScreenNamesEnum;
  const focused = focusedNames();
  const isInFocusedStack = screen.path.slice(0, -1).every((parent, depth) => focused[depth] === parent);

  passSignInGate(screen.path, () => {
    if (name === ScreenNamesEnum.HOME) openPath(screen.path, params, linkPath);
    // an article that links to another article: keep the first one open below
    else if (focused.at(-1) === name) pushRoute(name, params as never);
    else openPath(isInFocusedStack ? name : screen.path, params, linkPath);
  });
  return true;
}

function navigateToHref(url: string) {
  const path = sitePagePath(url);
  if (!path || !openPage(path)) openExternal(url);
}

/** Opens links in articles, banners and notifications: pages of the site in the app, all others outside. Uses no hooks. */
export const useExternalLinkNavigation = () => ({ navigateToHref });
