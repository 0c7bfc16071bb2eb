import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

/** The app is inactive while another permission dialog is open. */
const whenActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') {
      resolve();
      return;
    }
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** While the app is inactive, iPhones refuse without asking the user. */
export const requestTrackingPermission = async () => {
  await whenActive();
  return (await requestTrackingPermissionsAsync()).granted;
};
