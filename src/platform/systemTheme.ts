import { Appearance } from 'react-native';

/** Alerts, keyboards and the hints in fields are the system's own: they follow the app's theme. */
export const setSystemTheme = (theme: 'light' | 'dark' | 'system') =>
  Appearance.setColorScheme(theme === 'system' ? 'unspecified' : theme);
