import { lazyPart } from '@/components/lazyPart';
import { openByName } from '@/navigation/openByName';
import { isOffline } from '@/platform/fetch';
import { firstScreenShown } from '@/platform/firstScreen';
import { whenIdle } from '@/platform/idle';
import { loadLazyParts, setLazyPartsLoader } from '@/platform/lazyParts';
import { extendPhone } from '@/platform/phone.web';
import { navigationRef } from '@/routes/navigationRef';
import { App } from './App';

type Stacked = { routes: { state?: object }[] };

/** A route without a stack of its own counts as one screen. */
const countScreens = (stack?: Stacked): number =>
  stack ? stack.routes.reduce((count, { state }) => count + countScreens(state as Stacked), 0) : 1;

extendPhone({
  open: openByName,
  route: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
  /** In all stacks together. */
  openScreens: () => countScreens(navigationRef.getRootState()),
});

setLazyPartsLoader(() => import('./lazyExports'));

/** Preloads the other screens. Without network it tries again when the network returns. */
const loadQuietly = () =>
  whenIdle(() => {
    loadLazyParts().catch((error) => {
      if (!isOffline(error)) throw error;
      addEventListener('online', loadQuietly, { once: true });
    });
  });
firstScreenShown.then(loadQuietly);

const isGallery = new URLSearchParams(location.search).has('gallery');
if (isGallery) loadQuietly();

export const Root = isGallery ? lazyPart('AppGallery') : App;
