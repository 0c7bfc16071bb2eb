import { type NavigationAction, StackActions } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { navigationRef, type RouteParams, whenNavigationReady } from './navigationRef';

type RouteName = `${ScreenNamesEnum}`;
export type RoutePath = RouteName | readonly [RouteName, ...RouteName[]];

const dispatch = (action: NavigationAction) => whenNavigationReady(() => navigationRef.dispatch(action));

/**
 * Opens a screen by its name, which the nearest stack that has it takes up, or by its full path from the tabs on.
 * `pop` at every level returns to tabs that are already there instead of stacking a second copy; without `initial`
 * a tab's first screen lies beneath the opened one. Routes that don't exist now, as those for signed-in people,
 * open nothing. `linkPath` is the address that led here.
 */
export function openRoute(path: RoutePath, params?: RouteParams, linkPath?: string) {
  const [name, ...inner] = (typeof path === 'string' ? [path] : path) as [RouteName, ...RouteName[]];
  const pop = name === ScreenNamesEnum.MAIN_TABS || inner.length > 0;
  let nested: { params?: object; path?: string } = { params, path: linkPath };
  for (const screen of inner.reverse()) {
    nested = { params: { screen, ...nested, pop: true, initial: false } };
  }
  dispatch({ type: 'NAVIGATE', payload: { name, ...nested, pop } });
}

/** Opens one more copy of a screen that may be open already. */
export const pushRoute = (name: RouteName, params?: RouteParams) => dispatch(StackActions.push(name, params));
