import type { getStateFromPath } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { RouteParams } from './navigationRef';
import type { RoutePath } from './openRoute';
import { parseCustomDeeplink } from './siteSearch';

type LinkedState = ReturnType<typeof getStateFromPath>;

/**
 * What `openPath` needs for the innermost screen of a state that the deep-link table gave. Of the pages without a pattern
 * only lists and categories have a screen: the others are the site's alone, and open nothing here.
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
  const isSiteAlone =
    top?.name === ScreenNamesEnum.NOT_FOUND_BY_LINKS && !parseCustomDeeplink(top.path ?? '');
  if (!top || isSiteAlone) return undefined;

  return {
    path: names as unknown as Exclude<RoutePath, string>,
    params: { ...top.params, openedBy: top.path } as RouteParams,
    linkPath: top.path,
  };
}
