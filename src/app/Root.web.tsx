import { later } from '@/components/later';
import { openByName } from '@/navigation/openByName';
import { isOffline } from '@/platform/fetch';
import { firstDrawing } from '@/platform/firstDrawing';
import { whenIdle } from '@/platform/idle';
import { loadParts, provideLoader } from '@/platform/laterParts';
import { extendPhone } from '@/platform/phone.web';
import { navigationRef } from '@/routes/navigationRef';
import { App } from './App';

type Stacked = { routes: { state?: object }[] };

/** Of a route that has no stack of its own: one. */
const countScreens = (stack?: Stacked): number =>
  stack ? stack.routes.reduce((count, { state }) => count + countScreens(state as Stacked), 0) : 1;

extendPhone({
  open: openByName,
  route: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
  /** In all stacks together. */
  openScreens: () => countScreens(navigationRef.getRootState()),
});

provideLoader(() => import('./later'));

/** So that the next screen opens at once. Without network, the return of the network tries again. */
const loadQuietly = () =>
  whenIdle(() => {
    loadParts().catch((error) => {
      if (!isOffline(error)) throw error;
      addEventListener('online', loadQuietly, { once: true });
    });
  });
firstDrawing.then(loadQuietly);

const isGallery = new URLSearchParams(location.search).has('gallery');
if (isGallery) loadQuietly();

export const Root = isGallery ? later('AppGallery') : App;
