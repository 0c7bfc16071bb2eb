import { createNavigationContainerRef } from '@react-navigation/native';

export type RouteParams = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

let waiting: (() => void)[] = [];

/** Runs at once, or as soon as the screens exist: links, pushes and quick actions may come earlier. */
export const whenNavigationReady = (action: () => void) => {
  if (navigationRef.isReady()) action();
  else waiting.push(action);
};

export const runWaitingNavigation = () => {
  const actions = waiting;
  waiting = [];
  for (const action of actions) action();
};
