import { NavigationBar } from 'expo-navigation-bar';
import { OS } from './os';

/** Android draws the app's own colours under its buttons, so that only these have to fit: "dark" are dark buttons. */
export const styleNavigationBar = (isDark: boolean) => {
  if (OS === 'android') NavigationBar.setStyle(isDark ? 'light' : 'dark');
};
