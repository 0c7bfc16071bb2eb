import { AppState } from 'react-native';
import { OS } from './os';

/** Told when the app may be put away, which is the last it hears before it is ended. */
export function onLeavingApp(listener: () => void) {
  const subscription =
    OS === 'ios'
      ? AppState.addEventListener('change', (state) => {
          if (state !== 'active') listener();
        })
      : AppState.addEventListener('blur', listener);
  return () => subscription.remove();
}
