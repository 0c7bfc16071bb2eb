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
 * Opens a screen by its name, in the nearest stack that has it, or by its full path from the tabs down. `pop` returns to
 * the open tabs instead of stacking a second copy of them. `initial: false` puts the tab's first screen below the opened
 * one. A route that doesn't exist now, as those for signed-in users, opens nothing.
 */
export const openRoute = <const Path extends RoutePath>(
  path: Path,
  ...[params]: ParamsArgs<ParamsOf<TopOf<Path>>>
) => openPath(path, params);

/** The same for a path that is only known at run time. `linkPath` is the link that opens it. */
export function openPath(path: RoutePath, params?: object, linkPath?: string) {
  const [name, ...inner] = (typeof path === 'string' ? [path] : path) as [
    ScreenNamesEnum,
    ...ScreenNamesEnum[],
  ];
  const pop = name === ScreenNamesEnum.MAIN_TABS || inner.length > 0;
  let nested: { params?: object; path?: string } = { params, path: linkPath };
  for (const screen of inner.reverse()) {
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
