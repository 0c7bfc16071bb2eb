import { Appearance } from 'react-native';

/** Applies the app's theme to the system's alerts, keyboards and placeholders. */
export const setSystemTheme = (theme: 'light' | 'dark' | 'system') =>
  Appearance.setColorScheme(theme === 'system' ? 'unspecified' : theme);
