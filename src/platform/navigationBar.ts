import { NavigationBar } from 'expo-navigation-bar';
import { OS } from './os';

/** Android shows the app's colours behind its buttons, so only the buttons change: "dark" means dark buttons. */
export const styleNavigationBar = (isDark: boolean) => {
  if (OS === 'android') NavigationBar.setStyle(isDark ? 'light' : 'dark');
};
