import { createNavigationContainerRef } from '@react-navigation/native';

export type RouteParams = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

let waiting: (() => void)[] = [];

/** Runs the action as soon as the navigator is ready: links, push notifications and quick actions may arrive earlier. */
export const whenNavigationReady = (action: () => void) => {
  if (navigationRef.isReady()) action();
  else waiting.push(action);
};

export const runWaitingNavigation = () => {
  const actions = waiting;
  waiting = [];
  for (const action of actions) action();
};
