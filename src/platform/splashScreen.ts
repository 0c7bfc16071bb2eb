import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** By itself the system's picture would leave with the first view, which is still empty. */
export const keepSplashScreen = () => {
  preventAutoHideAsync().catch(() => {});
};

export const hideSplashScreen = () => hide();
