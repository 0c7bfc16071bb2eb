import { CommonActions } from '@react-navigation/native';
import { navigationRef, type RouteParams } from './navigationRef';

type Nested = { screen: string; params?: unknown; pop: true; initial: false };

/**
 * Opens a screen by its name, or by its full path where it sits in another tab's stack.
 * `pop` at every level returns to tabs that are already there instead of stacking a second copy.
 */
export function openRoute(path: string | readonly string[], params?: RouteParams) {
  if (!navigationRef.isReady()) return;
  const [name, ...inner] = typeof path === 'string' ? [path] : path;
  if (!name) return;
  const nested = inner.reduceRight<unknown>(
    (below, screen): Nested => ({ screen, params: below, pop: true, initial: false }),
    params,
  );
  navigationRef.dispatch(CommonActions.navigate(name, nested as object | undefined, { pop: inner.length > 0 }));
}
