import { type NavigationAction, StackActions } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { ParamsOf } from '@/config/screenParams';
import { navigationRef, whenNavigationReady } from './navigationRef';

export type RoutePath = ScreenNamesEnum | readonly [ScreenNamesEnum, ...ScreenNamesEnum[]];

type TopOf<Path> = Path extends readonly [...unknown[], infer Top] ? Top : Path;
/** Only a screen that needs nothing opens without parameters. */
type Given<Params> = Record<never, never> extends Params ? [params?: Params] : [params: Params];

const dispatch = (action: NavigationAction) => whenNavigationReady(() => navigationRef.dispatch(action));

/**
 * Opens a screen by its name, which the nearest stack that has it takes up, or by its full path from the tabs on.
 * `pop` at every level returns to tabs that are already there instead of stacking a second copy; without `initial`
 * a tab's first screen lies beneath the opened one. Routes that don't exist now, as those for signed-in people,
 * open nothing.
 */
export const openRoute = <const Path extends RoutePath>(
  path: Path,
  ...[params]: Given<ParamsOf<TopOf<Path>>>
) => openPath(path, params);

/** The same for what is only known while the app runs; `linkPath` is the address that led here. */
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
 * Comes back to a screen of this stack that is open already, whatever lies above it, or opens it. Without parameters it
 * keeps those that it has.
 */
export const returnToRoute = <Name extends ScreenNamesEnum>(name: Name, ...[params]: Given<ParamsOf<Name>>) =>
  dispatch({ type: 'NAVIGATE', payload: { name, params, pop: true, merge: !params } });

/** Opens one more copy of a screen that may be open already. */
export const pushRoute = <Name extends ScreenNamesEnum>(name: Name, ...[params]: Given<ParamsOf<Name>>) =>
  dispatch(StackActions.push(name, params));
