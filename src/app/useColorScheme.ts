import { useEffect, useState } from 'react';
import { Appearance, AppState } from 'react-native';

/**
 * The system's colour scheme, as seen while the app is in use: iOS reports both schemes in turn when it takes
 * pictures of an app that goes to the background.
 */
export function useColorScheme() {
  const [scheme, setScheme] = useState(Appearance.getColorScheme);

  useEffect(() => {
    const takeUp = () => {
      if (AppState.currentState === 'active') setScheme(Appearance.getColorScheme());
    };
    const subscriptions = [AppState.addEventListener('change', takeUp), Appearance.addChangeListener(takeUp)];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return scheme;
}
