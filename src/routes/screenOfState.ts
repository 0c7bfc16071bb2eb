import type { getStateFromPath } from '@react-navigation/native';
import type { RouteParams } from './navigationRef';
import type { RoutePath } from './openRoute';

type LinkedState = ReturnType<typeof getStateFromPath>;

/** What `openPath` needs for the innermost screen of a state that the deep-link table gave. */
export function screenOfState(linked: LinkedState) {
  const names: string[] = [];
  let state = linked;
  let top: NonNullable<LinkedState>['routes'][number] | undefined;
  while (state) {
    top = state.routes.at(-1);
    if (top) names.push(top.name);
    state = top?.state;
  }
  return (
    top && {
      path: names as unknown as Exclude<RoutePath, string>,
      params: { ...top.params, openedBy: top.path } as RouteParams,
      linkPath: top.path,
    }
  );
}
