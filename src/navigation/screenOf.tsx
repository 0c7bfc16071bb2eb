import { useEffect } from 'react';
import { useLazyParts } from '@/components/lazyPart';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { markFirstScreenShown } from '@/platform/firstScreen';
import { loadedLazyParts } from '@/platform/lazyParts';
import { Home } from '@/screens/home/Home';
import { AwaitedScreen } from './AwaitedScreen';
import type { Screen } from './screens';

function LaterScreen({ name, ...props }: { name: Route }) {
  const { parts, error, retry } = useLazyParts();

  // somebody who is already here, by a link or a quick press, doesn't wait for the home screen
  useEffect(markFirstScreenShown, []);

  if (!parts) return <AwaitedScreen error={error} retry={retry} />;

  const Loaded = parts.screenFor(name);
  return <Loaded {...props} />;
}

// a route keeps the component it was first drawn with: another one would start its screen anew
const screens = new Map<Route, Screen>([[Route.HOME, Home]]);

/** The home screen comes with the start, the others with the parts that are loaded later. */
export const screenOf = (name: Route) => () => {
  const screen =
    screens.get(name) ??
    loadedLazyParts()?.screenFor(name) ??
    ((props) => <LaterScreen {...props} name={name} />);
  screens.set(name, screen);
  return screen;
};
