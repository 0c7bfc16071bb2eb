import { useEffect } from 'react';
import { useLazyParts } from '@/components/lazyPart';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { markFirstScreenShown } from '@/platform/firstScreen';
import { loadedLazyParts } from '@/platform/lazyParts';
import { Home } from '@/screens/home/Home';
import { LazyScreenFallback } from './LazyScreenFallback';
import type { Screen } from './screens';

function LazyScreen({ name, ...props }: { name: Route }) {
  const { parts, error, retry } = useLazyParts();

  // after a link or a quick press the home screen may not have been shown, and others wait for the first screen
  useEffect(markFirstScreenShown, []);

  if (!parts) return <LazyScreenFallback error={error} retry={retry} />;

  const Loaded = parts.screenFor(name);
  return <Loaded {...props} />;
}

// a route keeps its first component: with another one its screen would be mounted again
const screens = new Map<Route, Screen>([[Route.HOME, Home]]);

/** The home screen is part of the start script, the others are lazy-loaded. */
export const screenOf = (name: Route) => () => {
  const screen =
    screens.get(name) ??
    loadedLazyParts()?.screenFor(name) ??
    ((props) => <LazyScreen {...props} name={name} />);
  screens.set(name, screen);
  return screen;
};
