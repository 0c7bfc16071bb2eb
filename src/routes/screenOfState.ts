import type { getStateFromPath } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { RouteParams } from './navigationRef';
import type { RoutePath } from './openRoute';
import { parseCustomDeeplink } from './searchOfLink';

type LinkedState = ReturnType<typeof getStateFromPath>;

/**
 * Converts the navigation state of a deep link to the arguments of `openPath`. Undefined for a page that only the site has.
 */
export function screenOfState(linked: LinkedState) {
  const names: string[] = [];
  let state = linked;
  let top: NonNullable<LinkedState>['routes'][number] | undefined;
  while (state) {
    top = state.routes.at(-1);
    if (top) names.push(top.name);
    state = top?.state;
  }
  // without a pattern in the deep-link table, the app can show only lists and categories
  const isOnlyOnSite =
    top?.name === ScreenNamesEnum.NOT_FOUND_BY_LINKS && !parseCustomDeeplink(top.path ?? '');
  if (!top || isOnlyOnSite) return undefined;

  return {
    path: names as unknown as Exclude<RoutePath, string>,
    params: { ...top.params, openedBy: top.path } as RouteParams,
    linkPath: top.path,
  };
}
