import { AppState } from 'react-native';
import { OS } from './os';

/** Calls the listener when the user may leave the app. The system may end the app afterwards without another event. */
export function onLeavingApp(listener: () => void) {
  const subscription =
    OS === 'ios'
      ? AppState.addEventListener('change', (state) => {
          if (state !== 'active') listener();
        })
      : AppState.addEventListener('blur', listener);
  return () => subscription.remove();
}
