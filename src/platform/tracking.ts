import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

/** Another question of the system's takes the app out of use until it is answered. */
const whenInUse = () =>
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

/** iPhones refuse by themselves, without asking, while the app isn't in use. */
export const requestTrackingPermission = async () => {
  await whenInUse();
  return (await requestTrackingPermissionsAsync()).granted;
};
