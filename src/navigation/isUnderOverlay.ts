import { navigationRef } from '@/routes/navigationRef';
import { overlayRoutes } from './routes';

type Route = { key?: string; name: string; state?: { index?: number; routes: readonly Route[] } };

/** Whether this screen is visible below a sheet or a window, which has the focus. */
export function isUnderOverlay(key: string) {
  const root = navigationRef.current?.getRootState()?.routes as readonly Route[] | undefined;
  let seen = root?.findLast(({ name }) => !overlayRoutes.includes(name));
  while (seen?.state) seen = seen.state.routes[seen.state.index ?? seen.state.routes.length - 1];
  return seen?.key === key;
}
