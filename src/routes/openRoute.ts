import { type NavigationAction, StackActions } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { ParamsOf } from '@/config/screenParams';
import { navigationRef, whenNavigationReady } from './navigationRef';

export type RoutePath = ScreenNamesEnum | readonly [ScreenNamesEnum, ...ScreenNamesEnum[]];

type TopOf<Path> = Path extends readonly [...unknown[], infer Top] ? Top : Path;
/** Parameters can only be left out if the screen needs none. */
type ParamsArgs<Params> = Record<never, never> extends Params ? [params?: Params] : [params: Params];

const dispatch = (action: NavigationAction) => whenNavigationReady(() => navigationRef.dispatch(action));

/**
 * Opens a screen by its name, in the nearest stack that has it, or by its full path from the tabs down. Routes for
 * signed-in users open nothing while there is no session.
 */
export const openRoute = <const Path extends RoutePath>(
  path: Path,
  ...[params]: ParamsArgs<ParamsOf<TopOf<Path>>>
) => openPath(path, params);

/** `openRoute` for a path that is only known at run time. `linkPath` is the path of the link that opens it. */
export function openPath(path: RoutePath, params?: object, linkPath?: string) {
  const [name, ...inner] = (typeof path === 'string' ? [path] : path) as [
    ScreenNamesEnum,
    ...ScreenNamesEnum[],
  ];
  // returns to the open tabs: without `pop`, a second copy of them would open
  const pop = name === ScreenNamesEnum.MAIN_TABS || inner.length > 0;
  let nested: { params?: object; path?: string } = { params, path: linkPath };
  for (const screen of inner.reverse()) {
    // `initial: false` puts the tab's first screen below the opened one
    nested = { params: { screen, ...nested, pop: true, initial: false } };
  }
  dispatch({ type: 'NAVIGATE', payload: { name, ...nested, pop } });
}

/**
 * Returns to a screen that is open in this stack and closes those above it, or opens it. Without new parameters the screen
 * keeps its own.
 */
export const returnToRoute = <Name extends ScreenNamesEnum>(
  name: Name,
  ...[params]: ParamsArgs<ParamsOf<Name>>
) => dispatch({ type: 'NAVIGATE', payload: { name, params, pop: true, merge: !params } });

/** Opens a new copy of a screen, even if it is already open. */
export const pushRoute = <Name extends ScreenNamesEnum>(
  name: Name,
  ...[params]: ParamsArgs<ParamsOf<Name>>
) => dispatch(StackActions.push(name, params));
