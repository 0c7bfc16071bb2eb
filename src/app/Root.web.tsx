import { lazy, Suspense } from 'react';
import { openByName } from '@/navigation/openByName';
import { extendPhone } from '@/platform/phone.web';
import { navigationRef } from '@/routes/navigationRef';
import { App } from './App';

extendPhone({
  open: openByName,
  route: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
});

// the gallery exists in the browser only, in a script of its own
const AppGallery = lazy(async () => ({ default: (await import('./AppGallery')).AppGallery }));

const Gallery = () => (
  <Suspense>
    <AppGallery />
  </Suspense>
);

export const Root = new URLSearchParams(location.search).has('gallery') ? Gallery : App;
