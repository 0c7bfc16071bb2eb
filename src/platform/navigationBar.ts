import { NavigationBar } from 'expo-navigation-bar';
import { isWeb, OS } from './os';

/** Android draws the app's own colours under its buttons, so that only these have to fit the theme. */
export const styleNavigationBar = (isDark: boolean) => {
  if (OS === 'android' && !isWeb) NavigationBar.setStyle(isDark ? 'dark' : 'light');
};
