import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Otherwise the system hides the splash screen with the first view, which is still empty. */
export const keepSplashScreen = () => {
  preventAutoHideAsync().catch(() => {});
};

export const hideSplashScreen = () => hide();
