import { lazy, Suspense } from 'react';
import { openByName } from '@/navigation/openByName';
import { extendPhone } from '@/platform/phone.web';
import { navigationRef } from '@/routes/navigationRef';
import { App } from './App';

extendPhone({ open: openByName, route: () => navigationRef.getCurrentRoute()?.name });

// the UI kit's gallery exists in the browser only, in a script of its own
const Gallery = lazy(async () => ({ default: (await import('@/components/gallery/Gallery')).Gallery }));

export function Root() {
  if (!new URLSearchParams(location.search).has('gallery')) return <App />;

  return (
    <Suspense>
      <Gallery />
    </Suspense>
  );
}
